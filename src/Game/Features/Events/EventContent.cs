using Game.Data;
using Game.Ui.Popups;
using QvEngine.Input;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Features.Events;

/// <summary>
/// The page of events: each that runs has a view of its own. A new kind of event needs no line here, only two files:
/// <list type="bullet">
/// <item>a class derived from <see cref="EventViewBase"/> (or from <see cref="EventGoalsViewBase"/> when it is a list of goals);</item>
/// <item>a layout with it as root, called like the kind: "UI/OutGame/Event/part_mission" for <see cref="EventType.PartMission"/>.</item>
/// </list>
/// As soon as the layout is there, events of this kind are on the page. What an event tells is in <see cref="EventViewBase.Info"/>; its
/// missions are as new as the last answer of the server, and after each change <see cref="EventViewBase.UpdateView"/> draws them.
/// </summary>
public sealed partial class EventContent : EventContentBase
{
    private EventPopup? _view;
    private bool _isRenewing;

    /// <summary>In the order of their pages, which is the server's.</summary>
    public List<EventInfoData> EventInfos { get; private set; } = [];

    private bool IsOpen => !IsGone && _view != null && _view.IsOpened;

    /// <summary>Asks for the events and shows them.</summary>
    /// <param name="eventId">The one to begin with. 0, or one that is over, for the first.</param>
    public async Task OnReqGetEventInfo(int eventId = 0)
    {
        var page = ReadAheadAsync(eventId);
        await ReadAsync();
        using (TouchBlock.Begin("the page of events", sparesTouches: true)) await page;
        if (!IsGone) Open(eventId);
    }

    /// <summary>Shows the events as they are known.</summary>
    /// <inheritdoc cref="OnReqGetEventInfo"/>
    public void Open(int eventId)
    {
        SetEventData();
        PopupManager.OpenPopup(PopupId.Event, popup =>
        {
            _view = (EventPopup)popup;
            _view.OnInitialize(this);
            _view.Build(eventId);
        }, false);
    }

    public override void ClosePopup()
    {
        if (IsOpen) _view!.Close();
    }

    /// <summary>The player has left.</summary>
    public override void OnEndContent()
    {
        if (NetworkHandler.Client != null) RefreshBadges();
    }

    /// <summary>An event is over while the player is here. Its page goes, unless the event has begun anew.</summary>
    public async Task UpdateEndEventData()
    {
        if (_isRenewing) return;
        _isRenewing = true;
        try
        {
            // The server's clock may be a moment behind.
            await Wait.RealSeconds(1);
            if (IsOpen) await ReadAsync();
            if (!IsOpen) return;
            SetEventData();
            _view!.Renew();
        }
        finally
        {
            _isRenewing = false;
        }
    }

    protected override void UpdateEventView(EventInfoData info)
    {
        if (IsOpen) _view!.UpdateView(info);
    }

    protected override void OnBadges()
    {
        if (IsOpen) _view!.UpdateListTab();
    }

    /// <summary>Reads what is seen first while the server is asked, by the events that were known before.</summary>
    private Task ReadAheadAsync(int eventId)
    {
        SetEventData();
        var popup = PopupManager.Prepare(PopupId.Event);
        if ((EventInfos.Find(info => info.MetaId == eventId) ?? EventInfos.FirstOrDefault()) is not { } first) return popup;
        var pictures = EventInfos.Select(static info => info.MetaData!.TabBannerImage).Append(first.Picture);
        return Task.WhenAll(popup, EventListView.ReadAheadAsync(first), DataManager.Event.ReadPictures(pictures));
    }

    private static async Task ReadAsync()
    {
        var attendance = NetworkHandler.Event.AttendanceInfoAsync(DataManager.Event.SetAttendanceInfoResponse);
        await DataManager.Event.GetUserEventMissionsAsync(EventPopupType.List);
        await OnReqMiniGameDataAsync();
        await attendance;
    }

    /// <summary>What is over, and what this version cannot show, stays away.</summary>
    private void SetEventData() => EventInfos = [.. (DataManager.Event.GetEventInfos(EventPopupType.List) ?? [])
        .Where(static info => !info.IsOver && EventListView.CanShow(info))];
}
