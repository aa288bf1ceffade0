namespace QvApiModels.Inventory;

/// <summary>The answer to GET /inventory/currency/list.</summary>
public sealed class CurrencyResponse
{
    public List<InventoryCurrency>? Currencies { get; set; }

    /// <summary>The balance of one currency.</summary>
    public sealed class InventoryCurrency
    {
        public long Id { get; set; }
        public int CurrencyId { get; set; }
        public long Count { get; set; }
        public DateTime CreatedAt { get; set; }
        public DateTime UpdatedAt { get; set; }
    }
}
