namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>One block that a skill puts on the board. The target cell counts only for <see cref="CreateGimickPositionType.AtPosition"/>.</summary>
internal sealed record QvPuzzleProcessorArgsCreateGimickBlockBySkill(
    CreateGimickPositionType PositionType, QvPuzzleChunkType ChunkType, QVVector3 InitialPosition, float StartDelayTime,
    BlockType BlockType, BlockTypeExt BlockTypeExt, int Hp, int Value01, int Value02, int Value03, long CreatedEntityId,
    int TargetCoordX = 0, int TargetCoordY = 0)
    : QvPuzzleProcessorArgs(QvPuzzleProcessorType.CreateGimickBlockBySkill);
