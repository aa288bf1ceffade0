/*
 * Reports the outcome against one opponent with a nullable verification log; unlike
 * LeagueResultRequest, it carries no TransactionId.
 */
using QvApiModels.InGameVerifier;

namespace QvApiModels.League.TopHonor;

/// <summary>The body of POST /league/top-honor/battle/league/finish.</summary>
public sealed class TopHonorLeagueBattleFinishRequest
{
    public long OpponentUserId { get; set; }
    public bool Win { get; set; }
    public InGameVerificationLog? InGameVerificationLog { get; set; }
}
