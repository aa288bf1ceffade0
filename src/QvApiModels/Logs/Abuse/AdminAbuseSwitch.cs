namespace QvApiModels.Logs.Abuse;

/// <summary>What the support desk sees of a server's watch for cheating.</summary>
public sealed class AdminAbuseSwitch
{
    public List<AbuseReason>? AlertAbuseReasons { get; set; }
    public List<AbuseReason>? BanAbuseReasons { get; set; }
}
