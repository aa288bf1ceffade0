/*
 * Makes one destroy call for all special blocks, ends in that same step, and sends the call's
 * result when the phase is left.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Fires every special block on the board.</summary>
internal sealed class QvPuzzleProcessorDestroyAllSpecialBlocks(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.DestroyAllSpecialBlocks, parts)
{
    /// <summary>
    /// Reset in Begin because the processor is used again; it stays false if the destroy call
    /// throws.
    /// </summary>
    private bool _isSuccess;

    private protected override void Begin(QvPuzzleProcessorArgs? args) => _isSuccess = false;

    private protected override bool Execute()
    {
        _isSuccess = BlockProcess.DestroySpecialBlockAll();
        return false;
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgEndSpecialBlocksDestroy { IsSuccess = _isSuccess });
}
