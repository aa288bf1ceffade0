using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A skill that works by itself.</summary>
[CsvObject]
public sealed partial class PassiveSkillData
{
    public int Id { get; init; }
    public bool IsDisplay { get; init; }
    [SpriteName] public string? IconName { get; init; }
    [Plain] public int SoundId { get; init; }
    [RowKey("function_set_data")] public string? FunctionSet { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrDesc { get; init; }
}
