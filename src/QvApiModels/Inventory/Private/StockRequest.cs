using QvApiModels.Common;

namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class StockRequest
{
    public Item[]? ItemIds { get; set; }

    /// <summary>Travels in <see cref="StockRequest"/>.</summary>
    public sealed class Item
    {
        public TransactionItemType Type { get; set; }
        public int Id { get; set; }
    }
}
