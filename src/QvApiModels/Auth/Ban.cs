namespace QvApiModels.Auth;

public sealed class Ban
{
    public bool IsBanned { get; set; }
    public BanReasonType? ReasonType { get; set; }
    public long? StartDt { get; set; }
    public long? EndDt { get; set; }
}
