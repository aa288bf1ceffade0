using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A boost that a helper carries into battle. Using it costs an item.</summary>
[CsvObject]
public sealed partial class BoostData
{
    public int Id { get; init; }
    [RowKey("function_set_data")] public string? FunctionSet { get; init; }
    public ColorType ColorType { get; init; }

    /// <summary>What the boost adds to the damage in a guild raid when its colour beats the boss's colour.</summary>
    public int AddRaidColorDmgRateF2 { get; init; }

    /// <summary>The item that a use of the boost costs.</summary>
    [RowKey("item_data")] public int ItemId { get; init; }
}
