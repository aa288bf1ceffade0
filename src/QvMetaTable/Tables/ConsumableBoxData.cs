using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>Something in a box whose contents are given or drawn. The rows with one id make a box.</summary>
[CsvObject]
public sealed partial class ConsumableBoxData
{
    public int Id { get; init; }

    /// <summary>The place in the box.</summary>
    public int RewardNum { get; init; }

    /// <summary>How often the box draws. The first entry decides.</summary>
    public int RandomPickCount { get; init; }
    public ConsumableBoxPickType Type { get; init; }
    public ConsumableSelectType RewardType { get; init; }
    [RowKey("item_data", "unit_data")] public int RewardId { get; init; }
    public int RewardCount { get; init; }

    /// <summary>The weight in the draw. 0 for what is always given.</summary>
    public int RewardRate { get; init; }
}
