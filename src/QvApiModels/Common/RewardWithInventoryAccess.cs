using QvApiModels.Inventory.Private;

namespace QvApiModels.Common;

/// <summary>A reward together with the change that it made, on a server.</summary>
public sealed class RewardWithInventoryAccess
{
    public RewardItem? RewardItem { get; set; }
    public InventoryAccess? InventoryAccess { get; set; }
}
