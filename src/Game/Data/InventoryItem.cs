using Game.Services;
using QvApiModels.Inventory;

namespace Game.Data;

/// <summary>A stack of one item. There may be several of the same item.</summary>
public sealed class InventoryItem
{
    /// <summary>A stack that has just come.</summary>
    public InventoryItem() => CreatedAt = UpdatedAt = Util.GetCurrentDateTime();

    public InventoryItem(ListResponse.InventoryItem source) =>
        (Id, ItemType, ItemMetaId, Count, CreatedAt, UpdatedAt) = (source.Id, source.ItemType, source.ItemMetaId, source.Count, source.CreatedAt, source.UpdatedAt);

    /// <summary>The slot, by which requests name the stack.</summary>
    public long Id { get; init; }

    /// <summary>0 until the server lists the stack.</summary>
    public int ItemType { get; init; }

    public int ItemMetaId { get; init; }

    public long Count { get; internal set; }

    public DateTime CreatedAt { get; init; }

    public DateTime UpdatedAt { get; init; }
}
