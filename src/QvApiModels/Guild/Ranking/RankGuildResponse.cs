/*
 * Joins one guild with its member list and keeps three point figures apart, with no sum of them.
 */
namespace QvApiModels.Guild.Ranking;

/// <summary>The answer to GET /guild/rank/guild/{0}.</summary>
public sealed class RankGuildResponse
{
    public Guild? Guild { get; set; }
    public List<ListGuildUserMember>? Members { get; set; }
    public long GuildBattlePowerPoint { get; set; }
    public long GuildWarPoint { get; set; }
    public long GuildRaidPoint { get; set; }
}
