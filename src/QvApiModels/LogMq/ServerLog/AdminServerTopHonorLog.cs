/*
 * Serves league and tournament with one row type, so it has the scores of the league messages as
 * well as the level, slot and point of the tournament ones.
 */
using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerTopHonorLog : AdminLogBase
{
    public long SeasonId { get; set; }
    public long OpponentId { get; set; }
    /// <summary>
    /// Text here, while the init messages carry lists, so the ids must be joined before they fit in
    /// a row.
    /// </summary>
    public string? HeroIds { get; set; }
    public string? HeroMetaIds { get; set; }
    public long OpponentRank { get; set; }
    public long OpponentScore { get; set; }
    public int LeagueScore { get; set; }
    public int OpponentLeagueScore { get; set; }
    public int DeltaScore { get; set; }
    public int OpponentDeltaScore { get; set; }
    public string? TournamentLevel { get; set; }
    public long DefeceUserId { get; set; }
    public long DefeceSlot { get; set; }
    public int Point { get; set; }
}
