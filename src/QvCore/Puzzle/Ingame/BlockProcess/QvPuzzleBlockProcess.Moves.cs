using QvCore.Puzzle.Ingame.MatchingFinder;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Moves that the player could make: the hint after a pause, and the choices of automatic play.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private static readonly List<QVCoordinate> NoCells = [];

    private readonly List<QVCoordinate> _hintCells = new(64);
    private readonly List<QVPossibleMatchInfoForAI> _automaticMoves = new(4);
    private int _hintIndex;

    /// <summary>Shows the next of the possible moves as a hint.</summary>
    public void ProcessPossibleMatchFindAll(int startX, int endX, int startY, int endY)
    {
        List<QVPossibleMatchInfo> moves = FindMoves(startX, endX, startY, endY);
        if (moves.Count > 0)
        {
            // The index rises first, so after a reset the second move is the first to be shown.
            _hintIndex++;
            if (_hintIndex >= moves.Count) _hintIndex = 0;
            ShowPossibleMatchUI(moves[_hintIndex]);
        }
        _finder.ClearPossibleMatchInfoList();
    }

    /// <summary>Every move of the board, taps on special blocks included. The list is the finder's, valid until its next search.</summary>
    public List<QVPossibleMatchInfo> GetMatchInfoListForAutoplay() => FindMoves(_board.StartX, _board.EndX, _board.StartY, _board.EndY);

    /// <summary>
    /// Chooses up to <paramref name="matchCount"/> swaps whose matches share no block, the largest shapes first.
    /// The blocks of the chosen matches keep their ignore-match mark, so that the next call chooses others.
    /// </summary>
    public List<QVPossibleMatchInfoForAI> GetMatchInfoListForAutoMatching(int matchCount)
    {
        _automaticMoves.Clear();
        for (int i = 0; i < matchCount; i++)
        {
            QVPossibleMatchInfo? move = FindLargestMatch();
            if (move == null) break;
            QVCoordinate src = move.SrcCell;
            QVCoordinate dest = move.DestCell;
            if (BlockAt(src)!.IsIgnoreMatchBlock() || BlockAt(dest)!.IsIgnoreMatchBlock()) continue;

            _automaticMoves.Add(new QVPossibleMatchInfoForAI { SrcCoord = src, DestCoord = dest });
            _board.SwapBlock(src.x, src.y, dest.x, dest.y);
            foreach (QV3MBlock block in FindMatchBlockListRecursive(src, dest)) block.SetIgnoreMatchBlock(true);
            _board.SwapBlock(src.x, src.y, dest.x, dest.y);
            _finder.ClearPossibleMatchInfoList();
        }
        _board.ClearProcessFlagsAllBlocks();
        return _automaticMoves;
    }

    private List<QVPossibleMatchInfo> FindMoves(int startX, int endX, int startY, int endY)
    {
        List<QVPossibleMatchInfo> moves = _finder.FindPossibleMatchInfoAllCheckOverlapCoord(startX, endX, startY, endY);
        foreach (QV3MBlock block in FindBlocks(startX, endX, startY, endY))
        {
            if (!block.IsPossibleSelectActiveBlock()) continue;
            QVPossibleMatchInfo tap = _board.CreatePossibleMatchInfo();
            tap.Set(QVBlockMatchType.MaxCount, null, 0, block.GetCoord(), block.GetCoord(), NoCells);
            tap.IsActiveSelectBlock = true;
            moves.Add(tap);
        }
        return moves;
    }

    private void ShowPossibleMatchUI(QVPossibleMatchInfo move)
    {
        _hintCells.Clear();
        foreach (QVCoordinate offset in move.MatchCoordList) _hintCells.Add(move.MatCoordStandardCell + offset);
        _render.PlayPossibleMatchUI(move.SrcCell, move.DestCell, _hintCells, move.MatchType, move.IsActiveSelectBlock);
        _render.Update();
    }

    private QVPossibleMatchInfo? FindLargestMatch()
    {
        QVPossibleMatchInfo? largest = null;
        foreach (QVPossibleMatchInfo move in _finder.FindPossibleMatchInfoAllCheckOverlapCoord(_board.StartX, _board.EndX, _board.StartY, _board.EndY))
        {
            if (move.MatchType == QVBlockMatchType.Line2) continue;
            if (largest == null || move.MatchType < largest.MatchType) largest = move;
        }
        return largest;
    }

    /// <summary>The blocks that match after a swap of two cells; a block may be listed more than once.</summary>
    private List<QV3MBlock> FindMatchBlockListRecursive(QVCoordinate moveSrcBlockCoord, QVCoordinate moveDstBlockCoord)
    {
        List<QV3MBlock> matched = _lists.GetCurrCacheBlockList();
        for (int i = 0; i < _finder.MatchFinderCount; i++)
        {
            QVBlockMatchBase shape = _finder.GetMatchFinderAt(i)!;
            AddMatch(shape, BlockAt(moveSrcBlockCoord)!, matched);
            AddMatch(shape, BlockAt(moveDstBlockCoord)!, matched);
        }
        return matched;
    }

    private void AddMatch(QVBlockMatchBase shape, QV3MBlock target, List<QV3MBlock> matched)
    {
        List<QVCoordinate>? offsets = shape.FindMatchBlock(target.GetCoord(), target.GetBlockType());
        if (offsets != null) matched.AddRange(GetRecursiveMatchBlockList(target, offsets));
    }

    /// <summary>The blocks of a match, with those of the lines that run through it.</summary>
    private List<QV3MBlock> GetRecursiveMatchBlockList(QV3MBlock target, List<QVCoordinate> matchCoordList)
    {
        List<QV3MBlock> matched = _lists.GetCurrCacheBlockList();
        AddShape(target, matchCoordList, matched);
        _finder.FindAllMatchingBlockList(matchCoordList, target.GetCoord(), matched, _lists.GetCurrCacheBlockList(), target.GetBlockType());
        return matched;
    }
}
