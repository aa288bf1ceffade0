using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A skill that works by itself.</summary>
[CsvObject]
public sealed partial class PassiveSkillData
{
    public int Id { get; init; }
    public bool IsDisplay { get; init; }
    public string? IconName { get; init; }
    public int SoundId { get; init; }
    public string? FunctionSet { get; init; }
    public string? StrName { get; init; }
    public string? StrDesc { get; init; }
}
