using System.Collections;
using Game.Battle.Flow;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Battle.Units;

/// <summary>The enemies of a wave.</summary>
public class FieldTeam(IBattle battle) : TeamBase(battle, TeamType.Field, UIDPerTeamTypeDefine.AWAY_TEAM_START_UID)
{
    private int _currentWave;

    /// <param name="curWave">Counted from 1.</param>
    public void Set(int formationId, AwayData[] awayUnits, int curWave)
    {
        _currentWave = curWave;
        var volumes = Battle.Tables.UnitFormationCustomRepository.Get(formationId).UnitVolumes;
        SetUnits([.. awayUnits.Select((data, i) => Create(data, i, GetSlots(awayUnits.Length)[i], volumes[i]))]);
    }

    /// <summary>The enemies of a later wave were not there when the battle began: it begins for them now.</summary>
    public override IEnumerator StartWave()
    {
        if (_currentWave > 1) yield return InvokePassiveSkill(FunctionTiming.BattleStart);
        yield return base.StartWave();
    }

    /// <summary>A passive skill may have felled a boss at the very start of the turn. The player meets his next self.</summary>
    public override IEnumerator CardTeamPhaseStart()
    {
        yield return base.CardTeamPhaseStart();
        yield return TryPhaseUp();
    }

    public override IEnumerator CardTeamPhaseEnd()
    {
        yield return InvokeStatusEffect(StatusEffectApplyTiming.Enemy);
        yield return TryPhaseUp();
    }

    /// <summary>One enemy after the other uses its skill, or else attacks if it is its turn.</summary>
    public override IEnumerator FieldTeamPhaseStart()
    {
        yield return InvokePassiveSkill(FunctionTiming.PhaseStart);
        foreach (var unit in Units.OfType<FieldUnit>())
        {
            if (unit.IsHpZero) continue;
            if (unit.CanUse(ActiveSkillType.Mana, out _, out _))
            {
                unit.UseMana();
                yield return Battle.Runner.StartRoutine(Battle.UseEnemySkill(unit, ActiveSkillType.Mana));
                if (unit.CurrentTurn == 1) unit.DelayTurn(1);
            }
            else if (unit.CurrentTurn == 1 && unit.CanUse(ActiveSkillType.Normal, out _, out _))
            {
                yield return Battle.Runner.StartRoutine(Battle.UseEnemySkill(unit, ActiveSkillType.Normal));
            }

            if (Battle.TeamManager.HasDeadTeam) yield break;
            InvokePassiveCondition();
            Battle.RunDeadFx();
        }
    }

    public override IEnumerator FieldTeamPhaseEnd()
    {
        foreach (var unit in Units.OfType<FieldUnit>()) unit.RememberHold();
        yield return EndOwnPhase();
        yield return TryPhaseUp();
    }

    /// <summary>The places from the left: a lone enemy stands in the middle.</summary>
    private static int[] GetSlots(int count) => count switch
    {
        1 => [2],
        2 => [1, 3],
        3 => [0, 2, 4],
        4 => [0, 1, 3, 4],
        _ => [0, 1, 2, 3, 4],
    };

    private UnitBase Create(AwayData data, int index, int slot, Rect volume) => data switch
    {
        WarMemberAwayData member => new FieldWarMember(Battle, index, CreateNewUid(), member, volume),
        HeroAwayData hero => new FieldHero(Battle, index, CreateNewUid(), hero, volume),
        RaidBossAwayData boss => new FieldRaidBoss(Battle, slot, CreateNewUid(), boss, volume),
        AdventBossAwayData boss => new AdventRaidBoss(Battle, slot, CreateNewUid(), boss, volume),
        MonsterAwayData => new FieldMonster(Battle, slot, CreateNewUid(), data, volume),
        _ => throw new ArgumentException("정의되지 않은 AwayData"),
    };

    private IEnumerator TryPhaseUp()
    {
        foreach (var unit in Units) yield return Battle.Runner.StartRoutine(unit.TryPhaseUp());
    }
}
