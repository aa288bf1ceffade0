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
        QV3MBlock? changed = Args.Target is { } target
            ? BlockProcess.ChangeBlockAt(
                Args.ChunkType, target.x, target.y, Args.InitialPosition, Args.StartDelayTime,
                Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03, Args.CreatedEntityId)
            : BlockProcess.ChangeBlock(
                Args.ChunkType, Args.InitialPosition, Args.StartDelayTime, AnyBlock,
                Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03, Args.CreatedEntityId);
        return changed == null ? [] : [changed];
    }
}
