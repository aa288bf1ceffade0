using System.Collections;
using Game.Battle.Flow;
using Game.Services;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <summary>One side of a battle: its units, and what they do together at each step.</summary>
public abstract class TeamBase(IBattle battle, TeamType teamType, long startUId)
{
    private long _lastUId = startUId;

    public TeamType TeamType { get; } = teamType;

    /// <summary>The units in their order, the fallen too.</summary>
    public UnitBase[] Units { get; private set; } = [];

    /// <summary>A team without units counts as beaten.</summary>
    public bool IsAllDead => Array.TrueForAll(Units, static unit => unit.IsHpZero);

    protected IBattle Battle { get; } = battle;

    /// <summary>The turn that the team is in, counted from 1.</summary>
    protected int TurnRef { get; private set; }

    public void ClearUnits() => Units = [];

    /// <summary>A unit's place among <see cref="Units"/>.</summary>
    public int GetIndexById(long id)
    {
        int index = Array.FindIndex(Units, unit => unit.UId == id);
        return index >= 0 ? index : throw new KeyNotFoundException($"유닛중 해당하는 아이디의 유닛을 찾을 수 없어요. UID : {id}");
    }

    /// <summary>Who stands next to a place, or nobody when the next one has fallen: one further out does not take his part.</summary>
    public UnitBase? GetLeftUnit(int refIdx) => Standing(Units.Where(unit => unit.Index < refIdx).MaxBy(static unit => unit.Index));

    /// <inheritdoc cref="GetLeftUnit" />
    public UnitBase? GetRightUnit(int refIdx) => Standing(Units.Where(unit => unit.Index > refIdx).MinBy(static unit => unit.Index));

    public void InvokePassiveCondition()
    {
        foreach (var unit in Units)
        {
            if (!unit.IsHpZero) unit.InvokePassiveCondition();
        }
    }

    public virtual IEnumerator StartBattle() => InvokePassiveSkill(FunctionTiming.BattleStart);

    public virtual IEnumerator StartWave() => InvokePassiveSkill(FunctionTiming.WaveStart);

    public virtual IEnumerator StartTurn()
    {
        TurnRef++;
        foreach (var unit in Units)
        {
            Battle.AddLog(LogValue.StartHp, unit.UId, unit.CurrentHp);
            Battle.AddLog(LogValue.StartMp, unit.UId, unit.CurrentMp);
        }

        return InvokePassiveSkill(FunctionTiming.TurnStart);
    }

    public virtual IEnumerator CardTeamPhaseStart()
    {
        yield return null;
    }

    public abstract IEnumerator CardTeamPhaseEnd();

    public virtual IEnumerator FieldTeamPhaseStart()
    {
        yield return null;
    }

    public abstract IEnumerator FieldTeamPhaseEnd();

    public IEnumerator EndTurn()
    {
        yield return InvokePassiveSkill(FunctionTiming.TurnEnd);
        var group = new EnumeratorThread(Battle.Runner);
        foreach (var unit in Units)
        {
            if (!unit.IsHpZero) group.Run(unit.EndTurn());
        }

        yield return group.Wait();
    }

    /// <summary>The new units take the places of the old ones, and are seen from now on.</summary>
    protected void SetUnits(UnitBase[] units)
    {
        Units = units;
        foreach (var unit in units) unit.Appear();
    }

    protected long CreateNewUid() => ++_lastUId;

    /// <summary>Lets the passive skills act that are due. Nobody waits until that has been shown.</summary>
    protected IEnumerator InvokePassiveSkill(FunctionTiming timing)
    {
        foreach (var unit in Units)
        {
            if (unit.IsHpZero) continue;
            foreach (var (function, hits) in unit.InvokePassiveTiming(timing, TurnRef)) Battle.Runner.StartRoutine(unit.UI.InvokeFunction(function, hits));
        }

        yield break;
    }

    /// <summary>The end of the team's own phase.</summary>
    protected IEnumerator EndOwnPhase()
    {
        yield return InvokePassiveSkill(FunctionTiming.PhaseEnd);

        // Each in a routine of its own: one that fails must not keep the others from their turn.
        foreach (var unit in Units) yield return Battle.Runner.StartRoutine(unit.PhaseEnd());
        yield return InvokeStatusEffect(StatusEffectApplyTiming.Own);
    }

    /// <summary>Counts the status effects whose time it is, on the fallen too.</summary>
    protected IEnumerator InvokeStatusEffect(StatusEffectApplyTiming timing)
    {
        var group = new EnumeratorThread(Battle.Runner);
        foreach (var unit in Units) group.Run(unit.InvokeStatusEffect(timing));
        yield return group.Wait();
    }

    private static UnitBase? Standing(UnitBase? unit) => unit is { IsHpZero: false } ? unit : null;
}
