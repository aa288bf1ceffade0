using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>How a hero's skills grow.</content>
public static partial class Logics
{
    /// <summary>How high one skill may be when all together have been raised so often. The cap rises when all have reached it.</summary>
    public static int GetSkillLevelCap(BirthGrade birthGrade, int totalSkillLevel)
    {
        if (birthGrade < BirthGrade.Star3) return 1;
        int skills = birthGrade == BirthGrade.Star3 ? 2 : 3;

        // A skill begins at level 1: two lessons bring it to 3, and five to 6.
        return totalSkillLevel <= 2 * skills ? 3 : totalSkillLevel <= 5 * skills ? 6 : MaxSkillLevel;
    }

    /// <summary>Among which skills chance chooses the one that learns next. Those that sleep until a higher level wait until no other has room.</summary>
    /// <param name="skillLevels">The active skill, then the passive ones.</param>
    /// <param name="cap">How high one of them may be.</param>
    public static int[] GetSkillsToRaise(UnitData unit, int heroLevel, int[] skillLevels, int cap)
    {
        int[] free = [.. Enumerable.Range(0, skillLevels.Length).Where(skill => skillLevels[skill] < cap)];
        int[] awake = Array.FindAll(free, skill => heroLevel >= skill switch { 1 => unit.GetPassive1Lv, 2 => unit.GetPassive2Lv, _ => 0 });
        return awake.Length > 0 ? awake : free;
    }
}
