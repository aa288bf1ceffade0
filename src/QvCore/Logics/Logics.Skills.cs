using QvMetaTable.Defines;

namespace QvCore.Logics;

/// <content>How a hero's skills grow.</content>
public static partial class Logics
{
    /// <summary>How high one skill may be when all together have been raised so often. The cap rises when all have reached it.</summary>
    public static int GetSkillLevelCap(BirthGrade birthGrade, int totalSkillLevel) => birthGrade switch
    {
        < BirthGrade.Star3 => 1,
        BirthGrade.Star3 => totalSkillLevel < 5 ? 3 : totalSkillLevel < 11 ? 6 : MaxSkillLevel,
        _ => totalSkillLevel < 7 ? 3 : totalSkillLevel < 16 ? 6 : MaxSkillLevel,
    };
}
