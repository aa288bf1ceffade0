using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>The special blocks that a helper puts on the board when its gauge is full.</summary>
[CsvObject]
public sealed class BonusBlockData
{
    public int Id { get; init; }

    /// <summary>How much of the helper's gauge a block costs.</summary>
    public int NeedGaugeAmount { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    [SpriteName] public string? IconFileName { get; init; }

    /// <summary>The kind of block by name, as the puzzle calls it.</summary>
    [Plain] public string? BlockType { get; init; }
    [Plain] public string? BlockTypeExt { get; init; }
}
