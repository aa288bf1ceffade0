using QvApiModels.InGameVerifier;

namespace QvApiModels.ChallengeTower;

/// <summary>The body of POST /challenge-tower/stage/fail.</summary>
public sealed class StageFailRequest
{
    public Deck? Deck { get; set; }
    public int StageId { get; set; }
    public InGameVerificationLog? InGameVerificationLog { get; set; }
}
