using QvApiModels.Inventory.Private;

namespace QvApiModels.Common;

public sealed class RewardWithInventoryAccess
{
    public RewardItem? RewardItem { get; set; }
    public InventoryAccess? InventoryAccess { get; set; }
}
