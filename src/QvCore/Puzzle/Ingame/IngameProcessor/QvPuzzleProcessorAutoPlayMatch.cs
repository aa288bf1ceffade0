using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The automatic player: makes the best move that the board offers and resolves it.</summary>
internal sealed class QvPuzzleProcessorAutoPlayMatch(QvPuzzleProcessorParts parts) : QvPuzzleProcessor(QvPuzzleProcessorType.AutoPlayMatch, parts)
{
    private const float SwapDelaySeconds = 0.6f;

    private State _state;
    private bool _isSuccess;

    private enum State
    {
        ShuffleIfNeeded,
        Move,
        Match,
    }

    private protected override void Do_Enter(QvPuzzleProcessorArgs? args)
    {
        _state = State.ShuffleIfNeeded;
        _isSuccess = false;
    }

    private protected override void Do_Process()
    {
        switch (_state)
        {
            case State.ShuffleIfNeeded:
                _state = State.Move;
                if (BlockProcess.GetMatchInfoListForAutoplay().Count == 0) ShuffleWithFailMsg();
                break;

            case State.Move:
                _state = State.Match;

                // A board without a move after the shuffle has none at all, and the shuffle has said so.
                if (!TryMove()) SetEndProcessFlag();
                break;

            default:
                SetEndProcessFlag();
                _isSuccess = Match();
                break;
        }
    }

    private bool TryMove()
    {
        InputController.SetCurrTurnInputEnd(TurnEndType.EndTurnByInput);
        List<QVPossibleMatchInfo> moves = BlockProcess.GetMatchInfoListForAutoplay();
        if (moves.Count == 0) return false;

        // The lowest shape is the best: merges come first, then the large matches, taps last. The first of equals is taken.
        QVPossibleMatchInfo best = moves[0];
        for (int i = 1; i < moves.Count; i++)
        {
            if (moves[i].MatchType < best.MatchType) best = moves[i];
        }

        QVCoordinate source = best.SrcCell;
        QVCoordinate target = best.DestCell;
        uint sourceId = Board.GetBlock(source.x, source.y)!.GetID();
        uint targetId = Board.GetBlock(target.x, target.y)!.GetID();
        if (source == target)
        {
            SendExecutedCommand(QvInputCommandType.SelectBlock, targetId);
            InputController.SetSelectInfo(target);
            return true;
        }

        // Two special blocks that merge stay where they are, as in a player's swap. Otherwise a replay of this move would end differently.
        if (!MatchingFinder.IsPossibleMergeSwapCoord(source, target))
        {
            if (!Board.SwapBlock(source.x, source.y, target.x, target.y)) return false;
            RenderProcess.PlaySwapSuccessDirect(sourceId, targetId, SwapDelaySeconds);
        }

        InputController.AddSwapInfo(source, target);
        SendExecutedCommand(QvInputCommandType.SwapBlock, sourceId, targetId);
        return true;
    }

    private protected override void Do_Exit() => Messages.Send(new QVMsgEndMatchBlocks { IsSuccessMatch = _isSuccess });
}
