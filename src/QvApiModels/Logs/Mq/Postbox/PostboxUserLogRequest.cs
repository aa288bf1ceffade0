namespace QvApiModels.Logs.Mq.Postbox;

/// <summary>A message of the inbox service for the log queue.</summary>
public sealed class PostboxUserLogRequest
{
    public long UserId { get; set; }
    public int Region { get; set; }
    public List<PostboxUserLog>? Logs { get; set; }
    public string? TraceId { get; set; }
    public DateTimeOffset RequestedAt { get; set; }
}
