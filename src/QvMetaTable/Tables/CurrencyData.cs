using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A currency. Its name and icon are those of an item.</summary>
[CsvObject]
public sealed partial class CurrencyData
{
    public int Id { get; init; }

    /// <summary>The item that lends the currency its name and its icon.</summary>
    [RowKey("item_data")] public int ItemId { get; init; }
    public bool IsAdminTool { get; init; }

    /// <summary>A currency with a free and a paid part shows the sum of both.</summary>
    [RowKey("item_data")] public int FreeId { get; init; }
    [RowKey("item_data")] public int PaidId { get; init; }
    [RowKey("currency_data")] public int ExchangeCurrencyId { get; init; }
    public float ExchangeRate { get; init; }
    public int Ver { get; init; }
}
