namespace QvMetaTable.Defines;

/// <summary>
/// The combat class of a unit. "SkillUp" and the class name make the <see cref="HeroGrowType"/> that trains its skills.
/// </summary>
public enum ClassType
{
    Attacker = 0,
    Defender = 1,
    Puzzler = 2,
    Supporter = 3,
    Monster = 4,
    Length = 5,
}
