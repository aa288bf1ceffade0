/*
 * Carries one event's schedule, kind and progress for a player, as an entry in the list of
 * EventInfoResponse.
 */
using QvApiModels.Event.Enums;

namespace QvApiModels.Event;

/// <summary>An event as it stands for one player.</summary>
public class EventInfo
{
    public int MetaId { get; set; }
    public EventCategory EventCategory { get; set; }
    public EventType EventType { get; set; }
    public EventContentsType EventContentsType { get; set; }
    public int OrderNum { get; set; }
    public int? GroupNum { get; set; }
    /// <summary>
    /// Null when no start is given, which must not be read as time 0.
    /// </summary>
    public long? StartAt { get; set; }
    public long? EndAt { get; set; }

    /// <summary>When it ends for this player.</summary>
    public long? UserEndDate { get; set; }

    public int? UserEndDays { get; set; }
    public long? MissionEndAt { get; set; }
    public int? ChoiceGroupNum { get; set; }
    /// <summary>
    /// Missions and the pass are both optional, so check each for null before use.
    /// </summary>
    public List<EventMission>? UserEventMission { get; set; }
    public EventSeasonPass? EventSeasonPasses { get; set; }
}
