namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Puts one gimmick or special block on the board.</summary>
internal sealed class QvPuzzleProcessorCreateGimickBlockBySkill(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsCreateGimickBlockBySkill>(
        QvPuzzleProcessorType.CreateGimickBlockBySkill, parts, leavesMove: true)
{
    /// <summary>Lets the rules choose an ordinary block.</summary>
    private const uint AnyBlock = 0;

    private protected override long CreatedEntityId => Args.Source.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks()
    {
        QV3MBlock? changed = Args.Target is { } target
            ? BlockProcess.ChangeBlockAt(target, Args.Block, Args.Source)
            : BlockProcess.ChangeBlock(AnyBlock, Args.Block, Args.Source);
        return changed == null ? [] : [changed];
    }
}
