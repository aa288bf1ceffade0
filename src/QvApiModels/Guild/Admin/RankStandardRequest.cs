namespace QvApiModels.Guild.Admin;

/// <summary>Sent to the guild service by an administration tool.</summary>
public sealed class RankStandardRequest
{
    public long GuildWar { get; set; }
    public long GuildRaid { get; set; }
}
