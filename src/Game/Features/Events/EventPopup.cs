using Game.Data;
using Game.Services;
using Game.Services.Assets;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Events;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Process = Game.Platform.PlatformService.TS_EventProcessType;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;

namespace Game.Features.Events;

/// <summary>The kinds of events, those of one kind, and a page for each through which the player can leaf.</summary>
public sealed class EventPopup : Popup<EventContent>
{
    private const float TabSpeed = 1000;

    [Bind] private GameObject _goEmptyEvent;
    [Bind] private ToggleGroup _groupMainTab;
    [Bind] private GameObject[] _btnMainTabs = [];
    [Bind] private ListView _loopScrollListTab;
    [Bind] private Pager _pages;

    /// <summary>Until the day's presents, games and cups of tea come anew, whatever else runs.</summary>
    [Bind] private Countdown _midnight;

    private readonly List<EventListView> _eventListViews = [];
    private List<EventListView> _tabs = [];
    private EventListView? _currentView;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        Clear(static _ => false);
        SendVeskEvent(Process.begin);
    }

    /// <summary>Makes the pages, and goes to that of an event, or to the first.</summary>
    public void Build(int eventId)
    {
        var layout = ResourceManager.LoadResource<Layout>(EventListView.Frame, ResourceManager.Bundle.ui_outgame)!;
        var infos = _content.EventInfos;
        Clear(view => infos.Exists(info => info.MetaId == view.Info.MetaId));
        var views = infos.ConvertAll(info => PageOf(info) is { } known && known != null ? known : Make(layout));
        _eventListViews.Clear();
        _eventListViews.AddRange(views);
        for (int i = 0; i < views.Count; i++)
        {
            views[i].GameObject.MoveToFront();
            views[i].SetView(infos[i]);
        }

        _midnight.Begin(Countdown.After(Util.GetRestOfTheDay()), () => _ = _content.UpdateEndEventData());
        _goEmptyEvent.SetActive(infos.Count == 0);
        for (int i = 0; i < _btnMainTabs.Length; i++) _btnMainTabs[i].SetActive(infos.Exists(info => info.MetaData!.EventCategory == EventCategory.Special + i));
        int index = Math.Max(0, infos.FindIndex(info => info.MetaId == eventId));
        _pages.Arrange(index);
        Show(index);
    }

    /// <summary>Events have ended or begun. The player stays where they are, if that still runs.</summary>
    public void Renew()
    {
        int shown = _currentView != null ? _currentView.Info.MetaId : 0;
        if (!_content.EventInfos.Exists(info => info.MetaId == shown)) GameService.Instance.ToastManager.ShowSystemMsgStringId("Event_Close_Msg");
        Build(shown);
    }

    public void UpdateView(EventInfoData info)
    {
        if (PageOf(info) is { } page && page != null) page.UpdateView();
    }

    /// <summary>What was chosen takes the place of the choice.</summary>
    public void TransitionChoiceEventListView(EventInfoData info)
    {
        if (PageOf(info) is not { } page || page == null) return;
        page.SetView(info);
        if (page == _currentView) page.Open();
        page.NotifyFirstJoinChoiceEvent();
    }

    /// <summary>Draws the marks of the tabs anew.</summary>
    public void UpdateListTab() => _loopScrollListTab.Refresh();

    public override void Close()
    {
        SendVeskEvent(Process.end);
        if (_currentView != null) _currentView.Close();
        _currentView = null;
        base.Close();
        if (_content != null) _content.OnEndContent();
    }

    protected override void GoBack()
    {
        if (_currentView == null || !_currentView.GoBack()) base.GoBack();
    }

    protected override void OnStarted()
    {
        _pages.PageChanged += Show;
        _groupMainTab.Changed += OnClick_MainTab;
    }

    private static void SendVeskEvent(Process process) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_event, TS2.ts2_event, process);

    private EventListView? PageOf(EventInfoData info) => _eventListViews.Find(view => view.Info.MetaId == info.MetaId);

    private EventListView Make(Layout layout)
    {
        var view = layout.Create<EventListView>(_pages.Content.GameObject);
        view.OnInitialize(_content);
        return view;
    }

    private void Clear(Predicate<EventListView> isKept)
    {
        foreach (var view in _eventListViews.FindAll(view => !isKept(view)))
        {
            if (view == _currentView) _currentView = null;
            _eventListViews.Remove(view);
            view.GameObject.DestroyNow();
        }
    }

    private void Show(int index)
    {
        if (index >= _eventListViews.Count) return;
        var view = _eventListViews[index];
        if (view != _currentView)
        {
            if (_currentView != null) _currentView.Close();
            _currentView = view;
            view.Open();
        }

        ShowTabs(view);
        CallLater(0, MakeNeighbours);
    }

    /// <summary>They are there before the player leafs to them.</summary>
    private void MakeNeighbours()
    {
        if (_currentView == null) return;
        int index = _eventListViews.IndexOf(_currentView);
        if (index > 0) _eventListViews[index - 1].UpdateView();
        if (index < _eventListViews.Count - 1) _eventListViews[index + 1].UpdateView();

        // The tabs lead farther, to pages that are made at the tap: these find at least their pictures.
        DataManager.Event.FetchPictures(_eventListViews.DistinctBy(static view => view.Info.MetaData!.EventCategory).Concat(_tabs).Select(static view => view.Info.Picture));
    }

    private void ShowTabs(EventListView shown)
    {
        var category = shown.Info.MetaData!.EventCategory;
        _groupMainTab.SelectQuietly(category - EventCategory.Special);
        var tabs = _eventListViews.FindAll(view => view.Info.MetaData!.EventCategory == category);
        bool isSame = tabs.SequenceEqual(_tabs);
        _tabs = tabs;
        if (isSame)
        {
            _loopScrollListTab.Refresh();
        }
        else
        {
            _loopScrollListTab.Init<EventTabListItem>(tabs.Count, UpdateScrollListTabItem);
            _loopScrollListTab.Refill();
        }

        _loopScrollListTab.CenterOn(tabs.IndexOf(shown), isSame ? TabSpeed : 0);
    }

    private void UpdateScrollListTabItem(EventTabListItem row, int index)
    {
        var view = _tabs[index];
        var event_ = view.Info.MetaData!;
        row.ClickEvent = _ => GoTo(view);
        row.UpdateView(new EventTabListItem.EventTabListItemData
        {
            Index = index,
            MetaId = event_.Id,
            EventType = event_.EventType,
            IsSelect = view == _currentView,
            IsNew = DataManager.Event.HasNewEvent(event_.Id),
            IsBadge = DataManager.Event.HasEventReward(event_.EventType, event_.Id),
            TabBannerImage = event_.TabBannerImage ?? "",
        });
    }

    private void GoTo(EventListView view)
    {
        if (view != _currentView) _pages.GoTo(_eventListViews.IndexOf(view));
    }

    private void OnClick_MainTab(int index)
    {
        var first = _eventListViews.Find(view => view.Info.MetaData!.EventCategory == EventCategory.Special + index);
        if (first != null && _currentView != null && first.Info.MetaData!.EventCategory != _currentView.Info.MetaData!.EventCategory) GoTo(first);
    }

    [Bind] private void OnClick_Close() => Close();
}
