namespace QvApiModels.Guild.Admin;

/// <summary>The guild service's answer to an administration tool.</summary>
public sealed class GuildWarMatchResponse
{
    public List<GuildWarMatch>? GuildWarMatches { get; set; }
}
