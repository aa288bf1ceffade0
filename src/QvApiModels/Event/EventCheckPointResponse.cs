using QvApiModels.Event.Enums;

namespace QvApiModels.Event;

/// <summary>The answer to GET /event/check-point/{0}/{1}.</summary>
public sealed class EventCheckPointResponse
{
    public EventType EventType { get; set; }
    public int GroupNum { get; set; }
}
