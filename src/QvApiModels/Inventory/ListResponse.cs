namespace QvApiModels.Inventory;

/// <summary>The answer to GET /inventory/list.</summary>
public sealed class ListResponse
{
    public List<InventoryItem>? Items { get; set; }

    /// <summary>The answer to GET /inventory/{0}. A stack of one item; its id is its slot.</summary>
    public sealed class InventoryItem
    {
        public long Id { get; set; }
        public int ItemType { get; set; }
        public int ItemMetaId { get; set; }
        public long Count { get; set; }
        public DateTime CreatedAt { get; set; }
        public DateTime UpdatedAt { get; set; }
    }
}
