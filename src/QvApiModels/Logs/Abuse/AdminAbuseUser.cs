namespace QvApiModels.Logs.Abuse;

/// <summary>What the support desk sees of a server's watch for cheating.</summary>
public sealed class AdminAbuseUser
{
    public long UserId { get; set; }
    public bool IsBan { get; set; }
    public bool IsRemove { get; set; }
    public string? AbuseType { get; set; }
    public long UpdatedAt { get; set; }
    public long CreatedAt { get; set; }
}
