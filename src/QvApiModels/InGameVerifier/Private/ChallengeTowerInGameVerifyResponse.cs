/*
 * Adds a rank score and three clear flags to the inherited Verified; nothing here ties them
 * together, so check Verified separately.
 */
namespace QvApiModels.InGameVerifier.Private;

/// <summary>The verification service's answer to another service.</summary>
public sealed class ChallengeTowerInGameVerifyResponse : InGameVerifyResponse
{
    public uint RankScore { get; set; }
    public bool Condition1Cleared { get; set; }
    public bool Condition2Cleared { get; set; }
    public bool Condition3Cleared { get; set; }
}
