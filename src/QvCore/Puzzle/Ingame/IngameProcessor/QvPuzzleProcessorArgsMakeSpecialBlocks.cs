namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Special blocks for a number of random ordinary blocks.</summary>
internal sealed record QvPuzzleProcessorArgsMakeSpecialBlocks(
    QvPuzzleChunkType ChunkType, int MakeCount, float MakeSpecialBlockIntervalSec, QVVector3 MakeStartWorldPos,
    BlockType BlockType, BlockTypeExt BlockTypeExt, int Value01, int Value02)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.MakeSpecialBlocks);
