/*
 * Ends on its first step without touching the board, and reads the combo count only on leaving,
 * when the message is sent.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Closes a turn and reports its combo.</summary>
internal sealed class QvPuzzleProcessorEndTurn(QvPuzzleProcessorParts parts) : QvPuzzleProcessor(QvPuzzleProcessorType.EndTurn, parts)
{
    private protected override void Do_Process() => SetEndProcessFlag();

    private protected override void Do_Exit() => Messages.Send(new QVMsgSuccessEndTurn { ComboCount = InfoData.MatchComboCount });
}
