/*
 * Asks for a list of rewards under one transaction id; the optional multiplier and price are given
 * once for the list, not per reward.
 */
using QvApiModels.Inventory.Private;

namespace QvApiModels.Reward;

/// <summary>As <see cref="GetRewardRequest"/>, for several rewards.</summary>
public sealed class GetRewardsRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public List<int>? RewardIds { get; set; }
    public int? Multiplier { get; set; }
    public TransactionItem[]? Consumes { get; set; }
    public TransactionReason Reason { get; set; }

    /// <summary>
    /// Lists are written out element by element, so ids 1 and 2 show as "RewardIds: 1, 2".
    /// </summary>
    public override string ToString() => TextForm.WithCommas(this);
}
