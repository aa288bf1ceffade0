/*
 * Records how one match changed a player's league score, with the opponent's score and the win and
 * lose streaks.
 */
namespace QvApiModels.Logs.Private.League;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class TopHonorEloLog
{
    public long UserId { get; set; }
    public long RequestAt { get; set; }
    public long Ttl { get; set; }
    public long OpponentUserId { get; set; }
    public long Season { get; set; }
    public long LeagueScore { get; set; }
    public long OpponentLeagueScore { get; set; }
    /// <summary>
    /// Signed and set by the writer; nothing here derives it from the scores.
    /// </summary>
    public long Delta { get; set; }
    public long Score { get; set; }
    public int StreakWinCount { get; set; }
    public int StreakLoseCount { get; set; }
    public string? Reason { get; set; }
}
