/*
 * Describes one guild's side of a war match: its own scores, its opponent's id and its past
 * results.
 */
namespace QvApiModels.Guild.Admin;

/// <summary>Travels in <see cref="GuildWarMatchResponse"/>.</summary>
public sealed class GuildWarMatch
{
    public long GuildId { get; set; }
    public long GuildPower { get; set; }
    public long HeroPower { get; set; }
    public long GuildWarScore { get; set; }
    public string? Status { get; set; }
    public long Season { get; set; }
    public long OpponentGuildId { get; set; }
    /// <summary>
    /// Bare long values, whereas WinHistories pairs each season with a win flag.
    /// </summary>
    public List<long>? MatchHistory { get; set; }
    public bool Win { get; set; }
    public int WinStreakCount { get; set; }
    public int LoseStreakCount { get; set; }
    public List<AdminGuildWarWinHistory>? WinHistories { get; set; }
}
