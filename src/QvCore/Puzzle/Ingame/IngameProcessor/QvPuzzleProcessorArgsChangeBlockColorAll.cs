namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The colour that a skill turns into another.</summary>
internal sealed record QvPuzzleProcessorArgsChangeBlockColorAll(
    QvPuzzleChunkType ChunkType, QVVector3 InitialPosition, float StartDelayTime,
    BlockType FromColor, BlockType ToColor, long CreatedEntityId)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.ChangeBlockColorAll);
