namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The ordinary blocks of a row and a column that a skill changes.</summary>
internal sealed record QvPuzzleProcessorArgsChangeBlocksStripeStripe(
    QvPuzzleChunkType ChunkType, QVCoordinate SrcCoordinate, BlockType BlockType, BlockTypeExt BlockTypeExt,
    int Hp, int Value01, int Value02, int Value03, float StartDelayTime, float TimeIntervalPerBlock, long CreatedEntityId)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.ChangeBlocksStripeStripe);
