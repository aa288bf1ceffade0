namespace QvApiModels.Logs.Abuse;

/// <summary>Which figure of a battle was too good to be true.</summary>
public enum AbuseReason
{
    TurnTotalDamage = 0,
    AverageSkillDamage = 1,
    FirstTurnSkillUse = 2,
    TurnSkillUse = 3,
    ChildHero = 4,
    HelperBoostUse = 5,
    OverFlow = 6,
    ConstHeroTakeDamage = 7,
    ConstEnemyTakeDamage = 8,
    RemoveBlockCountColor = 9,
    RemoveBlockCount = 10,
    MaxComboCount = 11,
    InstantClear = 12,
    MonsterDamageInvalid = 13,
    AbuseDodge = 14,
    NoTakeDamage = 15,
}
