using System.Collections;
using Game.Services;
using QvEngine;

namespace Game.Battle.Flow;

/// <summary>Leads a battle from step to step: all observers do their part side by side, and a step is over when the last of them is done.</summary>
public sealed class StateController(Component runner)
{
    private readonly List<IStateObjectEnumerator> _observers = [];

    public eBattleState CurrentState { get; private set; }

    public void AddObserver(IStateObjectEnumerator observer) => _observers.Add(observer);

    public void Clear() => _observers.Clear();

    /// <summary>Moves on without telling anybody.</summary>
    public void SetState(eBattleState state) => CurrentState = state;

    public IEnumerator ChangeState(eBattleState toState)
    {
        CurrentState = toState;
        var group = new EnumeratorThread(runner);
        foreach (var observer in _observers.ToArray())
        {
            observer.SetState(toState);
            if (GetRoutine(observer, toState) is { } routine) group.Run(routine);
        }

        yield return group.Wait();
    }

    private static IEnumerator? GetRoutine(IStateObjectEnumerator observer, eBattleState state) => state switch
    {
        eBattleState.StartBattle => observer.StartBattle(),
        eBattleState.StartWave => observer.StartWave(),
        eBattleState.StartTurn => observer.StartTurn(),
        eBattleState.CardTeamPhaseStart => observer.CardTeamPhaseStart(),
        eBattleState.Matching => observer.Matching(),
        eBattleState.CardTeamPhaseEnd => observer.CardTeamPhaseEnd(),
        eBattleState.FieldTeamPhaseStart => observer.FieldTeamPhaseStart(),
        eBattleState.FieldTeamPhaseEnd => observer.FieldTeamPhaseEnd(),
        eBattleState.EndTurn => observer.EndTurn(),
        eBattleState.EndWave => observer.EndWave(),
        eBattleState.EndBattle => observer.EndBattle(),
        eBattleState.EndMatch => null,
    };
}
