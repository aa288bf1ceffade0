namespace QvApiModels.Event;

/// <summary>The answer to GET /event/entire, POST /event/, GET /event/{0}/{1} and POST /event/check-point.</summary>
public sealed class EventInfoResponse
{
    public List<EventInfo>? EventInfo { get; set; }
    public long ServerTime { get; set; }
}
