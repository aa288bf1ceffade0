using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>One thing that a status effect does.</summary>
[CsvObject]
public sealed partial class StatusEffectFunctionData
{
    public string Id { get; private set; } = "";
    public FunctionType FunctionType { get; private set; }

    /// <summary>Row of function_fx_data.</summary>
    public string? FxId { get; private set; }
    public string? OptionFx1 { get; private set; }
    public string? OptionFx2 { get; private set; }
    public string? OptionFx3 { get; private set; }
}
