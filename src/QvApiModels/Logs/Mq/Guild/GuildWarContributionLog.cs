/*
 * Holds one user's guild war reward entry; the request joins its entries with commas, so the
 * ToString override here supplies each entry's part of that text.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>Travels in <see cref="GuildWarContributionLogRequest"/>.</summary>
public sealed class GuildWarContributionLog
{
    public long UserId { get; set; }
    public long GuildId { get; set; }
    public long Season { get; set; }
    public int RewardId { get; set; }
    public int Rank { get; set; }
    public int GuildWarUserCount { get; set; }
    public string? TransactionId { get; set; }
    public bool Win { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
