using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A skill that a unit uses: an attack, a mana skill or a card skill.</summary>
[CsvObject]
public sealed partial class ActiveSkillData
{
    public int Id { get; init; }
    public ActiveSkillCategory Category { get; init; }
    public string? IconName { get; init; }
    public int SoundId { get; init; }
    public string? FunctionSet { get; init; }
    public string? StrName { get; init; }
    public string? StrDesc { get; init; }
}
