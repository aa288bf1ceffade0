using System.Collections;
using Game.Battle.Flow;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <summary>The boss of a guild's raid, whose weak point moves every few turns.</summary>
public sealed class FieldRaidBossTeam(IBattle battle) : FieldTeam(battle)
{
    private readonly int _weakChangeTurn = battle.Tables.ConstantRepository.GetInt(ConstantKeys.GuildRaidIngameWeakpointChangeTurn);

    private FieldRaidBoss? Boss => Units.FirstOrDefault() as FieldRaidBoss;

    /// <summary>The turns since the weak point has moved.</summary>
    private int WeakTurn => (TurnRef - 1) % _weakChangeTurn;

    private bool IsLastWeakTurn => WeakTurn + 1 == _weakChangeTurn;

    public override IEnumerator StartTurn()
    {
        yield return base.StartTurn();
        if (Boss is not { } boss) yield break;
        if (WeakTurn == 0) boss.ChangeWeakPt();
        else if (IsLastWeakTurn) boss.UI.LastTurnWeak();
        else boss.UI.EnableWeakLane(active: true, lastTurn: false);
    }

    public override IEnumerator FieldTeamPhaseStart()
    {
        if (Boss is { } boss) boss.UI.EnableWeakLane(active: false, IsLastWeakTurn);
        yield return base.FieldTeamPhaseStart();
    }
}
