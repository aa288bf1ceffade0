namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Puts one gimmick or special block on the board.</summary>
internal sealed class QvPuzzleProcessorCreateGimickBlockBySkill(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsCreateGimickBlockBySkill>(
        QvPuzzleProcessorType.CreateGimickBlockBySkill, parts, leavesMove: true)
{
    /// <summary>Lets the rules choose an ordinary block.</summary>
    private const uint AnyBlock = 0;

    private protected override long CreatedEntityId => Args.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks()
    {
        QV3MBlock? changed = Args.PositionType switch
        {
            CreateGimickPositionType.AtPosition => BlockProcess.ChangeBlockAt(
                Args.ChunkType, Args.TargetCoordX, Args.TargetCoordY, Args.InitialPosition, Args.StartDelayTime,
                Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03, Args.CreatedEntityId),
            CreateGimickPositionType.AtBottom => BlockProcess.ChangeBlockAtBottom(
                Args.ChunkType, Args.InitialPosition, Args.StartDelayTime,
                Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03, Args.CreatedEntityId),
            CreateGimickPositionType.Random => BlockProcess.ChangeBlock(
                Args.ChunkType, Args.InitialPosition, Args.StartDelayTime, AnyBlock,
                Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03, Args.CreatedEntityId),
            _ => null,
        };
        return changed == null ? [] : [changed];
    }
}
