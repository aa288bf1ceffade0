using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>Something that a legend draw can bring.</summary>
[CsvObject]
public sealed partial class LegendGachaData
{
    public int Id { get; init; }
    public int GachaNum { get; init; }
    public GachaGrade GachaGrade { get; init; }

    /// <summary>The weight within the pool.</summary>
    public int Rate { get; init; }
    public RewardType GachaType { get; init; }

    /// <summary>The currency, item or hero.</summary>
    [RowKey("unit_data", "item_data")] public int GachaId { get; init; }
    public int GachaAmount { get; init; }

    public override string ToString() => RowText.Of(this);
}
