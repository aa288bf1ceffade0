using Game.Battle.Skills.Functions.Modifiers;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Custom;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Flow;

/// <summary>What a battle counts of each fighter. "Take" is what happened to it, the rest is what it did.</summary>
public enum ValueType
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
