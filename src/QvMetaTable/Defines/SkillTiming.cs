namespace QvMetaTable.Defines;

/// <summary>The steps of a skill's presentation, with ten free marks for its own effects.</summary>
public enum SkillTiming
{
    Start = 0,
    Prev = 1,
    CommonCutIn = 2,
    CommonCasting = 3,
    CommonShoot = 4,
    CommonOnHit = 5,
    Event01 = 6,
    Event02 = 7,
    Event03 = 8,
    Event04 = 9,
    Event05 = 10,
    Event06 = 11,
    Event07 = 12,
    Event08 = 13,
    Event09 = 14,
    Event10 = 15,
}
