using System.Collections;
using Game.Battle.Effects;
using Game.Services;
using Game.Settings;
using QvEngine.Routines;

namespace Game.Battle.Flow;

/// <content>
/// The turns. The player uses skills and then moves blocks; the blocks strike, both teams have their phases, and the next turn begins. Every step
/// asks first whether the battle is still the one that it belongs to.
/// </content>
public partial class IngameStageManager
{
    private StateController _stateController = null!;
    private EnumeratorThread _deadFxThread = null!;

    /// <summary>Changes when play ends. What began in an earlier round must not go on in the next.</summary>
    private int _round;
    private int _pendingTasks;
    private AsyncPostPriority _asyncPrior;

    public eBattleState BattleState => _stateController.CurrentState;

    /// <summary>Nobody has won yet, and the player has not given up.</summary>
    protected bool IsUndecided => !Ended && !TeamManager.HasDeadTeam;

    /// <summary>Shows who has fallen. The end of the battle waits for it.</summary>
    public void RunDeadFx() => _deadFxThread.Run(TeamManager.DeadFx());

    /// <summary>Begins the player's phase. Somebody may have fallen at its very start, by a poison or a passive skill.</summary>
    protected virtual IEnumerator StartTurn()
    {
        // Whoever gives up while the enemies still walk on ends the battle before its first turn.
        if (Ended) yield break;
        int round = _round;
        _log.Reset(ExtractType.Turn);
        yield return ChangeState(eBattleState.StartTurn);
        if (round != _round) yield break;
        yield return ChangeState(eBattleState.CardTeamPhaseStart);
        if (round != _round) yield break;
        if (TeamManager.HasDeadTeam)
        {
            RunDeadFx();
            yield return EndBattle();
            yield break;
        }

        _log.IncreaseTurn();
        _driver!.StartTurn();
        SetPuzzleTouchMask(TouchMask.AutoMode, _autoPlay == AutoPlayMode.Off);
        SetPuzzleTouchMask(TouchMask.BattleState, enable: true);
        Show.SetTouch(BattleTouch.Everything);
    }

    protected virtual IEnumerator EndTurn()
    {
        yield return ChangeState(eBattleState.EndTurn);
        foreach (var teamType in Enum.GetValues<Units.TeamType>())
        {
            foreach (var unit in TeamManager.GetAliveUnits(teamType)) unit.ShowBars();
        }

        if (IsUndecided) ReportStep(ExtractType.Turn);
    }

    /// <summary>The player has moved.</summary>
    private void StartMatchProcess()
    {
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        Show.SetTouch(BattleTouch.Targets);
        _stateController.SetState(eBattleState.Matching);
        StartRoutine(RunAsync(Wait.Until(() => BattleState != eBattleState.Matching), AsyncPostPriority.BlockMatch));
    }

    /// <summary>Waits for something that the player has set going. The last to end goes on with the battle.</summary>
    private IEnumerator RunAsync(object task, AsyncPostPriority priority)
    {
        int round = _round;
        _pendingTasks++;
        yield return task;
        if (round != _round) yield break;
        _asyncPrior = (AsyncPostPriority)Math.Max((int)_asyncPrior, (int)priority);
        if (--_pendingTasks > 0) yield break;
        var prior = _asyncPrior;
        _asyncPrior = AsyncPostPriority.None;
        yield return prior switch
        {
            AsyncPostPriority.BlockMatch => PostBlockMatch(),
            AsyncPostPriority.None => PostUseBoost(),
            _ => PostUseSkill(),
        };
    }

    /// <summary>What follows the player's move. A fallen team ends it at any point.</summary>
    private IEnumerator PostBlockMatch()
    {
        int round = _round;
        Func<IEnumerator>[] steps =
        [
            () => ChangeState(eBattleState.CardTeamPhaseEnd),
            () => ChangeState(eBattleState.FieldTeamPhaseStart),
            () => ChangeState(eBattleState.FieldTeamPhaseEnd),
            EndTurn,
            StartTurn,
        ];
        foreach (var step in steps)
        {
            if (round != _round) yield break;
            if (TeamManager.HasDeadTeam)
            {
                yield return EndBattle();
                yield break;
            }

            yield return StartRoutine(step());
        }
    }

    private IEnumerator ChangeState(eBattleState state)
    {
        bool isEnemyTurn = state is eBattleState.FieldTeamPhaseStart or eBattleState.FieldTeamPhaseEnd;
        if (!isEnemyTurn) Show.DimOnEnemyTurn(isDimmed: false);
        else if (TeamManager.IsFieldTeamGoingToAttackThisTurn) Show.DimOnEnemyTurn(isDimmed: true);
        return _stateController.ChangeState(state);
    }
}
