using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A buff or a debuff.</summary>
[CsvObject]
public sealed partial class StatusEffectData
{
    public int Id { get; init; }
    public string? IconName { get; init; }
    public StatusEffectCategory Category { get; init; }
    public StatusEffectApplyType ApplyType { get; init; }
    public StatusEffectApplyTiming ApplyTiming { get; init; }
    public string? FunctionSet { get; init; }

    /// <summary>How descriptions of skills name the effect.</summary>
    public string? FunctionDesc { get; init; }
    public string? StrName { get; init; }
    public string? StrDesc { get; init; }
}
