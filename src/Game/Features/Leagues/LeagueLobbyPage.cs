using Game.Data;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Heroes;
using static Game.Platform.PlatformService;
using QvApiModels.ErrorCodes;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using GameMode = QvMetaTable.Defines.GameMode;

namespace Game.Features.Leagues;

/// <summary>The player's league. Its three views, of which one is seen, are in a file of their own.</summary>
public sealed partial class LeagueLobbyPage : ArenaPage<LeagueLobbyContent>
{
    [Bind] private Image _imgBG;
    [Bind] private Button _btnBack;
    [Bind] private Button _btnLeagueGuide;
    [Bind] private Button _btnLeagueRewardInfo;
    [Bind] private Image _imgRewardInfo;
    [Bind] private GameObject _goTroop;
    [Bind] private HeroListItemLarge[] _listItemLargeHeroes = [];
    [Bind] private Button _btnStartBattle;
    [Bind] private Button _btnCannotStartBattle;
    [Bind] private Button _btnCompletePromote;
    [Bind] private Button _btnRestPeriod;
    [Bind] private Text[] _txtCostCounts = [];

    public override PageId GetId() => PageId.LeagueLobby;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        DataManager.League.SetSeasonEnter();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar");
        UpdateView();
    }

    public override void Close()
    {
        bool wasOpened = IsOpened;
        foreach (var time in _times) time.Stop();
        _midnight.Stop();
        if (wasOpened && _content != null) _content.OnEndContent();
        if (wasOpened) SendVeskEvent(TS_EventProcessType.end);
        base.Close();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnLeagueGuide.Clicked += LeagueLobbyContent.LeagueGuide;
        _btnLeagueRewardInfo.Clicked += OnClick_LeagueRewardInfo;
        _btnRewardBox.Clicked += OnClick_LeagueRewardInfo;
        _btnMasterRewardBox.Clicked += OnClick_LeagueRewardInfo;
        _btnStartBattle.Clicked += OnClick_StartBattle;
        _btnCannotStartBattle.Clicked += OnClick_CannotStartBattle;
        _btnCompletePromote.Clicked += OnClick_CannotStartBattle;
        _btnRestPeriod.Clicked += OnClick_RestPeriod;
    }

    /// <summary>The troop that fought last.</summary>
    private void UpdateDeck()
    {
        var heroes = DataManager.League.GetHeroIds(DataManager.League.CurrentDeckIndex);
        for (int i = 0; i < _listItemLargeHeroes.Length; i++)
        {
            var hero = DataManager.Hero.GetHeroInventoryUnit(heroes?.ElementAtOrDefault(i) ?? 0);
            _listItemLargeHeroes[i].GameObject.SetActive(hero != null);
            if (hero != null) _listItemLargeHeroes[i].UpdateView(new HeroListItemLarge.HeroListItemLargeData(hero, DataManager.Hero.GetUnitPower(hero.UnitMetaId), false, i));
        }
    }

    private static void SendVeskEvent(TS_EventProcessType type) => GameService.Instance.PlatformService.SendVeskEventIngame(GameMode.LeagueWar, type);

    private void OnClick_LeagueRewardInfo()
    {
        if (_content != null) _content.LeagueRewardInfo(Reward.RewardType.PROMOTION);
    }

    /// <summary>Why nobody fights now, and how it goes on.</summary>
    private void OnClick_RestPeriod()
    {
        if (_content != null) _content.OpenRules();
    }

    private void OnClick_StartBattle()
    {
        SoundManager.PlayUISound(SoundManager.Btn.BattleStart);
        if (_content == null || _content.IsPeriod) return;
        SendVeskEvent(TS_EventProcessType.begin);
        Go(_content.OnStartBattle);
    }

    private void OnClick_CannotStartBattle()
    {
        if (_content == null || _content.LeagueLobby is not { LeagueUser: { } user }) return;
        if (user.IsChampion && !_content.IsPeriod) ToastManager.ShowSystemMsgStringId("League_Champion_Done");
        else if (user.HasPromotioned || _content.IsPeriod) ToastManager.ShowSystemMsgStringId("League_Promotion_Done");
        // One more match begins a new series there, without the wins of this one.
        else if (user.LeagueType == LeagueType.MASTER) ToastManager.ShowSystemMsgStringId(nameof(QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE));
        else ToastManager.ShowSystemMsgStringId("League_Challenge_Done");
    }
}
