/*
 * Gives the bounds of the season and of its rest as long values, with two flags beside them.
 * LeagueStartedAt alone among the times may be null, so test it before use.
 */
namespace QvApiModels.League;

/// <summary>A season: a run of leagues, then a rest.</summary>
public sealed class Season
{
    public long SeasonStartedAt { get; set; }
    public long SeasonEndedAt { get; set; }
    public long RestStartedAt { get; set; }
    public long RestEndedAt { get; set; }
    public long? LeagueStartedAt { get; set; }
    public long NextLeagueStartedAt { get; set; }

    [Obsolete("Nobody reads it.")]
    public int LeagueDateInSeason { get; set; }

    public bool IsSeasonRestPeriod { get; set; }
    public bool IsLastLeagueInSeason { get; set; }
}
