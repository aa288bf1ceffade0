/*
 * Reports a finished league battle: the opponent, the outcome and a nullable verification log,
 * under a transaction id.
 */
using QvApiModels.InGameVerifier;

namespace QvApiModels.League;

/// <summary>The body of POST /league/battle/result.</summary>
public sealed class LeagueResultRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long OpponentId { get; set; }
    public bool HasWin { get; set; }
    public InGameVerificationLog? InGameVerificationLog { get; set; }
}
