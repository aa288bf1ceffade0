using Game.Data;
using Game.Requests;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.Common;
using QvApiModels.Mission;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Pass;

/// <summary>The season's pass: missions bring points, points open steps, and each step gives one thing for all and one for those who have the pass.</summary>
public sealed class SeasonPassContent : ContentBase
{
    private const int IslandTickets = 9110003;

    private SeasonPassPage? _view;
    private bool _isBusy;

    public enum SeasonPassTabType
    {
        Daily,
        Season,
        Reward,
        AddFunction,
    }

    public SeasonPassTabType CurrentSeasonPassTab { get; private set; }

    public static List<Mission> DailyItems => DataManager.Mission.SeasonPassDailyMissions ?? [];

    public static List<Mission> SeasonItems => DataManager.Mission.SeasonPassSeasonMissions ?? [];

    /// <summary>Step by step; what repeats after the last one comes last.</summary>
    public static List<SeasonPointReward> RewardItems =>
        [.. DataManager.Mission.SeasonPointRewards.Values.OrderBy(static reward => reward.IsMaxPointRepeatReward).ThenBy(static reward => reward.SeasonStep)];

    public override async Task OnStartContentAsync()
    {
        var known = new TaskCompletionSource();
        DataManager.Mission.RequestSeasonPass(known.SetResult);
        await known.Task;
        if (IsGone) return;
        if (DataManager.Mission.IsAvailSeasonPass()) OnStartContent();
        else ToastManager.ShowSystemMsgStringId("SeasonPass_Coming_Soon");
    }

    public override void OnStartContent()
    {
        CurrentSeasonPassTab = SeasonPassTabType.Daily;
        DataManager.Badge.SetData(BadgeDataManager.Category.SeasonPass);
        PageManager.OpenPage(PageId.Seasonpass, page =>
        {
            _view = (SeasonPassPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>Missions go on while one looks at something else, so each look at them is a fresh one.</summary>
    public void SelectTab(SeasonPassTabType tab)
    {
        CurrentSeasonPassTab = tab;
        Refresh();
        if (tab <= SeasonPassTabType.Season) NetworkHandler.InBackground(() => _ = FetchMissions(tab));
    }

    /// <param name="tab">Whose missions.</param>
    /// <param name="missionId">One mission; 0 for all that are done.</param>
    public Task ReceiveMission(SeasonPassTabType tab, long missionId) => Alone(() =>
    {
        void Take(ReceiveMissionRewardResponse answer)
        {
            DataManager.Mission.SetSeasonPassPoint(answer.RepeatPoint, answer.SeasonPoint, answer.SeasonStep);
            SetMissions(tab, answer.Missions);
            Gain(answer.Received);
        }

        return tab == SeasonPassTabType.Daily
            ? NetworkHandler.Mission.ReceiveDailyMissionRewardAsync(NetworkHandler.TransactionId, missionId == 0, missionId, Take)
            : NetworkHandler.Mission.ReceiveMissionRewardAsync(NetworkHandler.TransactionId, missionId == 0, missionId, Take);
    });

    /// <param name="step">One step; 0 for all that are reached.</param>
    public Task ReceiveReward(int step) => Alone(() => NetworkHandler.Mission.ReceiveSeasonPassRewardAsync(NetworkHandler.TransactionId, step == 0, step, answer =>
    {
        DataManager.Mission.SetSeasonPassPoint(answer.RepeatPoint, -1, -1);
        DataManager.Mission.SetSeasonPassPointRewards(answer.RewardedSteps);
        Gain(answer.Received);
    }));

    /// <summary>The player has bought the pass.</summary>
    public void OnActiveSeasonPass()
    {
        DataManager.Ap.RefreshData();
        Refresh();
    }

    /// <summary>Whether the season still lasts. If it does not, the player is told so and the page closes.</summary>
    public bool CheckSeasonPassValid()
    {
        if (DataManager.Mission.GetSeasonPassRemainTime() > TimeSpan.Zero) return true;
        ToastManager.ShowSystemMsgStringId("SeasonPass_SeasonReward_SeasonEnd");
        if (_view != null) _view.Close();
        return false;
    }

    /// <summary>What the pass changes elsewhere: from how much to how much.</summary>
    public static string Describe(SeasonPassAddFunctionData function)
    {
        int usual = function.Function switch
        {
            QvMetaTable.Defines.SeasonPassAddFuntionType.GuildAttendanceMoveAdd => MetaTableManager.ConstantRepository.GetInt("GuildAttendanceDefaultCount"),
            QvMetaTable.Defines.SeasonPassAddFuntionType.FleamarketFastAutoRewardTimeAdd => MetaTableManager.ConstantRepository.GetInt("FastAutoReward_GetTime"),
            _ => MetaTableManager.ApCurrencyRepository.Get(IslandTickets)?.ApChargeCount ?? 0,
        };
        return LocalText.GetStringFormat(function.StrFunction, usual, usual + function.FunctionAddAmount);
    }

    private static void SetMissions(SeasonPassTabType tab, List<Mission>? missions)
    {
        if (tab == SeasonPassTabType.Daily) DataManager.Mission.SetSeasonPassDailyMissions(missions);
        else DataManager.Mission.SetSeasonPassSeasonMissions(missions);
    }

    private async Task FetchMissions(SeasonPassTabType tab)
    {
        if (tab == SeasonPassTabType.Daily && await NetworkHandler.Mission.GetSeasonDailyMissionAsync() is { } daily) SetMissions(tab, daily.Missions);
        if (tab == SeasonPassTabType.Season && await NetworkHandler.Mission.GetSeasonMissionAsync() is { } season) SetMissions(tab, season.Missions);
        if (!IsGone) Refresh();
    }

    private void Gain(List<RewardItem>? received)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, received);
        if (received is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(received));
        Refresh();
    }

    private void Refresh()
    {
        DataManager.Badge.SetData(BadgeDataManager.Category.SeasonPass);
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>One thing at a time, and only while the season lasts.</summary>
    private async Task Alone(Func<Task> take)
    {
        if (_isBusy || !CheckSeasonPassValid()) return;
        _isBusy = true;
        try
        {
            await take();
        }
        finally
        {
            _isBusy = false;
        }
    }
}
