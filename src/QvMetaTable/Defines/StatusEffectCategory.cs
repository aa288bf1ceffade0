namespace QvMetaTable.Defines;

/// <summary>
/// The family of a status effect. Its name decides whether it is a buff or a debuff, not its number: BuffAbsolute is a buff.
/// </summary>
public enum StatusEffectCategory
{
    Buff = 0,
    BuffStat = 1,
    BuffDamage = 2,
    BuffTakeDamage = 3,
    BuffHealRate = 4,
    BuffHeal = 5,
    Debuff = 100,
    DebuffStat = 101,
    DebuffDamage = 102,
    DebuffTakeDamage = 103,
    DebuffHealRate = 104,
    DebuffDot = 105,
    DebuffCC = 106,
    BuffAbsolute = 107,
    DebuffAbsolute = 108,
}
