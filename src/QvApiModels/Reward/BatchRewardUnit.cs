using QvApiModels.Inventory.Private;

namespace QvApiModels.Reward;

public sealed class BatchRewardUnit
{
    public long UserId { get; set; }
    public List<InventoryAccess>? InventoryChanges { get; set; }
}
