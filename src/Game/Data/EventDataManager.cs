using Game.MetaTable;
using Game.Shell;
using QvApiModels.Event;
using QvEngine;
using QvMetaTable.Defines;
using EventData = QvMetaTable.Tables.EventData;
using ServerEventType = QvApiModels.Event.Enums.EventType;

namespace Game.Data;

/// <summary>The events that run: those of the lobby's banners and those of the event page.</summary>
public sealed partial class EventDataManager : Component
{
    private readonly Dictionary<EventPopupType, List<EventInfoData>> _eventInfos = [];

    /// <summary>Other banners are there now.</summary>
    public event Action? ActionEventBanner;

    /// <summary>By the group of a talk: how near the player saw its two come since the game began.</summary>
    public Dictionary<int, int> TalkSteps { get; } = [];

    private static DataManager Managers => GameService.Instance.DataManager;

    private static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    /// <summary>Before the first answer.</summary>
    public void OnInitialize() => LoadNewEvent();

    public void OnActionEventBanner() => ActionEventBanner?.Invoke();

    /// <summary>Asks for all events of the player.</summary>
    /// <param name="init">True after the login.</param>
    public void OnReqGetUserAllEventMissionsAsync(Action? done, bool init) => GameService.Instance.NetworkHandler.Event.GetUserAllEventMissionsAsync(events =>
    {
        if (init) BeginWith(events);
        _eventInfos.Clear();
        OnResEventInfo(events);
        RestartAccessTimeRoutine();
        done?.Invoke();
    });

    /// <summary>Asks for the events of the banners, or for those of the page. Ends also when the request fails.</summary>
    public async Task GetUserEventMissionsAsync(EventPopupType type)
    {
        List<int> ids = [.. Tables.EventRepository.GetIdsByPopupType(type) ?? []];
        await GameService.Instance.NetworkHandler.Event.GetUserEventMissionsAsync(ids, events =>
        {
            GetEventInfos(type)?.Clear();
            OnResEventInfo(events);
            if (type == EventPopupType.Banner) OnActionEventBanner();
            else RestartAccessTimeRoutine();
        });
    }

    /// <summary>Asks for one event. Ends also when the request fails.</summary>
    public async Task OnReqGetUserEventMissionsAsync(EventType eventType, int groupNum, bool isChoiceEvent) =>
        await GameService.Instance.NetworkHandler.Event.GetUserEventMissionsAsync(GetEventTypeConvert(eventType), groupNum, isChoiceEvent, events =>
        {
            if (events.EventInfo is [var first, ..]) AddEventInfo(first);
            OnActionEventBanner();
        });

    /// <summary>After the player has chosen one of several events.</summary>
    public void UpdateEventInfo(EventInfoResponse response)
    {
        foreach (var info in response.EventInfo ?? [])
            if (Tables.EventRepository.Get(info.MetaId) is { } row && HasEventPopupType(row.EventPopupType)) Put(row, new EventInfoData(info));
    }

    public void UpdateEventMission(EventType eventType, int groupNum, List<EventMission>? eventMissions)
    {
        if (eventMissions != null && GetEventInfo(eventType, groupNum) is { } info) info.SetMissions(eventMissions);
    }

    public void RemoveEvent(EventPopupType popupType, EventType eventType, int groupNum)
    {
        if (GetEventInfos(popupType) is not { } infos || GetEventInfo(eventType, groupNum) is not { } info) return;
        infos.Remove(info);
        if (popupType == EventPopupType.Banner) OnActionEventBanner();
    }

    /// <summary>An event that has given all it had leaves the town, as it would with the next answer: its key would open nothing.</summary>
    public void RemoveEndedBanners()
    {
        if (GetEventInfos(EventPopupType.Banner)?.RemoveAll(static info => IsEndEvent(info, info.MetaData!.EventType, info.MetaData.GroupNum)) > 0) OnActionEventBanner();
    }

    public List<EventInfoData>? GetEventInfos(EventPopupType type) => _eventInfos.GetValueOrDefault(type);

    public List<EventInfoData>? GetEventInfos(EventType type) => Tables.EventRepository.GetEventData(type) is { } row
        ? GetEventInfos(row.EventPopupType)?.FindAll(info => info.MetaData?.EventType == type)
        : null;

    public EventInfoData? GetEventInfo(EventType eventType, int groupNum) => GetEventData(eventType, groupNum) is { } row ? Find(row) : null;

    /// <summary>The row of an event. One that can be chosen is found under the event that offers the choice.</summary>
    public static EventData? GetEventData(EventType eventType, int groupNum)
    {
        if (Tables.EventRepository.GetEventData(eventType, groupNum) is { } row) return row;
        int choiceGroup = Tables.EventChoiceGroupRepository.GetData(eventType, groupNum)?.ChoiceGroup ?? 0;
        return Tables.EventRepository.GetEventData(EventType.ChoiceGroup, choiceGroup);
    }

    public EventMission? GetEventMissionToGroupNum(EventType eventType, int groupNum, int metaId) =>
        GetEventInfo(eventType, groupNum)?.FindMission(metaId);

    public bool HasEventPopupType(EventPopupType type) => _eventInfos.ContainsKey(type);

    public bool HasEventId(EventPopupType type, int eventId) => GetEventInfos(type)?.Exists(info => info.MetaId == eventId) == true;

    /// <summary>Whether an event of this type runs.</summary>
    public bool HasEventType(EventType eventType) =>
        GetEventInfos(Tables.EventRepository.GetPopupType(eventType))?.Find(info => info.MetaData?.EventType == eventType) is { MetaData: { } row } first
        && !IsEndEvent(first, row.EventType, row.GroupNum);

    public bool HasEventReward(EventType type, int metaId) => type switch
    {
        EventType.Trade => CheckEventTradeBadge(metaId),
        EventType.MonthlyAttendance => IsCheckedReward(),
        _ => Managers.Mission.HasEventReward(metaId),
    };

    /// <summary>The type as the server names it.</summary>
    public static ServerEventType GetEventTypeConvert(EventType type) => Enum.Parse<ServerEventType>(type.ToString());

    /// <summary>For which categories of the event page something waits.</summary>
    public (bool Special, bool Season, bool Normal, bool Achievement) HasReceiveRewardList()
    {
        var waiting = (GetEventInfos(EventPopupType.List) ?? []).Where(info => info.MetaData is { } row && IsWaiting(info, row))
            .Select(static info => info.MetaData!.EventCategory).ToHashSet();
        return (
            waiting.Contains(EventCategory.Special), waiting.Contains(EventCategory.Season),
            waiting.Contains(EventCategory.Normal), waiting.Contains(EventCategory.Achievement));
    }

    /// <summary>After a purchase for money, which may open an event, or the second rewards of a pass: the marks, and the events at the door.</summary>
    public void UpdatePaymentEventBadge()
    {
        Managers.Mission.OnReqMissionLobbyAlarm(RefreshBadge);
        GameService.Instance.NetworkHandler.InBackground(() => _ = GetUserEventMissionsAsync(EventPopupType.Banner));
    }

    protected override void OnDestroyed() => StopRoutine(_coAccessTimeEvent);

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.Event);

    private bool IsWaiting(EventInfoData info, EventData row) =>
        HasNewEvent(info.MetaId) || (row.EventType == EventType.MonthlyAttendance
            ? IsCheckedReward()
            : Managers.Mission.HasEventReward(row.Id) || (row.EventType == EventType.Trade && CheckEventTradeBadge(info.MetaId)));

    internal void OnResEventInfo(EventInfoResponse response)
    {
        foreach (var info in (response.EventInfo ?? []).OrderBy(static info => info.OrderNum)) AddEventInfo(info);
        if (Tables.EventRepository.GetEventData(EventType.MonthlyAttendance) is { } attendance)
        {
            // It always runs, whatever the server named, and comes last.
            AddNewEventData(attendance.Id);
            GetEventInfos(attendance.EventPopupType)?.RemoveAll(known => known.MetaId == attendance.Id);
            Put(attendance, new EventInfoData(attendance));
        }

        // A new event has worked the marks out when half of the list was there.
        RefreshBadge();
    }

    private void AddEventInfo(EventInfo info)
    {
        if (Tables.EventRepository.Get(info.MetaId) is not { } row) return;
        if (IsEndEvent(info, row.EventType, row.GroupNum))
        {
            GetEventInfos(row.EventPopupType)?.RemoveAll(known => known.MetaId == info.MetaId);
            return;
        }

        Put(row, new EventInfoData(info));
        if (row.EventPopupType == EventPopupType.List) AddNewEventData(info.MetaId);
        if (row.EventType == EventType.Trade) AddEventTradeBadge(row.Id);
    }

    private EventInfoData? Find(EventData row) => GetEventInfos(row.EventPopupType)?.Find(info => info.MetaId == row.Id);

    /// <summary>Puts an event in the place of what was known of it, or at the end of its list.</summary>
    private void Put(EventData row, EventInfoData info)
    {
        if (!_eventInfos.TryGetValue(row.EventPopupType, out var infos)) _eventInfos[row.EventPopupType] = infos = [];
        int place = infos.FindIndex(known => known.MetaId == info.MetaId);
        if (place < 0) infos.Add(info);
        else infos[place] = info;
    }
}
