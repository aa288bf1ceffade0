namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildWarContributionLog
{
    public long UserId { get; set; }
    public long RequestAt { get; set; }
    public long Ttl { get; set; }
    public long GuildId { get; set; }
    public long Season { get; set; }
    public int RewardId { get; set; }
    public int Rank { get; set; }
    public int GuildWarUserCount { get; set; }
    public string? TransactionId { get; set; }
}
