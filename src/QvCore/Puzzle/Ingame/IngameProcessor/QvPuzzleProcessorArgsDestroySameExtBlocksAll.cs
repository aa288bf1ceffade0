namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The extensions that a skill destroys, from one cell outwards.</summary>
internal sealed record QvPuzzleProcessorArgsDestroySameExtBlocksAll(
    BlockTypeExt[] TargetExtTypes, QVCoordinate DestroyStartCoordinate,
    float DestroyInterval, float DestroyIntervalAcc)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.DestroySameExtBlocksAll);
