using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A skill that a unit uses: an attack, a mana skill or a card skill.</summary>
[CsvObject]
public sealed partial class ActiveSkillData
{
    public int Id { get; init; }
    public ActiveSkillCategory Category { get; init; }
    [SpriteName] public string? IconName { get; init; }
    [Plain] public int SoundId { get; init; }
    [RowKey("function_set_data")] public string? FunctionSet { get; init; }
    [StringKey] public string? StrName { get; init; }
    [StringKey] public string? StrDesc { get; init; }
}
