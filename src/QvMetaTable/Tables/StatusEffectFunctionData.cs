using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>One thing that a status effect does.</summary>
[CsvObject]
public sealed partial class StatusEffectFunctionData
{
    [Plain] public string Id { get; private set; } = "";
    public FunctionType FunctionType { get; private set; }

    /// <summary>Row of function_fx_data.</summary>
    [RowKey("function_fx_data")] public string? FxId { get; private set; }
    [LayoutName("FX/{0}")] public string? OptionFx1 { get; private set; }
    [LayoutName("FX/{0}")] public string? OptionFx2 { get; private set; }
    [LayoutName("FX/{0}")] public string? OptionFx3 { get; private set; }
}
