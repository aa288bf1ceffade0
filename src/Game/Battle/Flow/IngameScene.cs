using Game.Battle.Hud;
using Game.Battle.Trials;
using Game.Board;
using Game.Board.Views.Objects;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <summary>Where battles are fought. The lobby has chosen the mode and sent the troop; the way back says what the player wants next.</summary>
public sealed partial class IngameScene : SceneBase
{
    [Bind] private IngameSceneView _sceneView;

    /// <summary>The stage that is played, in modes that have some.</summary>
    private int _stageId;

    [NotInLayout]
    public IngameStageManager? StageManager { get; private set; }

    /// <summary>Most modes tell the server of each turn.</summary>
    protected override bool ReportsByItself => true;

    public override SceneId GetId() => SceneId.Ingame;

    public override void OnInitialize()
    {
        GameService.Instance.AtlasService.LoadIngameAtlas();
        GameService.Instance.AtlasService.LoadIngameItemBlockAtlas();
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
    }

    public override async Task OnStartSceneAsync(int[] param)
    {
        OnStartScene(param);
        await PageManager.OpenPageAsync(PageId.IngameDefault, page => ((IngameDefaultPage)page).IngameScene = this);
    }

    public override void OnStartScene(int[] param)
    {
        StageManager = GameService.Instance.TestBattle is { } test ? test.Begin(this) : CreateBattle(DataManager.GameMode.GameMode);
        new GameObject("UnitDebug", GameObject).Add<UnitTestComponent>().Show(StageManager);
        GameService.Instance.NetworkHandler.NetworkingChanged += OnNetworkingChanged;
    }

    public override void OnCompleteScene()
    {
        if (StageManager != null) StageManager.StartBattleProcess();
    }

    public override void OnEndScene()
    {
        if (StageManager == null) return;
        GameService.Instance.NetworkHandler.NetworkingChanged -= OnNetworkingChanged;
        // What a skill still shows would go on while the scene fades, and ask a battle that is gone.
        _sceneView.StopAllRoutines();
        RoutineEx.StopAllRoutineEX();
        StageManager.Clear();
        StageManager.GameObject.Destroy();
        StageManager = null;
        GameService.Instance.AtlasService.UnloadIngameAtlas();
        GameService.Instance.AtlasService.UnloadIngameItemBlockAtlas();
        GameService.Instance.EventManager.RemoveAllEvents(EventClassType.InGame);
    }

    /// <summary>Asks whether the player gives up.</summary>
    public void OnButton_Lobby()
    {
        var lessons = GameService.Instance.TutorialManager;
        if (StageManager == null || StageManager.Ended || lessons.IsPlaying(TutorialType.InGame) || lessons.IsPlaying(TutorialType.Prologue)) return;
        var (title, body, yes, no) = StageManager.Mode switch
        {
            GameMode.Prologue => ("Prologue_Again", "Prologue_Again_Body", "Prologue_Again", "Common_Btn_Close"),
            GameMode.LeagueWar => ("League_Battle_Retire_Title", "League_Battle_Retire_Body", "Common_Btn_Retire", "Common_Btn_Cancel"),
            GameMode.GuildWar => ("League_Battle_Retire_Title", "Guild_War_Battle_Retire_Body", "Common_Btn_Retire", "Common_Btn_Cancel"),
            GameMode.GuildDuel => ("Common_Battle_Retire_Title", "Guild_Duel_Ingame_Stop_Battle", "Common_Btn_Giveup", "Common_Btn_Close"),
            _ when StageManager.KeepsDamage => ("Common_Battle_Retire_Title", "Guild_Raid_Battle_Retire_Body", "Common_Btn_Giveup", "Common_Btn_Close"),
            GameMode.Advent => ("Common_Battle_Retire_Title", "Advent_Float_Retire_Body", "Common_Btn_Giveup", "Common_Btn_Close"),
            _ => ("Common_Battle_Retire_Title", "Common_Battle_Retire_Body", "Common_Btn_Giveup", "Common_Btn_Close"),
        };
        PopupManager.OpenMessagePopup_ConfirmCancel(
            LocalText.GetString(title), LocalText.GetString(body), LocalText.GetString(yes), LocalText.GetString(no), StageManager.GiveUp, isDimmedCloseable: true,
            StageManager.Mode == GameMode.Prologue ? Stake.None : Stake.Loses);
    }

    private void OnNetworkingChanged(bool isWaiting)
    {
        if (StageManager != null) StageManager.Networking = isWaiting;
    }

    /// <summary>A battle with everything that it needs, but nobody in it yet.</summary>
    public T Create<T>() where T : IngameStageManager, new()
    {
        var board = new QVClientPuzzleSystem();
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(DataManager.SettingBlockDataManager.SettingBlockData);
        board.Initialize(_sceneView.PuzzleUIRoot.IngameParent, _sceneView.PuzzleUIRoot.Depth);
        _sceneView.ComboNotice.Initialize(board.MessageDelivery);
        var manager = new GameObject(typeof(T).Name, GameObject).Add<T>();
        manager.IngameScene = this;
        manager.Setting = new BattleSetting(MetaTableManager, GameService.Instance.EventManager, board, new IngameShow(_sceneView, board))
        {
            GetUnitStat = DataManager.Hero.GetUnitStat,
            Helper = DataManager.GameMode.CanUseHelper ? DataManager.Helper.SelectedHelper : null,
            AutoPlay = AutoPlayToggle.Chosen,
            Now = Util.GetCurrentDateTime,
            IsOffline = GameService.Instance.TestMode,
        };
        return manager;
    }
}
