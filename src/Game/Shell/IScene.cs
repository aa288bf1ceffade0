using Game.Shell.Debugging;
using Game.Ui.Loading;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Toasts;

namespace Game.Shell;

/// <summary>
/// A scene of the game. Order of its life: <see cref="OnInitialize"/>, <see cref="OnStartSceneAsync"/> (<see cref="OnStartScene"/> for the one
/// that the program began with), <see cref="OnCompleteScene"/> when the player sees it, <see cref="OnEndScene"/>,
/// which a restart may call twice.
/// </summary>
public interface IScene
{
    SceneId GetId();

    void OnInitialize();

    void OnStartScene(int[] param);

    void OnEndScene();

    void OnCompleteScene();

    ISceneView? GetSceneView();

    PageView? GetPageView();

    PopupView? GetPopupView();

    ToastView? GetToastView();

    LoadingNotifyView? GetLoadingNotifyView();

    DebugView? GetDebugView();

    Task OnStartSceneAsync(int[] param);
}
