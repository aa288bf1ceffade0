namespace QvApiModels.Member.Admin;

/// <summary>The member service's answer to an administration tool.</summary>
public sealed class AdminStoreRewardResponse
{
    public string? StoreType { get; set; }
    public bool IsBlock { get; set; }
    public DateTime BlockStartTime { get; set; }
    public int MailId { get; set; }
    public List<AdminStoreTypeReward>? Rewards { get; set; }
}
