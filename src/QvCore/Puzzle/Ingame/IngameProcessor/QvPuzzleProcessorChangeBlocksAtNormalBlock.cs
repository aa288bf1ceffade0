/*
 * Leaves the choice of blocks to BlockProcess. Because leavesMove is true, the base class then
 * looks for a possible move and shuffles the board if the change has left none.
 */
namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Changes a number of random ordinary blocks of one colour.</summary>
internal sealed class QvPuzzleProcessorChangeBlocksAtNormalBlock(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsChangeBlocksAtNormalBlockType>(
        QvPuzzleProcessorType.ChangeBlocksAtNormalColorBlock, parts, leavesMove: true)
{
    private protected override long CreatedEntityId => Args.Source.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks() =>
        BlockProcess.ChangeBlocksInNormalBlock(Args.SearchType, Args.ChangeCount, Args.Block, Args.Source);
}
