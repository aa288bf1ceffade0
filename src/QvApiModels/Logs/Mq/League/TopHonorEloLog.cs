/*
 * Reports a rating change for a user against an opponent, with both league scores, the delta and
 * the streak counters.
 */
namespace QvApiModels.Logs.Mq.League;

/// <summary>A message of the league service for the log queue.</summary>
public sealed class TopHonorEloLog : BaseLeagueLog
{
    public override int TypeCode => LogType.TOP_HONOR_LEAGUE_ELO;

    public long OpponentUserId { get; set; }
    public long Season { get; set; }
    public long LeagueScore { get; set; }
    public long OpponentLeagueScore { get; set; }
    public long Delta { get; set; }
    public long Score { get; set; }
    public int StreakWinCount { get; set; }
    public int StreakLoseCount { get; set; }
    public string? Reason { get; set; }

    /// <summary>
    /// Only five names are passed, so the opponent, both league scores and the streaks are not
    /// requested for the text.
    /// </summary>
    public override string ToString() => TextForm.WithCommas(this, nameof(TypeCode), nameof(Season), nameof(Delta), nameof(Score), nameof(Reason));
}
