using Game.Battle.Flow;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <summary>A hero of the player, shown as a card below the board.</summary>
public sealed class CardUnit : UnitBase
{
    /// <summary>Beyond the places for a hero's own skills.</summary>
    private const PassiveSkillType OfGear = PassiveSkillType.Max;

    /// <param name="skillLevels">The levels of the active skill and of both passive ones, as far as the hero has them.</param>
    public CardUnit(
        IBattle battle, int index, long uId, int tableId, int level, int[] skillLevels, bool awaken, Stat stat, int costumeMetaId, int promoteCount)
        : base(battle, TeamType.Card, index, uId, tableId, level, awaken, stat)
    {
        var hero = battle.Tables.UnitCustomRepository.Get(tableId);
        (ClassType, ColorType, BirthGrade) = (hero.Data.ClassType, hero.Data.ColorType, hero.Data.BirthGrade);
        (CostumeMetaId, PromoteCount) = (costumeMetaId, promoteCount);
        if (skillLevels.Length > 0 && hero.GetActiveSkillByLevel(skillLevels[0]) is { } skill) ActiveSkill = new ActiveSkillContainer(skillLevels[0], skill);
        AddPassive(hero, PassiveSkillType.Passive1, skillLevels, hero.Data.GetPassive1Lv);
        AddPassive(hero, PassiveSkillType.Passive2, skillLevels, hero.Data.GetPassive2Lv);
        if (awaken && hero.AwakenSkill is { } last) PassiveSkills.Add(new PassiveSkillContainer(1, PassiveSkillType.Awaken, last));
    }

    /// <summary>Gives the hero the skills of unleashed gear. A piece that was reset since keeps its skill, which sleeps until then.</summary>
    /// <param name="passiveSkillIds">By piece, as the levels; 0 for none.</param>
    public void WearGear(int[] levels, int[] passiveSkillIds)
    {
        for (int piece = 0; piece < Math.Min(levels.Length, passiveSkillIds.Length); piece++)
        {
            int id = passiveSkillIds[piece];
            if (Battle.Tables.PassiveSkillRepository.Get(id) == null || levels[piece] <= Battle.Tables.ConstantRepository.GetInt(ConstantKeys.EquipmentReleaseLevel)) continue;
            PassiveSkills.Add(new PassiveSkillContainer(1, OfGear, Battle.Tables.PassiveSkillCustomRepository.Get(id)));
        }
    }
}
