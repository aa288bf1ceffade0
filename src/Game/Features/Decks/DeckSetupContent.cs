using Game.Data;
using Game.Features.Decks.Modes;
using Game.Features.Heroes;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Decks;

/// <summary>
/// The page before every battle: who goes, who comes along, and against whom. Set the game mode and what belongs to it, then start this; what is
/// special about a mode is in its <see cref="GameModeProcessor"/>.
/// </summary>
public sealed partial class DeckSetupContent : ContentBase
{
    private DeckSetupPage? _view;
    private GameModeProcessor? _gameModeProcessor;
    private HelperSetupContent _helperSetupContent = null!;
    private HeroDetailContent _heroDetail = null!;

    /// <summary>What the lower half of the page shows.</summary>
    public enum SetupType
    {
        HeroSetup,
        HelperSetup,
        LeagueRule,
    }

    /// <summary>How the page behaves. The edit modes keep a troop that defends.</summary>
    public enum SetupMode
    {
        LeagueMode,
        BattleMode,
        ChallengeMode,
        GuildWarMode,
        GuildWarEditMode,
        GuildRaidMode,
        GuildDuelMode,
        GuildDuelEditMode,
        AdventMode,
        TopHonorParticipateMode,
        TopHonorLeagueMode,
        TopHonorTournamentDefenceMode,
        TopHonorTournamentAttackMode,
    }

    public SetupMode Mode { get; private set; }

    /// <summary>During a lesson nobody comes along yet.</summary>
    public bool IsTutorial { get; private set; }

    /// <summary>Who the troop's mode is about. Only while the page is open.</summary>
    public GameModeProcessor Processor => _gameModeProcessor ?? throw new InvalidOperationException("The troop's page is closed.");

    public SetupType FunctionType { get; private set; } = SetupType.HelperSetup;

    protected override void OnCreated() => GameService.Instance.TutorialManager.EndedInTown += SortAsChosen;

    public override void OnInitialize()
    {
        _helperSetupContent = GameObject.GetOrAdd<HelperSetupContent>();
        _helperSetupContent.OnInitialize(this);
        _heroDetail = OfScene<HeroDetailContent>();
    }

    public override async Task OnStartContentAsync()
    {
        if (IsGone || GameModeProcessorFactory.Create(DataManager.GameMode.GameMode) is not { } processor) return;
        IsTutorial = GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);
        _gameModeProcessor = processor;
        processor.OnInitialize();
        Mode = GetSetupMode(DataManager.GameMode.GameMode);

        // The league asks for its opponent when the page is there.
        if (Mode is SetupMode.GuildWarMode or SetupMode.GuildDuelMode or SetupMode.TopHonorLeagueMode or SetupMode.TopHonorTournamentAttackMode)
            processor.PerformOpponentHeroDeck();
        PerformHeroListItemData();
        PerformUsedDeckListItemData();
        processor.SetCurrentDeckHelper(processor.CurrentDeck.HelperId);
        await PageManager.OpenPageAsync(PageId.DeckSetup, page =>
        {
            _view = (DeckSetupPage)page;
            _view.OnInitialize(this);

            // Whoever has a full troop thinks of the helper next, unless somebody has joined who could fight, too.
            bool isHelperNext = DataManager.GameMode.CanUseHelper && DataManager.Helper.Helpers.Count > 0 && SelectedSlotIndex < 0
                && !HeroDataManager.IsContentsLock(ContentsType.SelectHelper)
                && !HeroListItemDatas.Exists(hero => !processor.CurrentDeck.HeroIds.Contains(hero.HeroId) && !hero.IsGrayScale()
                    && DataManager.Hero.IsNewBadgeHero(HeroDataManager.Page.Heroes, hero.UnitMetaId));
            SetFunction(isHelperNext ? SetupType.HelperSetup : SetupType.HeroSetup);
        });
    }

    public override void OnEndContent()
    {
        // The troop's time may run out while the player is asked about the helper.
        if (PopupManager.GetTopPopup() is CommonMessageCheckBoxPopup question) question.Close();
        _gameModeProcessor?.OnBack();
        _gameModeProcessor = null;
    }

    /// <summary>Whoever looks at the helpers while the troop's time runs out has nobody left to choose one for.</summary>
    public void EndHelperSetup() => _helperSetupContent.OnEndContent();

    public void SetFunction(SetupType setupType)
    {
        FunctionType = setupType;
        if (_view != null) _view.ShowFunction(setupType);
    }

    public void StartHelperSetup()
    {
        IsTutorial = false;
        _helperSetupContent.OnStartContent();
    }

    /// <summary>Nothing happens when the time for this troop has run out meanwhile.</summary>
    public void SetSelectedHelper(int helperId)
    {
        if (_gameModeProcessor == null) return;
        _gameModeProcessor.SetCurrentDeckHelper(helperId);
        UpdateView();
    }

    /// <summary>The helper stays at home, and the troop is no longer the one that was called back.</summary>
    public void ResetSelectedDeckHelper()
    {
        SelectedUsedDeckIndex = NoDeck;
        SetSelectedHelper(0);
    }

    public void UpdateView()
    {
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    protected override void OnDestroyed() => GameService.Instance.TutorialManager.EndedInTown -= SortAsChosen;

    private static SetupMode GetSetupMode(GameMode mode) => mode switch
    {
        GameMode.LeagueWar => SetupMode.LeagueMode,
        GameMode.Challenge_Tower => SetupMode.ChallengeMode,
        GameMode.Advent => SetupMode.AdventMode,
        GameMode.GuildRaid => SetupMode.GuildRaidMode,
        GameMode.GuildWar => DataManager.Guild.DeckSetupMode == GuildDataManager.WarDeckSetupMode.DeckSetupMode ? SetupMode.GuildWarMode : SetupMode.GuildWarEditMode,
        GameMode.GuildDuel => DataManager.Guild.DuelDeckSetupMode == DuelDeckSetupMode.DeckSetupMode ? SetupMode.GuildDuelMode : SetupMode.GuildDuelEditMode,
        GameMode.TopHonorLeague =>
            DataManager.TopHonor.DeckSetupMode == TopHonorDataManager.LeagueDeckSetupMode.LeagueMode ? SetupMode.TopHonorLeagueMode : SetupMode.TopHonorParticipateMode,
        GameMode.TopHonorTournament => DataManager.TopHonor.TournamentDeckSettingMode == TopHonorDataManager.TournamentDeckSetupMode.Attack
            ? SetupMode.TopHonorTournamentAttackMode
            : SetupMode.TopHonorTournamentDefenceMode,
        _ => SetupMode.BattleMode,
    };
}
