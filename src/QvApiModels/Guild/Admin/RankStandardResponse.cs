namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class RankStandardResponse
{
    public long GuildWar { get; set; }
    public long GuildRaid { get; set; }
}
