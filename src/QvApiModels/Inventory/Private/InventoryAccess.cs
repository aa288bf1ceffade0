using System.Text.Json.Serialization;
using QvApiModels.Common;

namespace QvApiModels.Inventory.Private;

/// <summary>One entry of an inventory before and after a change. The only record that leaves its nulls out.</summary>
public sealed class InventoryAccess
{
    public TransactionItemType Type { get; set; }
    public long SlotId { get; set; }
    public int OriginalMetaId { get; set; }
    public int MetaId { get; set; }
    public long OriginalCount { get; set; }
    public long NowCount { get; set; }
    public long PrevCapacity { get; set; }
    public long CurrentCapacity { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public DateTime? LastReplenishedAt { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public long? CurrentInterval { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public long? NextInterval { get; set; }

    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public DateTime? ChargeAt { get; set; }
}
