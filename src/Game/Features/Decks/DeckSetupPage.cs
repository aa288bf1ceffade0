using Game.Battle.Hud;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;
using SetupMode = Game.Features.Decks.DeckSetupContent.SetupMode;
using SetupType = Game.Features.Decks.DeckSetupContent.SetupType;

namespace Game.Features.Decks;

/// <summary>Before a battle, from top to bottom: them, how strong, us, the troops that fought before, whom to choose from, and go.</summary>
public sealed partial class DeckSetupPage : Page<DeckSetupContent>
{
    private const string StagePictures = "Background/Stage/";
    private static readonly TimeSpan ShortestStay = TimeSpan.FromSeconds(0.1);

    [Bind] private RawImage _imgBg;
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtTitle;
    [Bind] private Button _btnBack;
    [Bind] private Button _btnBlockColor;
    [Bind] private Image _imgStrongColorGuide1;
    [Bind] private Image _imgStrongColorGuide2;
    [Bind] private UITopAP _uiTopAp;
    [Bind] private UICurrency _uiCurrency;
    [Bind] private AutoPlayToggle _autoPlayToggle;
    [Bind] private SpeedToggle _speedToggle;
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject _goHeroListTitle;
    [Bind] private Toggle _btnOtherTab;
    [Bind] private DeckSetupHeroListView _heroListView;
    [Bind] private DeckSetupHelperView _helperView;
    [Bind] private GameObject _leagueRuleView;
    [Bind] private Countdown _end;

    public override PageId GetId() => PageId.DeckSetup;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var mode = DataManager.GameMode;
        _imgBg.Texture = mode.GetModeBgName() is { Length: > 0 } name ? TextureService.Get(StagePictures + name) : null;
        _imgIcon.Sprite = AtlasService.GetCommon(mode.GetModeIconName());
        _txtTitle.Value = _content.Mode is SetupMode.GuildWarEditMode or SetupMode.GuildDuelEditMode ? LocalText.GetString("Guild_War_Defense_Team") : mode.GetModeString();

        // Where a troop is only kept, nobody fights yet.
        _autoPlayToggle.GameObject.SetActive(!IsEdit && mode.GameModeData is { CanAutoPlay: true });
        _speedToggle.GameObject.SetActive(!IsEdit && mode.GameModeData is { CanToggleSpeed: true });
        _speedToggle.Init(false);
        ShowPurse();
        SetListTab(mode.CanUseHelper || _content.Mode == SetupMode.LeagueMode);
        SetUsedDeckView();
        SetStartKeys();
        SetRivals();
        ShowStageEffects();
        Array.Clear(_shownHeroes);
        SendVeskEvent(TS_EventProcessType.begin);
    }

    public override void Open(bool playOpenSound = true)
    {
        if (IsOpened) _content.Processor.OnReturn();
        base.Open(playOpenSound);
        UpdateView();
        ShowBlockColors();
        _end.Stop();
        if (!DataManager.GameMode.IsEndTimeCheckGameMode) return;
        var left = _content.Processor.EndTime;
        _end.Begin(Countdown.After(left > ShortestStay ? left : ShortestStay), Close);
    }

    /// <summary>Shows the troop as it is now, and what follows from it.</summary>
    public void UpdateView()
    {
        UpdateTroop();
        _heroListView.UpdateView();
        _helperView.UpdateView();
        _scrollUsedDeckList.Refresh();
        SetEnableButton();
    }

    public void ShowFunction(SetupType type)
    {
        _heroListView.GameObject.SetActive(type == SetupType.HeroSetup);
        _helperView.GameObject.SetActive(type == SetupType.HelperSetup);
        _leagueRuleView.SetActive(type == SetupType.LeagueRule);
        _tabs.SelectQuietly(type == SetupType.HeroSetup ? 0 : 1);
    }

    public override void Close()
    {
        TooltipManager.HideTooltip();
        CancelCalls();
        _end.Stop();
        if (IsOpened) SendVeskEvent(TS_EventProcessType.end);
        if (IsOpened && _content != null) _content.OnEndContent();
        base.Close();
        if (_content != null) _content.EndHelperSetup();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnBlockColor.Clicked += OnClick_BlockColor;
        _btnStageEffect.Clicked += OnClick_StageEffect;
        _tabs.Changed += OnClick_Tab;
        StartTroop();
        StartKeys();
    }

    protected override void OnShown()
    {
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged += SetEnableButton;
    }

    protected override void OnHidden()
    {
        // At the end of the game the counter may be gone already.
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged -= SetEnableButton;
    }

    /// <summary>On the road and on the islands this page is where a battle begins. Elsewhere it is the mode's own.</summary>
    private static void SendVeskEvent(TS_EventProcessType process)
    {
        var platform = GameService.Instance.PlatformService;
        var mode = DataManager.GameMode.GameMode;
        if (mode == GameMode.Campaign) platform.SendVeskEventIngame(mode, process, DataManager.Campaign.CampaignData?.StageNum ?? "");
        else if (mode == GameMode.Sky_Island && DataManager.SkyIsland.SkyIslandStageData is { } stage)
            platform.SendVeskEventIngame(mode, process, stage.StrStage ?? "", stage.Difficulty.ToString());
    }

    /// <summary>What the battle costs, or in the league somebody else to fight.</summary>
    private void ShowPurse()
    {
        var league = _content.Mode == SetupMode.LeagueMode ? DataManager.League.LeagueWarData : null;
        bool isMoney = league is { LeagueType: not LeagueType.Master, RenewCostType: RenewCostType.Currency };
        bool isAp = league is { LeagueType: not LeagueType.Master, RenewCostType: RenewCostType.Ap } || _content.Mode is SetupMode.BattleMode or SetupMode.ChallengeMode
            or SetupMode.GuildRaidMode or SetupMode.TopHonorLeagueMode;
        _uiTopAp.GameObject.SetActive(isAp);
        _uiCurrency.SetActive(isMoney);
        if (isAp) _uiTopAp.SetData(DataManager.GameMode.NeedCurrencyId);
        if (isMoney) _uiCurrency.SetData(league!.RenewCostId, RewardType.Currency);
    }

    private void SetListTab(bool isTwoTab)
    {
        _tabs.GameObject.SetActive(isTwoTab);
        _goHeroListTitle.SetActive(!isTwoTab);
        _btnOtherTab.Text = LocalText.GetString(_content.Mode == SetupMode.LeagueMode ? "League_Lobby_Guide_Title" : "Contents_Title_Helper");
    }

    private void OnClick_Tab(int index) => _content.SetFunction(index switch
    {
        0 => SetupType.HeroSetup,
        _ when _content.Mode == SetupMode.LeagueMode => SetupType.LeagueRule,
        _ => SetupType.HelperSetup,
    });

    private void ShowBlockColors()
    {
        bool usesSymbols = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        _imgStrongColorGuide1.Sprite = AtlasService.GetCommon(usesSymbols ? "common_btn_block_color_type3" : "common_btn_block_color_type1");
        _imgStrongColorGuide2.Sprite = AtlasService.GetCommon(usesSymbols ? "common_btn_block_color_type4" : "common_btn_block_color_type2");
    }

    private void OnClick_BlockColor()
    {
        TooltipManager.ShowBlockColor(TooltipPivotType.Up);
        TooltipManager.SetPosition(_btnBlockColor.Transform.Position);
    }
}
