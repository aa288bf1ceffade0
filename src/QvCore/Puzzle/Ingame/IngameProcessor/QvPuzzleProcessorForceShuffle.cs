/*
 * Shuffles in its first step, then returns true so that the phase lasts until a further step,
 * after which the end is announced.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Shuffles the board because a skill asks for it.</summary>
internal sealed class QvPuzzleProcessorForceShuffle(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.ForceShuffle, parts)
{
    private protected override bool Execute()
    {
        ShuffleOnSkillUsing();
        return true;
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgEndForceShuffle());
}
