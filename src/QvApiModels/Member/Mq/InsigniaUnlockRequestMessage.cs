namespace QvApiModels.Member.Mq;

/// <summary>A queued message for the member service.</summary>
public sealed class InsigniaUnlockRequestMessage
{
    public long UserId { get; set; }
    public int region { get; set; }
    public List<InsigniaUnlockRequest>? Requests { get; set; }
    public DateTimeOffset? PublishedAt { get; set; }
}
