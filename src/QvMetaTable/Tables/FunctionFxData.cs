using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>The effect of a skill function, one for each look of the unit. Paths start at the effect folder.</summary>
[CsvObject]
public sealed class FunctionFxData
{
    public string Id { get; init; } = "";
    public string? Normal { get; init; }
    public string? Costume1 { get; init; }
    public string? Costume2 { get; init; }
    public string? Costume3 { get; init; }
    public string? Awaken { get; init; }
}
