/*
 * Records how an opponent search went: the user's rank among the total, four candidate groups with
 * their bounds, and the opponents. Nothing is computed here, so the sender fills in the bounds and
 * lists together.
 */
namespace QvApiModels.Logs.Mq.League;

/// <summary>A message of the league service for the log queue.</summary>
public sealed class TopHonorSearchOpponentLog : BaseLeagueLog
{
    public override int TypeCode => LogType.TOP_HONOR_LEAGUE_SEARCH_OPPONENT;

    public long Season { get; set; }
    public long UserRank { get; set; }
    public long TotalCount { get; set; }
    /// <summary>
    /// A set holds each user id once and promises no order.
    /// </summary>
    public HashSet<long>? MatchedUserIds { get; set; }
    public long UpperStart { get; set; }
    public long UpperEnd { get; set; }
    public List<UserIdScore>? UpperCandidates { get; set; }
    public long LowerStart { get; set; }
    public long LowerEnd { get; set; }
    public List<UserIdScore>? LowerCandidates { get; set; }
    public long SimilarStart { get; set; }
    public long SimilarEnd { get; set; }
    public List<UserIdScore>? SimilarCandidates { get; set; }
    /// <summary>
    /// This group has bounds and candidates like the others, but no Up and Down pair below.
    /// </summary>
    public long AdjustmentStart { get; set; }
    public long AdjustmentEnd { get; set; }
    public List<UserIdScore>? AdjustmentCandidates { get; set; }
    /// <summary>
    /// Kept apart from the candidate lists, and not derived from them here.
    /// </summary>
    public List<UserIdScore>? Opponents { get; set; }
    public string? Reason { get; set; }
    public int UpperUp { get; set; }
    public int UpperDown { get; set; }
    public int SimilarUp { get; set; }
    public int SimilarDown { get; set; }
    public int LowerUp { get; set; }
    public int LowerDown { get; set; }
}
