using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Opens a turn: counters and marks of the last one go, and the board is shuffled until the player has a move.</summary>
internal sealed class QvPuzzleProcessorStartTurn(QvPuzzleProcessorParts parts) : QvPuzzleProcessor(QvPuzzleProcessorType.StartTurn, parts)
{
    private bool _shuffled;

    private protected override void Do_Enter(QvPuzzleProcessorArgs? args)
    {
        _shuffled = false;
        Board.ClearAllBlockMovePath();
        Board.ClearMergePointAndFlag();
        InputController.ResetInfoForStartTurn();
        InfoData.ResetCompleteTurnProcess();
        InfoData.ResetSpiderPropDamage();
        InfoData.ResetSwampDamage();
        ClearComboCount();
        InfoData.IncTurn();
    }

    private protected override void Do_Process()
    {
        // A shuffle that found no move has tried every sensible number of boards and said so. Trying again would only hold up the frame.
        if (_shuffled || IsMovePossible())
        {
            SetEndProcessFlag();
            return;
        }

        _shuffled = true;
        ShuffleWithFailMsg();
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgStartTurn());
}
