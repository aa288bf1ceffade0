namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Changes the ordinary blocks of the row and the column through a cell.</summary>
internal sealed class QvPuzzleProcessorChangeBlocksStripeStripe(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsChangeBlocksStripeStripe>(QvPuzzleProcessorType.ChangeBlocksStripeStripe, parts)
{
    private protected override long CreatedEntityId => Args.Source.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks() =>
        BlockProcess.ChangeBlocksInNormalBlockStripeStripe(Args.SrcCoordinate, Args.SecondsPerBlock, Args.Block, Args.Source);
}
