using QvApiModels.Common;

namespace QvApiModels.Inventory.Private;

/// <summary>The inventory service's answer to another service.</summary>
public sealed class StockResponse
{
    public ItemStock[]? ItemStocks { get; set; }

    /// <summary>Travels in <see cref="StockResponse"/>.</summary>
    public sealed class ItemStock
    {
        public TransactionItemType Type { get; set; }
        public int Id { get; set; }
        public long Count { get; set; }
    }
}
