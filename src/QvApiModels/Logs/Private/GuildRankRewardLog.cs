namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildRankRewardLog
{
    public int PKey { get; set; }
    public string? LogTxId { get; set; }
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public long GuildRank { get; set; }
    public long RewardDataId { get; set; }
    public DateTimeOffset EpochTime { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
