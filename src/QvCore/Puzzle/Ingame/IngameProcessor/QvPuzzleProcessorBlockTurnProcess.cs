using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Counts the turns of the gimmick blocks down, once in a turn, and removes those that have run out.</summary>
internal sealed class QvPuzzleProcessorBlockTurnProcess(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.TurnProcess, parts)
{
    private bool _isSuccess;
    private int _destroyedBlockCount;

    private protected override void Begin(QvPuzzleProcessorArgs? args)
    {
        _isSuccess = false;
        _destroyedBlockCount = 0;
    }

    private protected override bool Execute()
    {
        if (InfoData.IsCompleteTurnProcess) return false;
        InfoData.SetCompleteTurnProcessEndFlag();
        _destroyedBlockCount = BlockProcess.Process_GimmickTurnDecrease();
        _isSuccess = true;
        return false;
    }

    private protected override void Do_Exit() =>
        Messages.Send(new QVMsgEndBlockTurnProcess { DestroyedBlockCount = _destroyedBlockCount, IsSuccess = _isSuccess });
}
