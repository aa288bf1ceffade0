using QvApiModels.InGameVerifier;

namespace QvApiModels.ChallengeTower.Private;

/// <summary>Sent to the challenge tower service by another service.</summary>
public sealed class StageFailRequest
{
    public long UserId { get; set; }
    public int MetaVersion { get; set; }
    public Deck? Deck { get; set; }
    public int StageId { get; set; }
    public InGameVerificationLog? InGameVerificationLog { get; set; }
}
