/*
 * Passes both colours on to BlockProcess; the base class reports the returned blocks. With
 * leavesMove left false, no shuffle follows even when no move remains.
 */
namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Turns every block of one colour into another colour.</summary>
internal sealed class QvPuzzleProcessorChangeBlockColorAll(QvPuzzleProcessorParts parts)
    : QvPuzzleBlockChangeProcessor<QvPuzzleProcessorArgsChangeBlockColorAll>(QvPuzzleProcessorType.ChangeBlockColorAll, parts)
{
    private protected override long CreatedEntityId => Args.Source.CreatedEntityId;

    private protected override List<QV3MBlock> ChangeBlocks() => BlockProcess.ChangeBlockSameColor(Args.FromColor, Args.ToColor, Args.Source);
}
