using Game.Shell;

namespace Game.Ui.Popups;

/// <summary>The popups above all scenes. Those of the system stand in a layer of their own, above the others.</summary>
public sealed class GamePopupManager : PopupManager
{
    private GameView? _gameView;

    public static new GamePopupManager Instance => GameService.Instance.GamePopupManager;

    private GameView GameView => _gameView != null ? _gameView : throw new InvalidOperationException("The layer above all scenes is not there yet.");

    public void Initialize(GameView gameView)
    {
        if (_gameView == gameView) return;
        _gameView = gameView;
        gameView.PopupView.OnInitialize(this);
        gameView.SystemPopupView.OnInitialize(this);
    }

    public void OnSceneChange(IScene scene) => DropClosed();

    protected override PopupView GetView(PopupId id) => IsSystem(id) ? GameView.SystemPopupView : GameView.PopupView;

    protected override void SetDimmed(bool enable, Popup? targetPopup = null)
    {
        if (_gameView == null) return;
        if (targetPopup != null && IsSystem(targetPopup.GetId())) targetPopup.SetLinkedDimmedView(_gameView.SystemPopupView);
        base.SetDimmed(enable, targetPopup);
    }

    protected override void AddOnEscapeManager(Popup popup) => GameService.Instance.EscapeManager.AddBackGameView(popup);

    protected override void RemoveOnEscapeManger(Popup popup) => GameService.Instance.EscapeManager.RemoveBackGameView(popup);

    private static bool IsSystem(PopupId id) => id is PopupId.CommonMessageSystemError or PopupId.CommonMessageSystemOnTop;
}
