using System.Collections;
using Game.Battle.Skills.Functions.Passives;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using Game.MetaTable;
using Game.Services;
using QvApiModels.Hero;
using QvCore.Custom;
using QvCore.Puzzle.Common;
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
