namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Changes a number of random ordinary blocks of one colour.</summary>
internal sealed class QvPuzzleProcessorChangeBlocksAtNormalBlock(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsChangeBlocksAtNormalBlockType>(
        QvPuzzleProcessorType.ChangeBlocksAtNormalColorBlock, parts, leavesMove: true)
{
    private protected override long CreatedEntityId => Args.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks() =>
        BlockProcess.ChangeBlocksInNormalBlock(
            Args.ChunkType, Args.StartDelayTime, Args.SearchType, Args.ChangeCount,
            Args.BlockType, Args.BlockTypeExt, Args.Hp, Args.Value01, Args.Value02, Args.Value03, Args.CreatedEntityId,
            Args.EffectStartWorldPositionX, Args.EffectStartWorldPositionY);
}
