using System.Collections;
using System.Globalization;
using System.Numerics;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Shell.Start;

/// <summary>What is seen on the title: the prompt, the gauge of the start, and three boards that ask something or say why it cannot go on.</summary>
public sealed class IntroSceneView : SceneViewBase
{
    private const string BoardFolder = "Scenes/Intro/";
    private const float RoomForKeys = 200;

    [Bind] private UIIntroTitle _title;
    [Bind] private Text _txtVersion;
    [Bind] private Text _txtServer;
    [Bind] private Text _txtStepDesc;
    [Bind] private ProgressBar _imgGauge;
    [Bind] private ProgressBar _imgPatchGauge;
    [Bind] private GameObject _goLoadingState;
    [Bind] private GameObject _goTouchToScreen;
    [Bind] private GameObject _goPatchObject;

    /// <summary>The heroes and, apart from them, their names.</summary>
    [Bind] private GameObject[] _goTroop;

    [Bind] private GameObject _goGoat;
    [Bind] private Text _txtTouchToScreen;
    [Bind] private GameObject _goBoards;
    [Bind] private float _delayEnableTouch = 0.2f;

    private IntroScene _scene = null!;
    private bool _isEnableTouch;

    /// <summary>Starts without a touch, for runs that nobody watches.</summary>
    public bool AutoStart { get; set; }

    public override void OnInitialize(IScene scene)
    {
        _scene = (IntroScene)scene;
        _txtServer.GameObject.SetActive(false);
    }

    public void SetBuildVersion(string version)
    {
        _title.SetTitle();
        _txtVersion.Value = string.Format(CultureInfo.InvariantCulture, LocalText.GetSystemString("Sys_Msg_App_Version"), version);
    }

    /// <summary>Only testers read where they are.</summary>
    public void SetServer()
    {
        var config = GameService.Instance.CDNConfig;
        _txtServer.GameObject.SetActive(config.IsDevServer);
        _txtServer.Value = config.GetServerDesc();
    }

    public void SetStepDesc(string text) => _txtStepDesc.Value = text;

    public void SetProgress(float progress) => _imgGauge.Value = progress;

    /// <summary>The goat leaves the troop and runs ahead of the gauge.</summary>
    public void SetActiveProgressAndDesc(bool isActive)
    {
        _goLoadingState.SetActive(isActive);
        _goGoat.SetActive(!isActive);
    }

    public void SetActivePatch(bool isActive) => _goPatchObject.SetActive(isActive);

    public void SetPatchStep(string text) => _imgPatchGauge.Text = text;

    public void SetPatchProgress(float progress) => _imgPatchGauge.Jump(progress);

    public void SetActiveTouchToStart(bool isActive)
    {
        StopAllRoutines();
        if (isActive)
        {
            StartRoutine(Cr_EnableTouch(true));
            return;
        }

        _isEnableTouch = false;
        _goTouchToScreen.SetActive(false);
    }

    public void SetCheckServer(MessageType type, string? comment, long startDt, long endDt)
    {
        _goLoadingState.SetActive(false);
        foreach (var part in _goTroop) part.SetActive(false);
        ShowBoard<BoardCheckServer>().Initialize(type, comment, startDt, endDt);
    }

    public void SetSnsSetup(bool isActive)
    {
        // The heroes make room for the keys.
        foreach (var part in _goTroop) part.Transform.AnchoredPosition = new Vector2(0, isActive ? RoomForKeys : 0);
        _goLoadingState.SetActive(!isActive);
        HideBoard();
        if (isActive) ShowBoard<BoardSnsSetup>().Initialize(_scene);
    }

    public void SetPolicy(bool isActive)
    {
        HideBoard();
        if (isActive) ShowBoard<BoardPolicy>().Initialize(_scene);
    }

    public IEnumerator Cr_EnableTouch(bool isEnabled)
    {
        yield return Wait.Seconds(_delayEnableTouch);
        _isEnableTouch = isEnabled;
        _txtTouchToScreen.Value = LocalText.GetSystemString("Sys_Msg_Touch_To_Start");
        _goTouchToScreen.SetActive(isEnabled);
    }

    protected override void OnFrame()
    {
        if (!_isEnableTouch || !(AutoStart || InputState.AnythingPressed)) return;
        SetActiveTouchToStart(false);
        _scene.StartStepProgress();
    }

    /// <summary>Most starts need no board, so that each is made when it is asked for.</summary>
    private T ShowBoard<T>() where T : Component => LayoutLibrary.Load($"{BoardFolder}{typeof(T).Name}").Create<T>(_goBoards);

    private void HideBoard()
    {
        while (_goBoards.ChildCount > 0) _goBoards.Child(0).DestroyNow();
    }
}
