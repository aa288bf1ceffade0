/*
 * Holds three LeagueType values side by side, for the current, the next and the last season. The
 * enum has no unset member, so a value left unassigned reads as BRONZE, which is 0.
 */
namespace QvApiModels.League;

/// <summary>The player's standing in the league.</summary>
public sealed class LeagueUser
{
    public long UserId { get; set; }
    public LeagueType LeagueType { get; set; }
    public int WinCount { get; set; }
    public int LoseCount { get; set; }
    public bool HasPromotioned { get; set; }
    public bool IsChampion { get; set; }
    public int ChallengeCount { get; set; }
    public int RemainChallengeCount { get; set; }
    public int LeaguePlaceInPercentage { get; set; }
    public int ChampionCount { get; set; }
    public List<SeasonRecord>? SeasonRecord { get; set; }
    public LeagueType NextSeasonLeagueType { get; set; }
    public LeagueType LastSeasonLeagueType { get; set; }
}
