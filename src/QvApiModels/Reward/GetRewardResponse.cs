/*
 * Reports a grant in several views: the inventory entries it touched, the items gained and spent,
 * and the experience change. Any of them may be null.
 */
using QvApiModels.Inventory.Private;
using QvApiModels.Member;

namespace QvApiModels.Reward;

/// <summary>What a grant of the reward service changed.</summary>
public sealed class GetRewardResponse
{
    public string? TransactionId { get; set; }
    public List<InventoryAccess>? InventoryChanged { get; set; }
    public List<TransactedItem>? Acquires { get; set; }
    public List<TransactedItem>? Consumes { get; set; }
    public ExpAccess? ExpChanged { get; set; }
}
