namespace QvApiModels.Auth;

/// <summary>Whether, why and for how long a player is locked out. Without an end it is for good.</summary>
public sealed class Ban
{
    public bool IsBanned { get; set; }
    public BanReasonType? ReasonType { get; set; }
    public long? StartDt { get; set; }
    public long? EndDt { get; set; }
}
