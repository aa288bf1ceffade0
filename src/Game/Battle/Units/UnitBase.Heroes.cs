using QvMetaTable.Custom;

namespace Game.Battle.Units;

/// <content>What heroes have in common, whether they fight for the player or against him.</content>
public abstract partial class UnitBase
{
    /// <summary>Gives the unit a passive skill of its hero, if it has the skill and the level for it.</summary>
    /// <param name="skillLevels">The active skill's level comes before those of the passive ones.</param>
    protected void AddPassive(UnitCustomData hero, PassiveSkillType type, int[] skillLevels, int neededLevel)
    {
        int order = (int)type;
        if (Level < neededLevel || skillLevels.Length < order + 2) return;
        int level = skillLevels[order + 1];
        if (hero.GetPassiveSkillByLevel(order, level) is { } skill) PassiveSkills.Add(new PassiveSkillContainer(level, type, skill));
    }
}
