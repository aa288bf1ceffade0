namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>One block that a skill puts on the board: at the target cell or, without one, in the place of a random ordinary block.</summary>
internal sealed record QvPuzzleProcessorArgsCreateGimickBlockBySkill(
    QVCoordinate? Target, QvPuzzleChunkType ChunkType, QVVector3 InitialPosition, float StartDelayTime,
    BlockType BlockType, BlockTypeExt BlockTypeExt, int Hp, int Value01, int Value02, int Value03, long CreatedEntityId)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.CreateGimickBlockBySkill);
