/*
 * Puts one guild's own row beside a list of the same row type; either can be null without the
 * other.
 */
namespace QvApiModels.Guild.Ranking;

/// <summary>The answer to POST /guild/rank/.</summary>
public sealed class RankResponse
{
    public bool Settled { get; set; }
    public bool Rewarded { get; set; }
    public GuildRank? PlayerGuild { get; set; }
    public long GuildBattlePowerPoint { get; set; }
    public long GuildWarPoint { get; set; }
    public long GuildRaidPoint { get; set; }
    public List<GuildRank>? GuildRanks { get; set; }
}
