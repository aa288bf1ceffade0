/*
 * Adds to the shared head of a row the player's league points and record of wins and losses, next
 * to the figures of the opponent.
 */
using QvApiModels.LogMq.Common;

namespace QvApiModels.LogMq.ServerLog;

/// <summary>A row in which the support desk reads what the server saw.</summary>
public sealed class AdminServerLeagueLog : AdminLogBase
{
    public long SeasonId { get; set; }
    public string? LeagueType { get; set; }
    public int DeckPower { get; set; }
    public long Point { get; set; }
    public long OpponentId { get; set; }
    public bool OpponentIsBot { get; set; }
    /// <summary>
    /// Nullable, unlike DeckPower, so that a row can leave the opponent's power out instead of
    /// showing 0.
    /// </summary>
    public int? OpponentDeckPower { get; set; }
    public int? OpponentDeckPowerStage { get; set; }
    public long OpponentPoint { get; set; }
    public int ChallengeCount { get; set; }
    public int WinCount { get; set; }
    public int LoseCount { get; set; }
    public bool Promoted { get; set; }
    public bool IsChampion { get; set; }
}
