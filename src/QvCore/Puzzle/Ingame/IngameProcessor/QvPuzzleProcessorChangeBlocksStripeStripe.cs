namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Changes the ordinary blocks of the row and the column through a cell.</summary>
internal sealed class QvPuzzleProcessorChangeBlocksStripeStripe(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsChangeBlocksStripeStripe>(QvPuzzleProcessorType.ChangeBlocksStripeStripe, parts)
{
    private protected override long CreatedEntityId => Args.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks() =>
        BlockProcess.ChangeBlocksInNormalBlockStripeStripe(
            Args.ChunkType, Args.SrcCoordinate, Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03,
            Args.StartDelayTime, Args.TimeIntervalPerBlock, Args.CreatedEntityId);
}
