namespace QvApiModels.Event;

public sealed class EventMissionResponse
{
    public List<EventMission>? EventMission { get; set; }
    public long ServerTime { get; set; }
}
