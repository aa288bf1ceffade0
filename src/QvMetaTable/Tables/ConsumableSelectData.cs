using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>Something in a box from which the player picks. The rows with one id make a box.</summary>
[CsvObject]
public sealed partial class ConsumableSelectData
{
    public int Id { get; init; }

    /// <summary>The place in the box. The player's choice is sent by it.</summary>
    public int RewardNum { get; init; }

    /// <summary>How many things the player may take. The first entry decides.</summary>
    public int SelectNum { get; init; }
    public ConsumableSelectType Type { get; init; }
    [RowKey("item_data", "unit_data")] public int RewardId { get; init; }
    public int RewardAmount { get; init; }
}
