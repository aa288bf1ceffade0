using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>One thing that a status effect does.</summary>
[CsvObject]
public sealed partial class StatusEffectFunctionData
{
    public string Id { get; init; } = "";
    public FunctionType FunctionType { get; init; }

    /// <summary>Row of function_fx_data.</summary>
    public string? FxId { get; init; }
    public string? OptionFx1 { get; init; }
    public string? OptionFx2 { get; init; }
    public string? OptionFx3 { get; init; }
}
