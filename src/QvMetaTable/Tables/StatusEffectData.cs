using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A buff or a debuff.</summary>
[CsvObject]
public sealed partial class StatusEffectData
{
    public int Id { get; init; }
    [SpriteName] public string? IconName { get; init; }
    public StatusEffectCategory Category { get; init; }
    public StatusEffectApplyType ApplyType { get; init; }
    public StatusEffectApplyTiming ApplyTiming { get; init; }
    [RowKey("function_set_data")] public string? FunctionSet { get; init; }

    /// <summary>How descriptions of skills name the effect.</summary>
    [StringKey] public string? FunctionDesc { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrDesc { get; init; }
}
