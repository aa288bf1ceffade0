namespace QvApiModels.Logs.Abuse;

/// <summary>What the support desk sees of a server's watch for cheating.</summary>
public sealed class AdminAbuseLog
{
    public long UserId { get; set; }
    public bool IsBan { get; set; }
    public long LogFiredAt { get; set; }
    public string? LogTraceId { get; set; }
    public string? ContentType { get; set; }
    public string? AbuseType { get; set; }
    public string? AbuseReason { get; set; }
    public string? AbuseContent { get; set; }
    public long CreatedAt { get; set; }
}
