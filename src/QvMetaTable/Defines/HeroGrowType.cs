namespace QvMetaTable.Defines;

/// <summary>The ways in which a hero grows. The numbers are grouped by tens, one group for each way.</summary>
public enum HeroGrowType
{
    LevelUp = 0,
    Promote = 10,
    SkillUpAttacker = 20,
    SkillUpDefender = 21,
    SkillUpSupporter = 22,
    SkillUpPuzzler = 23,
    SkillUpNone = 24,
    Awaken = 30,
}
