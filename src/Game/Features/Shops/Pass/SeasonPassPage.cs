using System.Numerics;
using Game.Lobby;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Mission;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using Tab = Game.Features.Shops.Pass.SeasonPassContent.SeasonPassTabType;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;
using Process = Game.Platform.PlatformService.TS_EventProcessType;

namespace Game.Features.Shops.Pass;

/// <summary>The season pass: how far one is, and four ways on. The key at the foot collects all that is ready.</summary>
public sealed class SeasonPassPage : Page<SeasonPassContent>
{
    /// <summary>So many steps stay in view above the one that is next.</summary>
    private const int StepsAbove = 2;

    [Bind] private Text _txtTitle;
    [Bind] private Countdown _remainTime;
    [Bind] private PassGauge _gauge;
    [Bind] private PointFlight _flight;
    [Bind] private Button _btnPurchase;
    [Bind] private RewardListItem _specialReward;
    [Bind] private ListView _specialRewards;
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject _tabFunctions;
    [Bind] private GameObject[] _goBadges = [];
    [Bind] private GameObject[] _goLists = [];
    [Bind] private Countdown _dailyTime;
    [Bind] private ListView _missions;
    [Bind] private ListView _rewards;
    [Bind] private ListView _functions;
    [Bind] private GameObject _goFoot;
    [Bind] private Button _btnReceiveAll;

    private bool _isFresh;
    private bool _isFollowing;
    private Tab? _shown;
    private int _points;

    private static Data.MissionDataManager Missions => DataManager.Mission;

    public override PageId GetId() => PageId.Seasonpass;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _isFresh = true;
        Send(Process.begin);
        _tabFunctions.SetActive(Missions.GetSeasonPassAddFunctionOpenedDatas().Count > 0);
    }

    /// <summary>Whoever comes back has often done just what a mission asks for.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        if (!_isFresh)
        {
            LookAgain();
            return;
        }

        _isFresh = false;
        _shown = null;
        UpdateView();
    }

    public override void Close()
    {
        Send(Process.end);
        base.Close();
    }

    public void UpdateView()
    {
        if (_content == null || Missions.SeasonPassInfo is not { } pass) return;
        UpdateInfo(pass);
        ShowPoints(pass);
        var tab = _content.CurrentSeasonPassTab;
        bool isNew = _shown != tab;
        _shown = tab;
        _tabs.SelectQuietly((int)tab);
        for (int i = 0; i < _goBadges.Length; i++) _goBadges[i].SetActive(HasReward((Tab)i));
        _goLists[0].SetActive(tab <= Tab.Season);
        _goLists[1].SetActive(tab == Tab.Reward);
        _goLists[2].SetActive(tab == Tab.AddFunction);
        _dailyTime.GameObject.SetActive(tab == Tab.Daily);
        _goFoot.SetActive(tab != Tab.AddFunction);
        _btnReceiveAll.LooksEnabled = HasReward(tab);
        if (tab <= Tab.Season) ShowMissions(tab, isNew);
        else if (tab == Tab.Reward) ShowRewards(pass, isNew);
        else ShowFunctions();
    }

    protected override void OnStarted()
    {
        _gauge.Flight = _flight;
        _tabs.Changed += OnClick_Tab;
    }

    private static void Send(Process process) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_event, TS2.ts2_pass_normal, process);

    private static bool HasReward(Tab tab) => tab != Tab.AddFunction && Missions.HasSeasonPassReward(tab switch
    {
        Tab.Daily => Data.MissionDataManager.SeasonPassType.Daily,
        Tab.Season => Data.MissionDataManager.SeasonPassType.Season,
        _ => Data.MissionDataManager.SeasonPassType.Reward,
    });

    private void UpdateInfo(GetSeasonPassResponse pass)
    {
        _txtTitle.Value = LocalText.GetString(MetaTableManager.SeasonPassRepository.Get(pass.MetaId)?.SeasonTitleStr);

        _remainTime.Begin(pass.EndAt, _isFollowing ? null : () => _ = FollowSeason(), static left => left > TimeSpan.Zero
            ? LocalText.GetStringFormat("SeasonPass_SeasonReward_TimeRemaining", UIUtils.GetRemainingDateString2(left)) : LocalText.GetString("SeasonPass_SeasonReward_SeasonEnd"));
        _btnPurchase.Interactable = !pass.UsingPass;
        _btnPurchase.Text = LocalText.GetString(pass.UsingPass ? "SeasonPass_SeasonReward_PassActive_Done" : "SeasonPass_SeasonReward_PassActive");
        int special = MetaTableManager.QuestPointRewardCustomRepository.GetSesaonPassQuestPointRewards(pass.MetaId)?.FirstOrDefault()?.SeasonPassRewardId ?? 0;
        ShowSpecialReward(UIUtils.GetRewardItemDatas(special));
    }

    /// <summary>One thing is shown large. Several share its place.</summary>
    private void ShowSpecialReward(List<RewardListItem.RewardListItemData> things)
    {
        bool isOne = things.Count == 1;
        RewardCells.Show(_specialReward, isOne ? things[0] : null);
        _specialRewards.GameObject.SetActive(!isOne);
        if (isOne) return;
        _specialRewards.Init<RewardListItem>(things.Count, (cell, index) => RewardCells.Show(cell, things[index]));
        _specialRewards.Refill();
    }

    /// <summary>The month is over while the player looks: the next one has its own pass, with its own missions.</summary>
    private async Task FollowSeason()
    {
        _isFollowing = true;
        try
        {
            // The server's clock may be a little behind.
            await Wait.RealSeconds(1);
            await Missions.FollowSeasonPass();
        }
        finally
        {
            _isFollowing = false;
        }

        if (this == null || !IsOpened || _content == null || !_content.CheckSeasonPassValid()) return;
        _shown = null;
        LookAgain();
    }

    /// <summary>The bar counts from the season's beginning, not from the last step.</summary>
    private void ShowPoints(GetSeasonPassResponse pass)
    {
        int goal = Missions.SeasonPointRewardSteps.TryGetValue(pass.SeasonStep + 1, out int next)
            ? MetaTableManager.QuestPointRewardRepository.Get(next)?.QuestPoint ?? 0
            : pass.MaxSeasonPoint;
        var way = new PassGauge.Stretch(Math.Max(pass.SeasonStep, 0), _points, pass.SeasonPoint, goal);
        if (_shown == null) _gauge.Show(way);
        else _gauge.Climb([way]);
        _points = pass.SeasonPoint;
    }

    private void ShowMissions(Tab tab, bool isNew)
    {
        var missions = tab == Tab.Daily ? SeasonPassContent.DailyItems : SeasonPassContent.SeasonItems;
        _dailyTime.Begin(
            Missions.DailyMissionEndAt > 0 ? Countdown.Soon(Missions.DailyMissionEndAt) : 0, LookAgain,
            static left => LocalText.GetStringFormat("SeasonPass_DailyQuest_TimeRemaining", UIUtils.GetRemainingTimeHourMinuteOrMinuteSecond(left)));
        _missions.Init<SeasonPassMissionListItem>(missions.Count, (row, index) =>
        {
            row.UpdateView(new SeasonPassMissionListItem.ItemData(missions[index], index));
            row.ReceiveEvent = id => ReceiveMission(tab, id, row.PointPlace);
        });
        if (isNew) _missions.Refill();
        else _missions.Refresh();
    }

    /// <summary>The list begins near what can be taken, or else near what comes next; after the last step that is its end.</summary>
    private void ShowRewards(GetSeasonPassResponse pass, bool isNew)
    {
        var rewards = SeasonPassContent.RewardItems;
        _rewards.Init<SeasonPassRewardListItem>(rewards.Count, (row, index) =>
        {
            row.UpdateView(new SeasonPassRewardListItem.ItemData(rewards[index], index));
            row.ReceiveEvent = step => _ = _content.ReceiveReward(step);
        });
        var ready = Missions.RewardCounts.GetValueOrDefault(Data.MissionDataManager.SeasonPassType.Reward);
        int wanted = ready is { Count: > 0 } ? ready.Min() : pass.SeasonStep + 1;
        int place = pass.SeasonStep < 0 ? 0 : rewards.FindIndex(reward => reward.SeasonStep == wanted);
        if (!isNew) _rewards.Refresh();
        else if (place < 0 || place >= rewards.Count - 1) _rewards.RefillFromEnd();
        else _rewards.Refill(Math.Max(0, place - StepsAbove));
    }

    private void ShowFunctions()
    {
        var functions = Missions.GetSeasonPassAddFunctionOpenedDatas();
        _functions.Init<SeasonPassAddFunctionListItem>(functions.Count, (row, index) => row.UpdateView(new SeasonPassAddFunctionListItem.ItemData(functions[index], index)));
        _functions.Refill();
    }

    private void ReceiveMission(Tab tab, long id, Vector2 source)
    {
        _gauge.Source = source;
        _ = _content.ReceiveMission(tab, id);
    }

    /// <summary>Missions for time spent in the game get on while the player looks at them.</summary>
    protected override void OnShown() => DataManager.Event.AccessTimeCounted += LookAgain;

    protected override void OnHidden()
    {
        if (DataManager.Event != null) DataManager.Event.AccessTimeCounted -= LookAgain;
    }

    private void LookAgain()
    {
        if (_content != null) _content.SelectTab(_content.CurrentSeasonPassTab);
    }

    private void OnClick_Tab(int index)
    {
        if (_content != null && index >= 0) _content.SelectTab((Tab)index);
    }

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind]
    private void OnClick_Purchase()
    {
        if (_content != null && _content.CheckSeasonPassValid()) LobbyScene.GoTo(LobbyScene.Inv_PackageShopSeasonPass);
    }

    [Bind]
    private void OnClick_AllReceive()
    {
        if (_content == null || !_btnReceiveAll.LooksEnabled) return;
        var tab = _content.CurrentSeasonPassTab;
        if (tab == Tab.Reward) _ = _content.ReceiveReward(0);
        else ReceiveMission(tab, 0, _btnReceiveAll.Transform.Position);
    }
}
