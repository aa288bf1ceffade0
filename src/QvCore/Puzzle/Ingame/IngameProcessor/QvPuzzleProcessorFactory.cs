/*
 * Maps a phase type to a new processor built on the shared parts. QvIngameProcess calls it once
 * for each type from StartTurn up to, but not including, MaxCount, and keeps the results in an
 * array indexed by type. One instance therefore serves every run of its phase and has to reset its
 * own state on entering.
 */
namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Makes the processor of each phase.</summary>
internal static class QvPuzzleProcessorFactory
{
    /// <summary>
    /// A type without an arm, such as None or MaxCount, gives null. The caller stores the result
    /// unchecked, so a new phase needs both an enum value below MaxCount and an arm here. If value
    /// 22 became a phase and MaxCount 23, a missing arm would show only when that phase is entered.
    /// </summary>
    public static QvPuzzleProcessor? CreateProcessor(QvPuzzleProcessorType type, QvPuzzleProcessorParts parts) => type switch
    {
        QvPuzzleProcessorType.StartTurn => new QvPuzzleProcessorStartTurn(parts),
        QvPuzzleProcessorType.FullstepDownBlocks => new QvPuzzleProcessorFullstepDownBlocks(parts),
        QvPuzzleProcessorType.MatchBlocks => new QvPuzzleProcessorMatchBlocks(parts),
        QvPuzzleProcessorType.MakeSpecialBlocks => new QvPuzzleProcessorMakeSpecialBlocks(parts),
        QvPuzzleProcessorType.InputIdle => new QvPuzzleProcessorInputIdle(parts),
        QvPuzzleProcessorType.TurnProcess => new QvPuzzleProcessorBlockTurnProcess(parts),
        QvPuzzleProcessorType.DestroyAllSpecialBlocks => new QvPuzzleProcessorDestroyAllSpecialBlocks(parts),
        QvPuzzleProcessorType.Destroy_SameColorBlocks => new QvPuzzleProcessorDestroySameBlocks(parts),
        QvPuzzleProcessorType.ChangeBlockColorAll => new QvPuzzleProcessorChangeBlockColorAll(parts),
        QvPuzzleProcessorType.CreateGimickBlockBySkill => new QvPuzzleProcessorCreateGimickBlockBySkill(parts),
        QvPuzzleProcessorType.AutoMatchTimes => new QvPuzzleProcessorAutoMatchTimes(parts),
        QvPuzzleProcessorType.AutoPlayMatch => new QvPuzzleProcessorAutoPlayMatch(parts),
        QvPuzzleProcessorType.EndTurn => new QvPuzzleProcessorEndTurn(parts),
        QvPuzzleProcessorType.PlayCommandData => new QvPuzzleProcessorPlayCommandData(parts),
        QvPuzzleProcessorType.ForceShuffle => new QvPuzzleProcessorForceShuffle(parts),
        QvPuzzleProcessorType.ButterflyMove => new QvPuzzleProcessorButterFlyBlockMove(parts),
        QvPuzzleProcessorType.Replicate => new QvPuzzleProcessorReplicateBlocks(parts),
        QvPuzzleProcessorType.ChangeBlocksAtNormalColorBlock => new QvPuzzleProcessorChangeBlocksAtNormalBlock(parts),
        QvPuzzleProcessorType.TopReachedBlockDestroy => new QvPuzzleProcessorTopRechedBlockDestroy(parts),
        QvPuzzleProcessorType.DestroySameExtBlocksAll => new QvPuzzleProcessorDestroySameExtBlocksAll(parts),
        QvPuzzleProcessorType.ChangeBlocksStripeStripe => new QvPuzzleProcessorChangeBlocksStripeStripe(parts),
        _ => null,
    };
}
