/*
 * Hands the colour from the arguments to the block process in a single step and announces the end
 * when the phase is left.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Destroys every block of one colour.</summary>
internal sealed class QvPuzzleProcessorDestroySameBlocks(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.Destroy_SameColorBlocks, parts)
{
    private QvPuzzleProcessorArgsDestroySameColorBlocks _args = null!;

    /// <summary>
    /// The phase needs its own arguments: another type fails in this cast, while null passes it and
    /// fails in Execute.
    /// </summary>
    private protected override void Begin(QvPuzzleProcessorArgs? args) => _args = (QvPuzzleProcessorArgsDestroySameColorBlocks)args!;

    private protected override bool Execute()
    {
        BlockProcess.Process_DestroySameColorBlock(_args.TargetColor);
        return false;
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgEndSameColorBlocksDestroy { IsSuccess = true });
}
