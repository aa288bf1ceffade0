/*
 * Runs the whole fall in its first step, then returns true so that the phase stays open for a
 * further step before its message.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Lets the blocks fall and new ones enter.</summary>
internal sealed class QvPuzzleProcessorFullstepDownBlocks(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.FullstepDownBlocks, parts)
{
    private protected override bool Execute()
    {
        FullStepDown();
        return true;
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgEndFullstepDownBlocks());
}
