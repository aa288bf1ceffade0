/*
 * Records one search for opponents so that its outcome can be retraced: four ranges, upper, lower,
 * similar and adjustment, each with its bounds and the candidates found, then the opponents.
 */
namespace QvApiModels.Logs.Private.League;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class TopHonorSearchOpponentLog
{
    public long UserId { get; set; }
    public long RequestAt { get; set; }
    public long Ttl { get; set; }
    public long Season { get; set; }
    public long UserRank { get; set; }
    public long TotalCount { get; set; }
    /// <summary>
    /// A set, so an id added twice is held once; the candidate lists keep duplicates.
    /// </summary>
    public HashSet<long>? MatchedUserIds { get; set; }
    public long UpperStart { get; set; }
    public long UpperEnd { get; set; }
    /// <summary>
    /// Null until set, so null and an empty list can be told apart.
    /// </summary>
    public List<UserIdScore>? UpperCandidates { get; set; }
    public long LowerStart { get; set; }
    public long LowerEnd { get; set; }
    public List<UserIdScore>? LowerCandidates { get; set; }
    public long SimilarStart { get; set; }
    public long SimilarEnd { get; set; }
    public List<UserIdScore>? SimilarCandidates { get; set; }
    public long AdjustmentStart { get; set; }
    public long AdjustmentEnd { get; set; }
    public List<UserIdScore>? AdjustmentCandidates { get; set; }
    public List<UserIdScore>? Opponents { get; set; }
    public string? Reason { get; set; }
}
