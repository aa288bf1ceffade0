using QvApiModels.Common;

namespace QvApiModels.Inventory;

/// <summary>The answer to POST /inventory/use, POST /inventory/use-consumable-box and POST /inventory/use-consumable-select-box.</summary>
public sealed class ItemUseResponse
{
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
