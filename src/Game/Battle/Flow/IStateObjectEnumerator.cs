using System.Collections;

namespace Game.Battle.Flow;

/// <summary>Whoever has something to do at a step of the battle. The battle goes on when the routines of all have ended.</summary>
public interface IStateObjectEnumerator
{
    IEnumerator StartBattle();

    IEnumerator StartWave();

    IEnumerator StartTurn();

    IEnumerator CardTeamPhaseStart();

    IEnumerator CardTeamPhaseEnd();

    IEnumerator FieldTeamPhaseStart();

    IEnumerator FieldTeamPhaseEnd();

    IEnumerator EndTurn();

    IEnumerator EndWave();
}
