/*
 * Turns the skill ids of a monster row into skill objects once, in the constructor, so that
 * readers need no lookups of their own.
 */
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A monster with its skills.</summary>
public sealed class MonsterCustomData
{
    internal MonsterCustomData(MonsterData data, SkillLookups skills)
    {
        Data = data;
        NormalSkill = skills.ActiveSkillCustomRepository.Get(data.ActiveNormal);
        // An id of 0 means no mana skill; the normal skill is looked up whatever its id.
        ManaSkill = data.ActiveDef != 0 ? skills.ActiveSkillCustomRepository.Get(data.ActiveDef) : null;
        (PassiveSkillType Type, int Id)[] passives =
            [(PassiveSkillType.Passive1, data.Passive1), (PassiveSkillType.Passive2, data.Passive2), (PassiveSkillType.Awaken, data.Passive3)];
        // Zeros go before the lookup: ids 5, 0 and 9 leave only the keys Passive1 and Awaken.
        GetPassiveSkills = passives.Where(passive => passive.Id != 0)
            .ToDictionary(passive => passive.Type, passive => skills.PassiveSkillCustomRepository.Get(passive.Id));
    }

    public MonsterData Data { get; }

    public ActiveSkillCustomData NormalSkill { get; }

    public ActiveSkillCustomData? ManaSkill { get; }

    /// <summary>The passive skills by their places. Empty places are left out.</summary>
    public IReadOnlyDictionary<PassiveSkillType, PassiveSkillCustomData> GetPassiveSkills { get; }
}
