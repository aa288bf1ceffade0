using System.Collections;

namespace Game.Battle.Flow;

/// <summary>Whoever has something to do at a step of the battle. The battle goes on when the routines of all have ended.</summary>
public interface IStateObjectEnumerator
{
    /// <summary>The new step, before its routine is asked for.</summary>
    void SetState(eBattleState state);

    IEnumerator StartBattle();

    IEnumerator StartWave();

    IEnumerator StartTurn();

    IEnumerator CardTeamPhaseStart();

    IEnumerator Matching();

    IEnumerator CardTeamPhaseEnd();

    IEnumerator FieldTeamPhaseStart();

    IEnumerator FieldTeamPhaseEnd();

    IEnumerator EndTurn();

    IEnumerator EndWave();

    IEnumerator EndBattle();
}
