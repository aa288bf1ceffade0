/*
 * Gives a guild's scores and rank at one time, with a text form made for comma-separated output.
 */
namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class RankInfoResponse
{
    public long EpochTime { get; set; }
    public long GuildId { get; set; }
    public string? GuildName { get; set; }
    public long GuildUserScore { get; set; }
    public long GuildWarScore { get; set; }
    public long GuildRaidScore { get; set; }
    public long GuildRank { get; set; }
    public long GuildRankCount { get; set; }
    public long RankRewardDataId { get; set; }

    /// <summary>
    /// Joins two comma-separated groups with one more comma, so the seven values read as a single
    /// row; GuildId and RankRewardDataId are left out.
    /// </summary>
    public override string ToString() =>
        TextForm.WithCommas(this, nameof(EpochTime), nameof(GuildName), nameof(GuildUserScore), nameof(GuildWarScore), nameof(GuildRaidScore))
        + "," + TextForm.WithCommas(this, nameof(GuildRank), nameof(GuildRankCount));
}
