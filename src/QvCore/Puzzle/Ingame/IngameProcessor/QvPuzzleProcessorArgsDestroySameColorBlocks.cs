namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The colour that a skill destroys.</summary>
internal sealed record QvPuzzleProcessorArgsDestroySameColorBlocks(BlockType TargetColor)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.Destroy_SameColorBlocks);
