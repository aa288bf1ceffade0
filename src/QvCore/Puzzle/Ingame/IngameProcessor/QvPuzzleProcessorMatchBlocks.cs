using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Resolves the player's input or a cascade.</summary>
internal sealed class QvPuzzleProcessorMatchBlocks(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.MatchBlocks, parts)
{
    private bool _isSuccess;

    private protected override void Begin(QvPuzzleProcessorArgs? args) => _isSuccess = false;

    private protected override bool Execute()
    {
        _isSuccess = Match();
        return true;
    }

    private protected override void Do_Exit()
    {
        if (!_isSuccess) InfoData.ClearMatchComboCount();
        Messages.Send(new QVMsgEndMatchBlocks { IsSuccessMatch = _isSuccess, MatchComboCount = InfoData.MatchComboCount });
    }
}
