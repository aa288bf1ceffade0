using QvApiModels.Inventory.Private;

namespace QvApiModels.Reward;

/// <summary>What a batch changed for one player.</summary>
public sealed class BatchRewardUnit
{
    public long UserId { get; set; }
    public List<InventoryAccess>? InventoryChanges { get; set; }
}
