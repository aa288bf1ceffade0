using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How a buff for the whole account is shown.</summary>
[CsvObject]
public sealed class GlobalBuffData
{
    public int Id { get; init; }
    public GlobalBuffType GlobalBuffType { get; init; }
    [SpriteName] public string? IconResourceName { get; init; }

    /// <summary>Text with {0} for the buff's value.</summary>
    [StringKey] public string? StrDesc { get; init; }
}
