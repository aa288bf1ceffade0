/*
 * Runs one match, remembers its outcome, and reports it with the combo count on leaving.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Resolves the player's input or a cascade.</summary>
internal sealed class QvPuzzleProcessorMatchBlocks(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.MatchBlocks, parts)
{
    private QvMatchResultType _result;

    /// <summary>
    /// None counts as no success in Do_Exit, so a match that throws also ends the combo.
    /// </summary>
    private protected override void Begin(QvPuzzleProcessorArgs? args) => _result = QvMatchResultType.None;

    private protected override bool Execute()
    {
        _result = Match() ? QvMatchResultType.Success : QvMatchResultType.Faield;
        return true;
    }

    private protected override void Do_Exit()
    {
        bool isSuccess = _result == QvMatchResultType.Success;
        // Cleared before the message is built, so a failed match does not report the old combo.
        if (!isSuccess) InfoData.ClearMatchComboCount();
        Messages.Send(new QVMsgEndMatchBlocks { IsSuccessMatch = isSuccess, MatchComboCount = InfoData.MatchComboCount });
    }
}
