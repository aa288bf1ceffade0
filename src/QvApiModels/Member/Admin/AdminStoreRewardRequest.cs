namespace QvApiModels.Member.Admin;

/// <summary>Sent to the member service by an administration tool.</summary>
public sealed class AdminStoreRewardRequest
{
    public string? StoreType { get; set; }
    public bool IsBlock { get; set; }
    public DateTime BlockStartTime { get; set; }
    public int MailId { get; set; }
    public List<AdminStoreTypeReward>? Rewards { get; set; }
}
