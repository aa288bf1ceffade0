namespace QvApiModels.Logs.Mq;

/// <summary>A message of the expedition service for the log queue.</summary>
public sealed class ExpeditionUserLogRequest
{
    public long UserId { get; set; }
    public int Region { get; set; }
    public List<ExpeditionUserLog>? Logs { get; set; }
    public string? TraceId { get; set; }
    public DateTimeOffset RequestedAt { get; set; }
}
