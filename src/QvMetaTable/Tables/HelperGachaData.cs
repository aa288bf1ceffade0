using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>Something that a helper draw can bring.</summary>
[CsvObject]
public sealed partial class HelperGachaData
{
    public int Id { get; init; }
    public int GachaNum { get; init; }

    /// <summary>Hundredths of a percent of the pool.</summary>
    public int Rate { get; init; }
    public HelperGachaType GachaType { get; init; }

    /// <summary>The item or the currency. 0 for the chosen helper.</summary>
    [RowKey("item_data", "helper_data")] public int GachaId { get; init; }
    public int GachaAmount { get; init; }
}
