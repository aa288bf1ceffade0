using Game.Battle.Flow;
using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <summary>A hero of the player, shown as a card below the board.</summary>
public sealed class CardUnit : UnitBase
{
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
}
