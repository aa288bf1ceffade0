using Game.Services.Films;
using Game.Shell.Debugging;
using Game.Shell.Notices;
using Game.Stories;
using Game.Ui.Loading;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Toasts;
using Game.Ui.Tooltips;
using QvEngine;

namespace Game.Shell;

/// <summary>The layers of a scene, in which the managers put what they show. A scene has only those that it needs.</summary>
public interface ISceneView
{
    void OnInitialize(IScene scene);

    /// <summary>The object below which the scene's interface stands.</summary>
    GameObject GetCanvas();

    PopupView? GetPopupView();

    PageView? GetPageView();

    ToastView? GetToastView();

    TooltipView? GetTooltipView();

    LoadingNotifyView? GetLoadingNotifyView();

    PageTransitionView? GetPageTransitionView();

    DebugView? GetDebugView();

    VideoView? GetVideoView();

    MaintenanceView? GetMaintenanceView();

    /// <summary>The layer in which lessons are given.</summary>
    GameObject? GetTutorialView();

    /// <summary>The layer for stories. It is made when it is first asked for.</summary>
    StoryView? GetStoryView();
}
