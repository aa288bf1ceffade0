using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>The skills that take each other's place as a unit's skill level rises.</summary>
[CsvObject]
public sealed class UnitGetSkillData
{
    public int Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv1Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv2Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv3Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv4Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv5Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv6Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv7Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv8Id { get; init; }
    [RowKey("active_skill_data")] public int ActiveSkillLv9Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv1Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv2Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv3Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv4Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv5Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv6Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv7Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv8Id { get; init; }
    [RowKey("passive_skill_data")] public int PassiveSkillLv9Id { get; init; }

    /// <summary>The active skills by level from 1. 0 for a level without one.</summary>
    public int[] GetActiveSkillIds() =>
    [
        ActiveSkillLv1Id, ActiveSkillLv2Id, ActiveSkillLv3Id, ActiveSkillLv4Id, ActiveSkillLv5Id,
        ActiveSkillLv6Id, ActiveSkillLv7Id, ActiveSkillLv8Id, ActiveSkillLv9Id,
    ];

    /// <summary>The passive skills by level from 1. 0 for a level without one.</summary>
    public int[] GetPassiveSkillIds() =>
    [
        PassiveSkillLv1Id, PassiveSkillLv2Id, PassiveSkillLv3Id, PassiveSkillLv4Id, PassiveSkillLv5Id,
        PassiveSkillLv6Id, PassiveSkillLv7Id, PassiveSkillLv8Id, PassiveSkillLv9Id,
    ];
}
