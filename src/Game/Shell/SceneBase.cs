using Game.Data;
using Game.MetaTable;
using Game.Requests;
using Game.Services.Sounds;
using Game.Shell.Debugging;
using Game.Ui.Idle;
using Game.Ui.Loading;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Toasts;
using QvEngine;
using QvEngine.Input;

namespace Game.Shell;

/// <summary>What all scenes share: the way to the managers and to their own layers, and a lock against touches.</summary>
public abstract class SceneBase : Component, IScene
{
    private TouchBlock? _eventLock;

    protected static ScenePopupManager PopupManager => GameService.Instance.PopupManager;

    protected static PageManager PageManager => GameService.Instance.PageManager;

    protected static NetworkHandler NetworkHandler => GameService.Instance.NetworkHandler;

    protected static DataManager DataManager => GameService.Instance.DataManager;

    protected static MetaTableManager MetaTableManager => GameService.Instance.MetaTableManager;

    protected static SoundManager SoundManager => GameService.Instance.SoundManager;

    protected static EchoScreenManager EchoScreenManager => GameService.Instance.EchoScreenManager;

    protected ISceneView? SceneView { get; set; }

    /// <summary>Whether the server is also asked without the player's doing. Then a tap that is under way still counts.</summary>
    protected virtual bool ReportsByItself => false;

    /// <summary>Set from the destruction on, for whoever comes back from a wait.</summary>
    protected bool IsSceneGone { get; private set; }

    public abstract SceneId GetId();

    public abstract void OnInitialize();

    public virtual void OnStartScene(int[] param) { }

    public virtual void OnEndScene() { }

    public virtual void OnCompleteScene() { }

    public abstract Task OnStartSceneAsync(int[] param);

    public ISceneView? GetSceneView() => SceneView;

    /// <summary>Leads to the lobby's main page, from where there is one behind this scene.</summary>
    public virtual void LeaveForLobby() { }

    public PageView? GetPageView() => SceneView?.GetPageView();

    public PopupView? GetPopupView() => SceneView?.GetPopupView();

    public ToastView? GetToastView() => SceneView?.GetToastView();

    public LoadingNotifyView? GetLoadingNotifyView() => SceneView?.GetLoadingNotifyView();

    public DebugView? GetDebugView() => SceneView?.GetDebugView();

    /// <summary>Keeps all touches away from the scene's controls until <see cref="UnLockEventSystem"/>. It is a switch, not a count.</summary>
    public void LockEventSystem() => _eventLock ??= TouchBlock.Begin("the server's answer", sparesTouches: ReportsByItself);

    public void UnLockEventSystem()
    {
        _eventLock?.Dispose();
        _eventLock = null;
    }

    protected override void OnDestroyed()
    {
        IsSceneGone = true;
        UnLockEventSystem();
    }
}
