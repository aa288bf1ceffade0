namespace Game.Battle.Flow;

/// <summary>The steps of a battle in their order.</summary>
public enum eBattleState
{
    StartBattle,
    StartWave,
    StartTurn,
    CardTeamPhaseStart,

    /// <summary>The player's move is being played out. Nobody is told of this step and the next.</summary>
    Matching,
    EndMatch,
    CardTeamPhaseEnd,
    FieldTeamPhaseStart,
    FieldTeamPhaseEnd,
    EndTurn,
    EndWave,
    EndBattle,
}
