namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>How many matching swaps a skill makes for the player.</summary>
internal sealed record QvPuzzleProcessorArgsAutoMatchTimes(int TargetCount, long EffectorEntityId)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.AutoMatchTimes);
