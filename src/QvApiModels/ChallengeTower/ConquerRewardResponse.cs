/*
 * Gives a transaction id beside the rewards gained; both are nullable, and nothing here fills
 * them.
 */
using QvApiModels.Common;

namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/conquer/reward.</summary>
public sealed class ConquerRewardResponse
{
    public string? TransactionId { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
