using System.Collections;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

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
