using Game.Data;
using Game.MetaTable;
using Game.Services.Films;
using Game.Services.Sounds;
using Game.Shell.Debugging;
using Game.Shell.Notices;
using Game.Stories;
using Game.Ui.Loading;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Toasts;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Shell;

/// <summary>The layers of a scene, filled by its layout.</summary>
public abstract class SceneViewBase : Component, ISceneView
{
    private const string StoryViewPath = "UI/Story/StoryView";

    [Bind] private GameObject? _uiCanvas;
    [Bind] private PageView? _pageView;
    [Bind] private PopupView? _popupView;
    [Bind] private ToastView? _toastView;
    [Bind] private TooltipView? _tooltipView;
    [Bind] private LoadingNotifyView? _loadingNotifyView;
    [Bind] private PageTransitionView? _pageTransitionView;
    [Bind] private DebugView? _debugView;
    [Bind] private VideoView? _videoView;
    [Bind] private MaintenanceView? _maintenanceView;
    [Bind] private GameObject? _tutorialView;
    [Bind] private GameObject? _storyPlace;

    private StoryView? _storyView;

    protected static DataManager DataManager => GameService.Instance.DataManager;

    protected static MetaTableManager MetaTableManager => GameService.Instance.MetaTableManager;

    protected static SoundManager SoundManager => GameService.Instance.SoundManager;

    public virtual void OnInitialize(IScene scene) { }

    public GameObject GetCanvas() => _uiCanvas != null ? _uiCanvas : GameObject;

    public PageView? GetPageView() => _pageView;

    public PopupView? GetPopupView() => _popupView;

    public ToastView? GetToastView() => _toastView;

    public TooltipView? GetTooltipView() => _tooltipView;

    public LoadingNotifyView? GetLoadingNotifyView() => _loadingNotifyView;

    public PageTransitionView? GetPageTransitionView() => _pageTransitionView;

    public DebugView? GetDebugView() => _debugView;

    public VideoView? GetVideoView() => _videoView;

    public MaintenanceView? GetMaintenanceView() => _maintenanceView;

    public GameObject? GetTutorialView() => _tutorialView;

    public StoryView? GetStoryView()
    {
        if (_storyView == null && _storyPlace != null) _storyView = LayoutLibrary.Load(StoryViewPath).Create<StoryView>(_storyPlace);
        return _storyView;
    }

    protected override void OnCreated()
    {
        if (_popupView != null) _popupView.GameObject.SetActive(true);
        if (_pageView != null) _pageView.GameObject.SetActive(true);
        if (_toastView != null) _toastView.GameObject.SetActive(true);
        if (_loadingNotifyView != null) _loadingNotifyView.GameObject.SetActive(true);
        if (_pageTransitionView == null) return;
        _pageTransitionView.GameObject.SetActive(true);
        _pageTransitionView.Hide();
    }
}
