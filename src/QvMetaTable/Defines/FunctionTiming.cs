namespace QvMetaTable.Defines;

/// <summary>When a skill function of a passive skill or a stage effect fires.</summary>
public enum FunctionTiming
{
    None = 0,
    BattleStart = 1,
    WaveStart = 10,
    WaveStartAndTurnStart = 11,
    WaveStartAndTurnEnd = 12,
    WaveStartAndPhaseStart = 13,
    TurnStart = 20,
    PhaseStart = 21,
    PhaseEnd = 29,
    TurnEnd = 30,
}
