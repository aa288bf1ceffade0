using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Skills.Functions;
using Game.Services;

namespace Game.Battle.Units;

/// <content>Leads the teams through the steps of a battle, one after the other.</content>
public sealed partial class TeamManager : IStateObjectEnumerator
{
    /// <summary>The step that the teams were led to last.</summary>
    public eBattleState State { get; private set; }

    public void SetState(eBattleState state) => State = state;

    public IEnumerator StartBattle() => InTurn(static team => team.StartBattle());

    public IEnumerator StartWave() => InTurn(static team => team.StartWave());

    public IEnumerator StartTurn() => InTurn(static team => team.StartTurn());

    public IEnumerator CardTeamPhaseStart() => InTurn(static team => team.CardTeamPhaseStart());

    public IEnumerator Matching() => Nothing();

    public IEnumerator CardTeamPhaseEnd()
    {
        yield return InTurn(static team => team.CardTeamPhaseEnd());
        battle.RunDeadFx();
    }

    public IEnumerator FieldTeamPhaseStart() => GetTeam(TeamType.Field).FieldTeamPhaseStart();

    /// <summary>Here the enemies come first.</summary>
    public IEnumerator FieldTeamPhaseEnd()
    {
        yield return battle.Runner.StartRoutine(GetTeam(TeamType.Field).FieldTeamPhaseEnd());
        yield return battle.Runner.StartRoutine(GetTeam(TeamType.Card).FieldTeamPhaseEnd());
        battle.RunDeadFx();
    }

    public IEnumerator EndTurn() => InTurn(static team => team.EndTurn());

    public IEnumerator EndWave() => Nothing();

    public IEnumerator EndBattle() => Nothing();

    /// <summary>Shows who has fallen and has not been seen to fall yet.</summary>
    public IEnumerator DeadFx()
    {
        var observers = GetUnitsWithFunction<IFunctionDeadObserver>(dead: true);
        var group = new EnumeratorThread(battle.Runner);
        foreach (var unit in GetDeadUnits())
        {
            if (unit.UI.IsDead) continue;
            foreach (var (observer, functions) in observers)
            {
                foreach (var function in functions) function.DeadUI(observer, unit);
            }

            battle.EventManager.FireEvent(OnUnitDead, unit.UId);
            group.Run(unit.DeadFx());
        }

        yield return group.Wait();
    }

    private static IEnumerator Nothing()
    {
        yield break;
    }

    private IEnumerator InTurn(Func<TeamBase, IEnumerator> step)
    {
        foreach (var team in Teams) yield return battle.Runner.StartRoutine(step(team));
    }
}
