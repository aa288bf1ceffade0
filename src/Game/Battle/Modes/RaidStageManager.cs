using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Units;

namespace Game.Battle.Modes;

/// <summary>A battle against one boss, who rises as the next of his selves wherever he falls, and stays in the field for the attacks to come.</summary>
public abstract class RaidStageManager<TBoss> : IngameStageManager where TBoss : RaidBoss
{
    public override bool KeepsDamage => true;

    protected TBoss Boss => (TBoss)TeamManager.GetUnits(TeamType.Field)[0];

    /// <summary>What blocks have taken from him in this battle.</summary>
    protected long PuzzleDamage => BattleLog.Get(ExtractType.Total, Boss.UId, LogValue.TakeNrmDeltaHp);

    /// <summary>What skills and boosts have taken from him in this battle.</summary>
    protected long SkillDamage => BattleLog.Get(ExtractType.Total, Boss.UId, LogValue.TakeSkillDeltaHp);

    public override IEnumerator UseEnemySkill(FieldUnit caster, ActiveSkillType skillType)
    {
        yield return base.UseEnemySkill(caster, skillType);
        yield return Rise();
    }

    /// <summary>Tells the server how the boss stands, or shows the end where there is none.</summary>
    protected abstract void ReportEnd(bool isClear);

    /// <summary>What is seen between his leaving and the result.</summary>
    protected virtual IEnumerator ShowEnd()
    {
        yield break;
    }

    /// <summary>What a report says of the boss: damage taken, health lost, skills used, mana given.</summary>
    protected (long Damage, long Hp, long Skills, long Mana) GetBossCounts(BattleReport report) => (
        report.Get(Boss.UId, LogValue.TakeNrmDmg, LogValue.TakeSkillDmg), report.Get(Boss.UId, LogValue.TakeNrmDeltaHp, LogValue.TakeSkillDeltaHp),
        report.Get(Boss.UId, LogValue.UseManaSkillCount), report.Get(Boss.UId, LogValue.ManaRecovery));

    /// <summary>There is only one.</summary>
    protected override void SetTarget(long uId) { }

    protected override IEnumerator PostUseSkill()
    {
        yield return RiseAlone();
        yield return base.PostUseSkill();
    }

    protected override IEnumerator PostUseBoost()
    {
        yield return RiseAlone();
        yield return base.PostUseBoost();
    }

    protected override void AfterFall(Action goOn)
    {
        if (Boss.CanRevive) StartRoutine(RiseAndGoOn(goOn));
        else base.AfterFall(goOn);
    }

    protected override void SendResult(bool isClear) => StartRoutine(CoEnd(isClear));

    private IEnumerator Rise() => Boss.TryPhaseUp();

    /// <summary>Whoever moves while he rises would lose that move with the old board.</summary>
    private IEnumerator RiseAlone()
    {
        if (!Boss.CanRevive)
        {
            // He may have risen already, with blocks that fell meanwhile.
            OpenBoardIfFree();
            yield break;
        }

        int round = CloseBoard();
        yield return StartRoutine(Rise());
        OpenBoard(round);
    }

    private IEnumerator RiseAndGoOn(Action goOn)
    {
        // In a routine of its own: whatever goes wrong with his entrance, the turn goes on.
        yield return StartRoutine(Rise());
        base.AfterFall(goOn);
    }

    private IEnumerator CoEnd(bool isClear)
    {
        yield return StartRoutine(Boss.Leave());
        yield return StartRoutine(ShowEnd());
        ReportEnd(isClear);
    }
}
