using Game.Lobby;
using Game.Shell.Loading;
using Game.Shell.Start;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;
using static Game.Platform.PlatformService;

namespace Game.Shell;

/// <summary>
/// Leads from scene to scene, hands each its parameters, and back to the intro scene when the game starts again. Switches that are asked
/// for while one runs wait for it; of several that wait the last one counts.
/// </summary>
public sealed class SceneController : Component
{
    private readonly Dictionary<ScrollView, bool> _enableScrollState = [];

    private IScene? _curScene;
    private (SceneId Id, int[] Param)? _next;

    /// <summary>From <see cref="Restart"/> until the intro scene stands: whoever still wants to go elsewhere belongs to the game that ends.</summary>
    public bool IsRestarting { get; private set; }

    /// <summary>While a scene is left and another one made.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>While the picture on the way hides what the next scene does already.</summary>
    public bool IsCovered { get; internal set; }

    /// <summary>The current scene if it is the one between two others.</summary>
    public LoadingScene? LoadingScene => _curScene as LoadingScene;

    /// <summary>The current scene if it is the lobby.</summary>
    public LobbyScene? LobbyScene => _curScene as LobbyScene;

    private SceneTransition Transition => field ??= new SceneTransition(this);

    public IScene? GetCurScene() => _curScene;

    public void OnInitialize(IScene startScene) => _curScene = startScene;

    public void OpenScene(SceneId id, params int[] param)
    {
        if (!IsRestarting) Switch(id, param);
    }

    /// <summary>Back to the intro scene, whatever the game was doing. The caller has dropped what belongs to the player.</summary>
    public void Restart()
    {
        if (IsRestarting) return;
        IsRestarting = true;
        _curScene?.OnEndScene();
        Switch(SceneId.Intro, []);
    }

    /// <summary>Makes a scene current that has just been loaded. It has started when this completes.</summary>
    internal async Task OnSceneChangeAsync(SceneId fromSceneId, SceneId toSceneId, IScene scene, int[] param)
    {
        // The title has put itself there already when the game starts again.
        if (!ReferenceEquals(_curScene, scene)) _curScene?.OnEndScene();
        _curScene = scene;
        // Whoever blocked the touches of the scene before is gone with it.
        TouchBlock.EndAll();
        if (scene is IntroScene title)
        {
            IsRestarting = false;
            // It initialises all managers anew, and itself with them.
            await title.WaitUntilReady();
        }
        else
        {
            scene.OnInitialize();
            await GameService.Instance.OnSceneChangeAsync(fromSceneId, toSceneId, scene, param);
        }

        SendVeskEvent(fromSceneId, toSceneId);
    }

    /// <summary>Holds all scrolling of the scene still, for a lesson that points at something.</summary>
    public void SetDisableScroll()
    {
        if (_curScene?.GetSceneView() is not Component view) return;
        var scrolls = new List<ScrollView>();
        view.GameObject.GetAllInChildren(scrolls);
        foreach (var scroll in scrolls)
        {
            _enableScrollState.TryAdd(scroll, scroll.CanScroll);
            scroll.CanScroll = false;
        }
    }

    public void SetRevertScroll()
    {
        foreach (var (scroll, canScroll) in _enableScrollState)
            if (scroll != null) scroll.CanScroll = canScroll;
        _enableScrollState.Clear();
    }

    private static void SendVeskEvent(SceneId from, SceneId to)
    {
        if (from == SceneId.Lobby) Send(TS2_EventType.ts2_lobby, TS_EventProcessType.end);
        else if (from == SceneId.Loading) Send(TS2_EventType.ts2_loading, TS_EventProcessType.end);
        if (to == SceneId.Lobby) Send(TS2_EventType.ts2_lobby, TS_EventProcessType.begin);
        else if (to == SceneId.Loading) Send(TS2_EventType.ts2_loading, TS_EventProcessType.begin);

        static void Send(TS2_EventType what, TS_EventProcessType process) =>
            GameService.Instance.PlatformService.SendVeskEvent(TS1_EventType.ts1_outgame, what, process);
    }

    private void Switch(SceneId id, int[] param)
    {
        GameService.Instance.EscapeManager.ClearBackView();
        _next = (id, param);
        if (!IsBusy) _ = SwitchAsync();
    }

    private async Task SwitchAsync()
    {
        IsBusy = true;
        try
        {
            while (_next is var (id, param))
            {
                _next = null;
                var from = _curScene?.GetId() ?? SceneId.Intro;
                try
                {
                    await Transition.LoadScene(from, id, param);
                }
                catch (Exception fault)
                {
                    Log.Error($"The way from {from} to {id}", fault);
                    // A scene that cannot be shown must not leave the player before an empty window.
                    if (id != SceneId.Intro) _next ??= (SceneId.Intro, []);
                }
            }
        }
        finally
        {
            IsBusy = IsRestarting = false;
        }
    }
}
