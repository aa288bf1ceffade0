using System.Numerics;
using Game.Data;
using Game.Services.Texts;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Events;

/// <summary>The pass of an event: how far one is, what brings points, and what the steps give. The key at the foot collects all that is ready.</summary>
public sealed class EventSeasonpassView : EventBannerViewBase
{
    [Bind] private PassGauge _gauge;
    [Bind] private PointFlight _flight;
    [Bind] private Image _imgStep;
    [Bind] private Button _btnPass;
    [Bind] private Image _imgPassIcon;
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject[] _goBadges = [];
    [Bind] private GameObject[] _goLists = [];
    [Bind] private ListView _missions;
    [Bind] private ListView _rewards;
    [Bind] private Text _txtFreeTitle;
    [Bind] private Text _txtCashTitle;
    [Bind] private Button _btnGetAll;

    private List<int> _readyMissions = [];
    private List<int> _readySteps = [];
    private int _points;

    private enum ViewType
    {
        Mission,
        Reward,
    }

    private ViewType Current => (ViewType)_tabs.Selected;

    public override void Show(EventInfoData info)
    {
        _points = info.EventSeasonPasses?.SeasonPoint ?? 0;
        _gauge.Show(EventBannerContent.GetPassSteps(info).At(_points));
        _tabs.SelectQuietly((int)ViewType.Mission);
        ShowWords(info);
        base.Show(info);
    }

    public override void UpdateView()
    {
        var pass = Info.EventSeasonPasses;
        _btnPass.Interactable = pass is { UsingPass: false };
        _btnPass.Text = LocalText.GetString(pass is { UsingPass: true } ? "SeasonPass_SeasonReward_PassActive_Done" : Info.MetaData!.StrName + "_Activate_Btn");
        _readyMissions = [.. Missions().Where(static mission => mission.CanReceive).Select(static mission => mission.MetaId)];
        _readySteps = [.. EventBannerContent.GetPassRewards(Info).Where(EventBannerContent.CanReceive).Select(static step => step.MetaData.Id)];
        _goBadges[(int)ViewType.Mission].SetActive(_readyMissions.Count > 0);
        _goBadges[(int)ViewType.Reward].SetActive(_readySteps.Count > 0);
        ShowList();
        int points = pass?.SeasonPoint ?? 0;
        _gauge.Climb(EventBannerContent.GetPassSteps(Info).Climb(_points, points));
        _points = points;
    }

    protected override void OnStarted()
    {
        _gauge.Flight = _flight;
        _tabs.Changed += _ => ShowList();
    }

    private List<EventSeasonpassMissionListItem.EventListItemData> Missions() => EventBannerContent.GetPassMissions(Info, _content != null && _content.IsAskedFor);

    private void ShowWords(EventInfoData info)
    {
        string name = info.MetaData!.StrName ?? "", passName = LocalText.GetString(name + "_Name");
        _imgPassIcon.Sprite = AtlasService.GetEvent(name.ToLowerInvariant());
        _txtFreeTitle.Value = LocalText.GetStringFormat("Event_Tab_Free_Pass", passName);
        _txtCashTitle.Value = LocalText.GetStringFormat("Event_Tab_Season_Pass", passName);
        if (MetaTableManager.EventSeasonPassRepository.GetGroupDatas(info.MetaData.GroupNum) is not [{ PointResourceName: { } point }, ..]) return;
        _imgStep.Sprite = AtlasService.GetEventMissionResource(point);
        _flight.Sprite = AtlasService.GetItemLargeIcon(point);
    }

    /// <summary>Each list begins near what can be taken, or else near what comes next.</summary>
    private void ShowList()
    {
        var current = Current;
        for (int i = 0; i < _goLists.Length; i++) _goLists[i].SetActive(i == (int)current);
        _btnGetAll.LooksEnabled = (current == ViewType.Mission ? _readyMissions : _readySteps).Count > 0;
        if (current == ViewType.Mission) ShowMissions();
        else ShowRewards();
    }

    private void ShowMissions()
    {
        var missions = Missions();
        _missions.Init<EventSeasonpassMissionListItem>(missions.Count, (row, index) =>
        {
            row.UpdateView(missions[index]);
            row.ClickEvent = _ => OnClick_Mission(row, missions[index]);
            row.ClickEventShorCut = _content.OnShortCut;
        });
        int next = missions.FindIndex(static mission => mission.CanReceive);
        if (next < 0) next = missions.FindIndex(static mission => !mission.IsComplete);
        _missions.Refill();
        _missions.CenterOn(Math.Max(next, 0));
    }

    private void ShowRewards()
    {
        var steps = EventBannerContent.GetPassRewards(Info);
        _rewards.Init<EventSeasonpassRewardListItem>(steps.Count, (row, index) =>
        {
            row.UpdateView(steps[index]);
            row.ClickEvent = _ => OnClick_Step(steps[index]);
            row.ClickEventUnlock = OnClick_Unlock;
        });
        int next = steps.FindIndex(EventBannerContent.CanReceive);
        if (next < 0) next = steps.FindIndex(static step => step.FreeRewardState == EventSeasonpassRewardListItem.RewardState.None);
        _rewards.Refill(Math.Max(next - 1, 0));
    }

    /// <summary>Takes what is done, and tells about the rest.</summary>
    private void OnClick_Mission(EventSeasonpassMissionListItem row, EventRewardListItemBase.EventViewItemDataBase mission)
    {
        if (mission.IsComplete) return;
        if (mission.IsPossibleReward) Receive([mission.MetaId], row.PointPlace);
        else RewardCells.Explain(mission.RewardData);
    }

    private void Receive(List<int> missions, Vector2 source)
    {
        _gauge.Skip();
        _gauge.Source = source;
        _content.OnReqReceiveEventReward(Info, missions);
    }

    private void OnClick_Step(EventSeasonpassRewardListItem.ItemData step)
    {
        if (EventBannerContent.CanReceive(step)) _content.ReceiveSteps(Info, [step.MetaData.Id]);
    }

    private void OnClick_Unlock(EventSeasonPassRewardData step)
    {
        _gauge.Skip();
        _content.UnlockStep(Info, step);
    }

    [Bind]
    private void OnClick_Pass()
    {
        if (EventBannerContent.IsPassOnSale(Info)) _content.OnShortCut(Info.MetaData!.ShortCutPackage);
        else ToastManager.ShowSystemMsgStringId("Event_Pass_ShortCut_EndDateNotice");
    }

    [Bind]
    private void OnClick_GetAll()
    {
        if (!_btnGetAll.LooksEnabled) return;
        if (Current == ViewType.Reward) _content.ReceiveSteps(Info, _readySteps);
        else Receive(_readyMissions, _btnGetAll.Transform.Position);
    }
}
