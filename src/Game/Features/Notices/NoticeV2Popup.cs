using Game.Data;
using Game.Lobby;
using Game.Ui.Popups;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Notices;

/// <summary>The notice board: what is on today, the events, and what else is new.</summary>
public sealed class NoticeV2Popup : Popup
{
    [Bind] private ToggleGroup _toggleGroup;
    [Bind] private BoardNoticeHome _boardHome;
    [Bind] private BoardNoticeEvent _boardNoticeEvent;
    [Bind] private BoardNoticeSystem _boardNoticeSystem;

    public enum TabType
    {
        Home,
        NoticeEvent,
        NoticeSystem,
    }

    /// <summary>The board opens as it was left.</summary>
    public TabType CurrentTab { get; private set; }

    public NoticeDataManager NoticeDataManager => DataManager.Notice;

    /// <summary>Hangs up what counts now.</summary>
    public void SetData()
    {
        _boardHome.SetData(this);
        _boardNoticeEvent.SetData(this);
        _boardNoticeSystem.SetData(this);
    }

    /// <summary>Begins with a certain banner, if it hangs there.</summary>
    public void GoToScreenMainBanner(int shortCutId)
    {
        if (!_boardHome.GoToScreenMainBanner(shortCutId)) return;
        CurrentTab = TabType.Home;
        UpdateView();
    }

    public void UpdateView()
    {
        _toggleGroup.SelectQuietly((int)CurrentTab);
        _boardHome.GameObject.SetActive(CurrentTab == TabType.Home);
        _boardNoticeEvent.GameObject.SetActive(CurrentTab == TabType.NoticeEvent);
        _boardNoticeSystem.GameObject.SetActive(CurrentTab == TabType.NoticeSystem);
    }

    public void GoToShortCut(string shortCut, bool bClose)
    {
        LobbyScene.GoTo(shortCut);
        if (bClose) Close();
    }

    protected override void GoBack()
    {
        bool isBack = CurrentTab switch
        {
            TabType.NoticeEvent => _boardNoticeEvent.GoBack(),
            TabType.NoticeSystem => _boardNoticeSystem.GoBack(),
            _ => false,
        };
        if (!isBack) base.GoBack();
    }

    protected override void OnStarted() => _toggleGroup.Changed += OnClick_Tab;

    private void OnClick_Tab(int tab)
    {
        CurrentTab = (TabType)tab;
        UpdateView();
    }
}
