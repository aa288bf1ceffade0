using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Lets swamps and spider webs spread, unless the player has hit one of each in this turn.</summary>
internal sealed class QvPuzzleProcessorReplicateBlocks(QvPuzzleProcessorParts parts) : QvPuzzleTaskProcessor(QvPuzzleProcessorType.Replicate, parts)
{
    private bool _isSuccess;

    private protected override void Begin(QvPuzzleProcessorArgs? args) => _isSuccess = false;

    private protected override bool Execute()
    {
        if (InfoData.SwampBlockDamaged && InfoData.SpiderPropDamaged) return false;
        _isSuccess = BlockProcess.ProcessSwamp();
        _isSuccess |= BlockProcess.Process_SpiderWeb();
        if (_isSuccess && !IsMovePossible()) ShuffleWithFailMsg();
        return false;
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgEndReplicateBlockProcess { IsSuccess = _isSuccess });
}
