namespace QvApiModels.Guild.War;

/// <summary>Asks, between services, for some guilds' points of a season.</summary>
public sealed class GuildWarSeasonScoreRequest
{
    public long Season { get; set; }
    public List<long>? GuildIdList { get; set; }
}
