using Game.Shell;
using QvEngine;
using QvEngine.Routines;

namespace Game.Ui.Loading;

/// <summary>
/// Keeps the player's taps away while the server is asked, and shows a sign when that takes long. It is a switch: whoever waits for several
/// answers hides it after the last.
/// </summary>
public sealed class LoadingNotifyManager : Component
{
    private LoadingNotifyView? _view;
    private DelayedCall? _delayed;

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene)
    {
        _view = scene.GetLoadingNotifyView();
        if (_view == null) return;
        _view.GameObject.SetActive(true);
        _view.HideAtOnce();
    }

    /// <param name="waitTime">How long nothing is seen of it.</param>
    public void Show(float waitTime)
    {
        if (GameService.Instance.SceneController.GetCurScene() is SceneBase scene) scene.LockEventSystem();
        _delayed?.Cancel();
        if (waitTime > 0) _delayed = CallLater(waitTime, ShowView);
        else ShowView();
    }

    /// <summary>Covers the screen at once, without the sign, whatever was to come. The player's taps are not kept away for longer than the cover is there.</summary>
    public void ShowImmediately()
    {
        _delayed?.Cancel();
        _delayed = null;
        if (_view != null) _view.ShowImmediately();
    }

    public void Hide()
    {
        _delayed?.Cancel();
        _delayed = null;
        if (GameService.Instance.SceneController.GetCurScene() is SceneBase scene) scene.UnLockEventSystem();
        if (_view != null) _view.Hide();
    }

    private void ShowView()
    {
        if (_view != null) _view.Show();
    }
}
