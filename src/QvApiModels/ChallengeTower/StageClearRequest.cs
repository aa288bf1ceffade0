using QvApiModels.InGameVerifier;

namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/stage/clear.</summary>
public sealed class StageClearRequest : ITransactional
{
    public Deck? Deck { get; set; }
    public int StageId { get; set; }
    public InGameVerificationLog? InGameVerificationLog { get; set; }
    public string? TransactionId { get; set; }
}
