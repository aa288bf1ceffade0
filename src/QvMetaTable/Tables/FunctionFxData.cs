using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>The effect of a skill function, one for each look of the unit. Paths start at the effect folder.</summary>
[CsvObject]
public sealed class FunctionFxData
{
    [Plain] public string Id { get; init; } = "";
    [LayoutName("FX/{0}")] public string? Normal { get; init; }
    [LayoutName("FX/{0}")] public string? Costume1 { get; init; }
    [LayoutName("FX/{0}")] public string? Costume2 { get; init; }
    [LayoutName("FX/{0}")] public string? Costume3 { get; init; }
    [LayoutName("FX/{0}")] public string? Awaken { get; init; }
}
