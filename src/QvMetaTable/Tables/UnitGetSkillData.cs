using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>The skills that take each other's place as a unit's skill level rises.</summary>
[CsvObject]
public sealed class UnitGetSkillData
{
    public int Id { get; init; }
    public int ActiveSkillLv1Id { get; init; }
    public int ActiveSkillLv2Id { get; init; }
    public int ActiveSkillLv3Id { get; init; }
    public int ActiveSkillLv4Id { get; init; }
    public int ActiveSkillLv5Id { get; init; }
    public int ActiveSkillLv6Id { get; init; }
    public int ActiveSkillLv7Id { get; init; }
    public int ActiveSkillLv8Id { get; init; }
    public int ActiveSkillLv9Id { get; init; }
    public int PassiveSkillLv1Id { get; init; }
    public int PassiveSkillLv2Id { get; init; }
    public int PassiveSkillLv3Id { get; init; }
    public int PassiveSkillLv4Id { get; init; }
    public int PassiveSkillLv5Id { get; init; }
    public int PassiveSkillLv6Id { get; init; }
    public int PassiveSkillLv7Id { get; init; }
    public int PassiveSkillLv8Id { get; init; }
    public int PassiveSkillLv9Id { get; init; }
}
