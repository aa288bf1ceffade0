namespace QvApiModels.Event;

/// <summary>An event's missions alone. No endpoint answers with it.</summary>
public sealed class EventMissionResponse
{
    public List<EventMission>? EventMission { get; set; }
    public long ServerTime { get; set; }
}
