using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>One thing that a skill does: a function, its target and timing, and up to five status effects.</summary>
[CsvObject]
public sealed partial class SkillFunctionData
{
    [Plain] public string Id { get; private set; } = "";
    public FunctionType FunctionType { get; private set; }

    /// <summary>Row of function_fx_data.</summary>
    [RowKey("function_fx_data")] public string? FxId { get; private set; }

    /// <summary>What the values mean is up to the function type.</summary>
    public float Value1 { get; private set; }
    public float Value2 { get; private set; }
    public float Value3 { get; private set; }
    public float Value4 { get; private set; }
    public float Value5 { get; private set; }
    public FunctionTarget FunctionTarget { get; private set; }
    public FunctionTiming FunctionTiming { get; init; }
    public int FunctionTimingValue { get; init; }
    public FunctionConditionType FunctionConditionType { get; init; }
    public FunctionConditionSign FunctionConditionSign { get; init; }
    public float FunctionConditionValue { get; init; }
    [StringKey] public string? DescStringId { get; init; }

    /// <summary>The status effects that the function puts on its target, each with its values and its length in turns. The first 0 ends the list.</summary>
    public int SE1ID { get; init; }
    public float SE1V1 { get; init; }
    public float SE1V2 { get; init; }
    public float SE1V3 { get; init; }
    public float SE1V4 { get; init; }
    public float SE1V5 { get; init; }
    public int SE1Turn { get; init; }
    public int SE2ID { get; init; }
    public float SE2V1 { get; init; }
    public float SE2V2 { get; init; }
    public float SE2V3 { get; init; }
    public float SE2V4 { get; init; }
    public float SE2V5 { get; init; }
    public int SE2Turn { get; init; }
    public int SE3ID { get; init; }
    public float SE3V1 { get; init; }
    public float SE3V2 { get; init; }
    public float SE3V3 { get; init; }
    public float SE3V4 { get; init; }
    public float SE3V5 { get; init; }
    public int SE3Turn { get; init; }
    public int SE4ID { get; init; }
    public float SE4V1 { get; init; }
    public float SE4V2 { get; init; }
    public float SE4V3 { get; init; }
    public float SE4V4 { get; init; }
    public float SE4V5 { get; init; }
    public int SE4Turn { get; init; }
    public int SE5ID { get; init; }
    public float SE5V1 { get; init; }
    public float SE5V2 { get; init; }
    public float SE5V3 { get; init; }
    public float SE5V4 { get; init; }
    public float SE5V5 { get; init; }
    public int SE5Turn { get; init; }
    [LayoutName("FX/{0}")] public string? OptionFx1 { get; private set; }
    [LayoutName("FX/{0}")] public string? OptionFx2 { get; private set; }
    [LayoutName("FX/{0}")] public string? OptionFx3 { get; private set; }

    /// <summary>A further function set that runs together with this function.</summary>
    [RowKey("function_set_data")] public string? LinkFunctionSet { get; init; }
}
