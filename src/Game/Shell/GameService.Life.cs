using Game.Battle.Repeat;
using Game.Services.Assets;
using Game.Services.Delivery;
using Game.Services.Network;
using QvEngine.Layouts;
using QvSdk;

namespace Game.Shell;

/// <content>The start of the managers, the change of scenes, the language, and the way back to the beginning.</content>
public sealed partial class GameService
{
    private const string GameViewPath = "BuiltIn/UI/GameView";

    private GameView? _gameView;

    /// <summary>
    /// Initialises all managers with the scene in which the game starts. Runs again after each restart, so every manager's own
    /// initialisation leaves things as if it were the first.
    /// </summary>
    public async Task OnInitialize(IScene startScene, Action? done)
    {
        startScene.OnInitialize();
        BuildConfig.OnInitialize();

        // A build that names its host gets everything from there, whatever runs in this program.
        if (BuildConfig.GetInfoType(InfoType.CDNUrl).Length > 0) ServerLink.IsInside = false;
        LendToServerClient();
        PlatformService.OnInitialize();
        SceneController.OnInitialize(startScene);
        PopupManager.OnInitialize(startScene);
        PageManager.OnInitialize(startScene);
        ToastManager.OnInitialize(startScene);
        VideoManager.OnInitialize(startScene);
        DataManager.OnInitilize();
        UserAuth.OnInitialize();
        TutorialManager.OnInitialize();
        await MetaTableManager.OnInitializeAsync();
        UserLevelupNotify.OnInitialize();
        RepeatBattleService.OnInitialize();
        StoryManager.OnInitialize(startScene);
        TooltipManager.OnInitialize(startScene);
        LoadingNotifyManager.OnInitialize(startScene);
        DebugManager.OnInitialize(startScene);
        SoundManager.OnInitialize();
        MaintenanceManager.InitView(startScene);
        GameDataModifyManager.InitView(startScene);
        var view = InitializeGameView();
        GamePopupManager.Initialize(view);
        EchoScreenManager.Initialize(view);
        startScene.OnStartScene([]);
        done?.Invoke();
    }

    /// <summary>Tells every manager that shows something in a scene where it does so from now on, and starts the scene.</summary>
    public async Task OnSceneChangeAsync(SceneId fromSceneId, SceneId toSceneId, IScene scene, int[] param)
    {
        PopupManager.OnSceneChange(scene);
        GamePopupManager.OnSceneChange(scene);
        PageManager.OnSceneChange(scene);
        ToastManager.OnSceneChange(scene);
        VideoManager.OnSceneChange(scene);
        TextureService.OnSceneChanged();
        SpriteService.OnSceneChanged();
        StoryManager.OnSceneChange(scene);
        TooltipManager.OnSceneChange(scene);
        LoadingNotifyManager.OnSceneChange(scene);
        DebugManager.OnSceneChange(scene);
        await scene.OnStartSceneAsync(param);
        EchoScreenManager.OnSceneChange(scene);
        MaintenanceManager.OnSceneChange(scene, toSceneId);
        GameDataModifyManager.OnSceneChange(scene, toSceneId);
    }

    /// <summary>
    /// Back to the title: the way out of every trouble, and of another account or language. Drops what belongs to the player; the scene
    /// that opens initialises all managers again.
    /// </summary>
    public void Restart()
    {
        // Asked once more, it would take away from the title what that has made already.
        if (SceneController.IsRestarting) return;
        RepeatBattleService.Stop(RepeatStop.Restart);
        DataManager.ClearData();
        NetworkHandler.Release();
        NetworkUtil.ClearDupl();
        PopupManager.CloseAll();
        GamePopupManager.CloseAll();
        EscapeManager.ClearBackGameView();
        EscapeManager.ClearBackView();
        EchoScreenManager.Clear();
        MaintenanceManager.Clear();
        GameDataModifyManager.Clear();
        SceneController.Restart();
    }

    /// <summary>The layer above all scenes. It is made once.</summary>
    private GameView InitializeGameView()
    {
        if (_gameView != null) return _gameView;
        _gameView = LayoutLibrary.Load(GameViewPath).Create<GameView>();
        _gameView.GameObject.KeepAcrossScenes();
        return _gameView;
    }
}
