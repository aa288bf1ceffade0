using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A setting of the game, as text.</summary>
[CsvObject]
public sealed class ConstantData
{
    [Plain] public string Id { get; init; } = "";

    /// <summary>A number, True, False or a text. The reader knows which.</summary>
    [Plain] public string? Value { get; init; }
}
