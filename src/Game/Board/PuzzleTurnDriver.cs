using QvCore.Puzzle.Ingame.IngameProcessor;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Board;

/// <summary>
/// Plays whole turns on a board that has no battle around it. The rules end every phase with a message; this answers each with the
/// next phase: match and fall until nothing matches, then each gimmick phase once, then the next turn. A skill counts as the turn's move.
/// </summary>
public sealed class PuzzleTurnDriver : QVMessageReceiverObject, IDisposable
{
    private readonly QVPuzzleSystem _puzzle;
    private GimmickPhase _nextGimmickPhase;

    public PuzzleTurnDriver(QVPuzzleSystem puzzle)
    {
        _puzzle = puzzle;
        foreach (MsgType type in Enum.GetValues<MsgType>()) RegistReceiver((int)type);
    }

    /// <summary>Every message of the rules, before it is answered.</summary>
    public event Action<QVMessagePacket>? Received;

    private enum GimmickPhase
    {
        CountTurns,
        MoveButterflies,
        Replicate,
        None,
    }

    /// <summary>Whether the turn waits for the player's move. A skill that starts at another time would run a second turn beside this one.</summary>
    public bool IsWaitingForInput =>
        _puzzle.Get_Current_Processor() is QvPuzzleProcessorInputIdle { IsEndProcess: false } && _puzzle.GetCurrentQueueInfo().Length == 0;

    /// <summary>Begins the first turn of a board that has just been set up. The others follow by themselves.</summary>
    public void StartTurn()
    {
        _nextGimmickPhase = GimmickPhase.CountTurns;
        _puzzle.StartTurn();
    }

    public void OnMessageProc(QVMessagePacket packet)
    {
        Received?.Invoke(packet);
        switch (packet)
        {
            case QVMsgUserInputSuccessSwap or QVMsgUserInputSuccessSkill or QVMsgEndFullstepDownBlocks or QVMsgEndMakeSpecialBlocks
                or QVMsgEndButterflyBlockMoveProcess or QVMsgEndForceShuffle:
                _puzzle.MatchBlocks();
                break;
            case QVMsgEndMatchBlocks { IsSuccessMatch: true } or QVMsgEndBlockTurnProcess { DestroyedBlockCount: > 0 }
                or QVMsgEndTopReachedBlockDestroyProcess or QVMsgEndSpecialBlocksDestroy
                or QVMsgEndSameColorBlocksDestroy or QVMsgEndSameExtBlocksAllDestroy:
                _puzzle.FullstepdownBlocks();
                break;
            case QVMsgEndMatchBlocks when _puzzle.GetTopRechedDestroyPossibleBlockCount() > 0:
                _puzzle.StartDestroyTopRechedBlockProcess();
                break;
            case QVMsgEndMatchBlocks or QVMsgEndBlockTurnProcess or QVMsgEndReplicateBlockProcess:
                if (!TryStartGimmickPhase()) _puzzle.EndTurn();
                break;
            case QVMsgSuccessEndTurn:
                StartTurn();
                break;
        }
    }

    private bool TryStartGimmickPhase()
    {
        while (_nextGimmickPhase != GimmickPhase.None)
        {
            switch (_nextGimmickPhase++)
            {
                case GimmickPhase.CountTurns when _puzzle.GetUseTurnBlockCount() > 0:
                    _puzzle.StartBlockTurnProcess();
                    return true;
                case GimmickPhase.MoveButterflies when _puzzle.GetButterFlyBlockCount() > 0:
                    _puzzle.StartButterflyMoveProcess();
                    return true;
                case GimmickPhase.Replicate when _puzzle.GetReplicapableBlockCount() > 0:
                    _puzzle.StartReplicateProcess();
                    return true;
            }
        }

        return false;
    }

    public void RegistReceiver(int msgType) => _puzzle.MessageDelivery.RegistReceiver(msgType, this);

    public void UnregistReceiver(int msgType) => _puzzle.MessageDelivery.UnregistReceiver(msgType, this);

    public void Dispose()
    {
        foreach (MsgType type in Enum.GetValues<MsgType>()) UnregistReceiver((int)type);
    }
}
