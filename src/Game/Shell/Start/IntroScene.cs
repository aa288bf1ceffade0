using System.Collections;
using Game.Platform;
using Game.Services.Delivery;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell.Patching;
using QvApiModels.Auth;
using QvEngine.Layouts;
using QvEngine.Routines;
using static Game.Platform.PlatformService;

namespace Game.Shell.Start;

/// <summary>The title. Waits for a touch, and then shows how far the start is and asks what only the player can answer.</summary>
public sealed class IntroScene : SceneBase, IPatchView
{
    private const string Music = "BGM_Title";

    [Bind] private IntroSceneView _sceneView;

    private GameInitializer? _gameInitializer;

    /// <summary>How long the title is seen before the touch prompt comes.</summary>
    public float StartDelayTouch { get; set; } = 2;

    public override SceneId GetId() => SceneId.Intro;

    public override void OnInitialize()
    {
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
        SetActiveProgressAndDesc(false);
        SetActivePatch(false);
        SetTouchToStart(false);
        StopAllRoutines();
        StartRoutine(OfferTouch());
    }

    public override void OnStartScene(int[] param) => SoundManager.Play_BGM(Music, crossFade: 0);

    public override async Task OnStartSceneAsync(int[] param)
    {
        OnStartScene(param);
        await Wait.EndOfFrame;
    }

    public override void OnEndScene() => SoundManager.Stop_BGM();

    /// <summary>Links the title with the start that goes on from it.</summary>
    public void SetGameInitializer(GameInitializer initializer) => _gameInitializer = initializer;

    /// <summary>Completes when the managers are ready, or the player has been told why not.</summary>
    internal async Task WaitUntilReady() => await Wait.Until(() => this == null || (_gameInitializer != null && _gameInitializer.IsReady));

    /// <summary>Once the player's language is known.</summary>
    public void SetBuildVersion() => _sceneView.SetBuildVersion(GameService.Instance.BuildConfig.GetInfoType(InfoType.Version));

    public void SetActiveProgressAndDesc(bool isActive) => _sceneView.SetActiveProgressAndDesc(isActive);

    public void SetActivePatch(bool isActive) => _sceneView.SetActivePatch(isActive);

    public void SetTouchToStart(bool isActive) => _sceneView.SetActiveTouchToStart(isActive);

    public void SetStepDesc(string text) => _sceneView.SetStepDesc(text);

    public void SetProgress(float progress) => _sceneView.SetProgress(progress);

    public void SetPatchStep(string text) => _sceneView.SetPatchStep(text);

    public void SetPatchProgress(float progress) => _sceneView.SetPatchProgress(progress);

    public void SetServer() => _sceneView.SetServer();

    public void SetCheckServer(MessageType type, string? comment, long startDt, long endDt) => _sceneView.SetCheckServer(type, comment, startDt, endDt);

    public void SetSnsSetup(bool isActive) => _sceneView.SetSnsSetup(isActive);

    public void SetPolicy(bool isActive) => _sceneView.SetPolicy(isActive);

    /// <summary>The player accepted the terms.</summary>
    public void AgreePolicy()
    {
        SetPolicy(false);
        if (_gameInitializer != null) _gameInitializer.AgreePolicy();
    }

    /// <summary>The player chose a provider.</summary>
    public void StartLogin()
    {
        SetSnsSetup(false);
        if (_gameInitializer != null) _gameInitializer.StartLogin();
    }

    public void GoToNextScene() => GameService.Instance.SceneController.OpenScene(SceneId.Lobby);

    /// <summary>The touch on the title.</summary>
    public void StartStepProgress()
    {
        if (!CheckInternetConnectivity()) return;
        SetTouchToStart(false);
        SetActiveProgressAndDesc(true);
        _gameInitializer!.StartProcess();
    }

    /// <summary>Without a network the player reads so, and the game starts again. A server inside the program needs none.</summary>
    public bool CheckInternetConnectivity()
    {
        if (NativeUtil.Instance.IsOnline()) return true;
        PopupManager.OpenSystemPopupOnTop(LocalText.GetSystemString("SYS_MSG_NETWORK_UNABLE"), GameService.Instance.Restart);
        return false;
    }

    private IEnumerator OfferTouch()
    {
        yield return Wait.Seconds(StartDelayTouch);

        // A touch that came before the managers were ready would lead nowhere.
        yield return Wait.Until(() => _gameInitializer != null && _gameInitializer.CanStart);
        GameService.Instance.PlatformService.SendAppsFlyerEvent(TS2_EventType.ts2_launch, TS_EventProcessType.end);
        SetTouchToStart(true);
    }
}
