using Game.Shell;

namespace Game.Ui.Popups;

/// <summary>The popups of the current scene. They go with it.</summary>
public sealed class ScenePopupManager : PopupManager
{
    private PopupView? _view;

    protected override bool HasLayer => _view != null;

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene)
    {
        Forget();
        _view = scene.GetPopupView();
        if (_view != null) _view.OnInitialize(this);
    }

    protected override PopupView GetView(PopupId id) => _view != null ? _view : throw new InvalidOperationException("This scene has no layer for popups.");

    protected override void SetDimmed(bool enable, Popup? targetPopup = null)
    {
        if (_view != null) _view.SetDimmed(enable, targetPopup);
    }

    protected override void AddOnEscapeManager(Popup popup) => GameService.Instance.EscapeManager.AddBackView(popup);

    protected override void RemoveOnEscapeManger(Popup popup) => GameService.Instance.EscapeManager.RemoveBackView(popup);
}
