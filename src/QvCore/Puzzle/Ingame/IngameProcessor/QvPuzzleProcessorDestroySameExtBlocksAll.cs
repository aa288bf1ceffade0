/*
 * Clears the process flags of the whole board, then starts one destruction described by the
 * arguments, and repeats the extensions in the end message.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Destroys every block of the given extensions, from one cell outwards.</summary>
internal sealed class QvPuzzleProcessorDestroySameExtBlocksAll(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.DestroySameExtBlocksAll, parts)
{
    private QvPuzzleProcessorArgsDestroySameExtBlocksAll _args = null!;

    /// <summary>
    /// The arguments are kept for the whole phase, since Do_Exit reads the extensions again.
    /// </summary>
    private protected override void Begin(QvPuzzleProcessorArgs? args) => _args = (QvPuzzleProcessorArgsDestroySameExtBlocksAll)args!;

    private protected override bool Execute()
    {
        // This must come before the destruction, which would otherwise start with flags left by
        // earlier work.
        Board.ClearProcessFlagsAllBlocks();
        BlockProcess.Process_DestroySameExtBlock(
            _args.TargetExtTypes, _args.DestroyStartCoordinate, _args.DestroyInterval, _args.DestroyIntervalAcc);
        return false;
    }

    private protected override void Do_Exit() =>
        Messages.Send(new QVMsgEndSameExtBlocksAllDestroy { IsSuccess = true, BlockTypeExts = _args.TargetExtTypes });
}
