namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>A number of ordinary blocks of one colour that a skill changes.</summary>
internal sealed record QvPuzzleProcessorArgsChangeBlocksAtNormalBlockType(
    QvPuzzleChunkType ChunkType, float StartDelayTime, BlockType SearchType, int ChangeCount,
    BlockType BlockType, BlockTypeExt BlockTypeExt, int Hp, int Value01, int Value02, int Value03, long CreatedEntityId,
    float EffectStartWorldPositionX, float EffectStartWorldPositionY)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.ChangeBlocksAtNormalColorBlock);
