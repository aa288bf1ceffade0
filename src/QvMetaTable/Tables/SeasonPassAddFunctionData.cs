using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An extra that comes with the season pass from a date on.</summary>
[CsvObject]
public sealed class SeasonPassAddFunctionData
{
    public int Id { get; init; }

    /// <summary>In UTC.</summary>
    public DateTime OpenDate { get; init; }
    public SeasonPassAddFuntionType Function { get; init; }
    public int FunctionAddAmount { get; init; }

    /// <summary>Text with {0} for the usual amount and {1} for the raised one.</summary>
    [StringKey] public string? StrFunction { get; init; }
    [SpriteName] public string? IconResource { get; init; }
    [Shortcut] public string? ShortCut { get; init; }
}
