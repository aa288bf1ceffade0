namespace Game.Battle.Flow;

/// <summary>What a battle counts of each fighter. "Take" is what happened to it, the rest is what it did.</summary>
public enum LogValue
{
    NrmDmg,
    TakeNrmDmg,
    NrmDeltaHp,
    TakeNrmDeltaHp,
    NrmDeltaSp,
    TakeNrmDeltaSp,
    SkillDmg,
    TakeSkillDmg,
    SkillDeltaHp,
    TakeSkillDeltaHp,
    SkillDeltaSp,
    TakeSkillDeltaSp,
    HpRecovery,
    SkillHitCount,
    ManaRecovery,
    TakeHpRecovery,
    TakeManaRecovery,
    UseManaSkillCount,
    StartHp,
    StartMp,
    DeadCount,
    DodgeCount,

    /// <summary>Dodges of blows that could hardly miss.</summary>
    AbuseDodgeCount,
}
