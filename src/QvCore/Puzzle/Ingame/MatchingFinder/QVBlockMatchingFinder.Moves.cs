using System.Runtime.InteropServices;

namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>
/// The moves that the player has. A move is always one block going one cell onto a neighbour; the block that it swaps with has its own
/// moves. The list that a search returns stays as it is until the next search.
/// </summary>
internal sealed partial class QVBlockMatchingFinder
{
    private readonly List<QVPossibleMatchInfo> _possibleMatchInfoList = new(32);

    // Scratch lists of a search: the moves that match, the blocks that can make them or merge, and these blocks in the order of the records.
    private readonly List<Move> _moves = new(32);
    private readonly List<Mover> _movers = new(16);
    private readonly List<Mover> _orderedMovers = new(32);

    public void ClearPossibleMatchInfoList()
    {
        foreach (QVPossibleMatchInfo info in _possibleMatchInfoList) _board.EnqueueCache(info);

        _possibleMatchInfoList.Clear();
    }

    public void RemovePossibleMatchInfoAt(int index)
    {
        if ((uint)index >= (uint)_possibleMatchInfoList.Count) return;

        _board.EnqueueCache(_possibleMatchInfoList[index]);
        _possibleMatchInfoList.RemoveAt(index);
    }

    /// <summary>Whether the player has any move in the area.</summary>
    public bool IsExistMatchDepthFindAll(int startX, int endX, int startY, int endY)
    {
        ClearPossibleMatchInfoList();
        var area = new BoardArea(startX, endX, startY, endY);
        FindMoves(area);
        bool isFound = _moves.Count > 0;
        for (int i = 0; i < _movers.Count && !isFound; i++) isFound = FindMerges(_movers[i].Block, area);

        ClearPossibleMatchInfoList();
        _board.ClearProcessFlagsAllBlocks();
        return isFound;
    }

    /// <summary>Whether swapping two neighbours makes a match at either of them.</summary>
    public bool IsPossibleMatchSwapCoord(QVCoordinate srcCoord, QVCoordinate destCoord)
    {
        ClearPossibleMatchInfoList();
        QV3MBlock? src = _board.GetBlock(srcCoord);
        QV3MBlock? dest = _board.GetBlock(destCoord);
        if (src == null || dest == null || !src.IsPossibleSwapBlock()) return false;
        if (dest.GetBlockType() != BlockType.Empty && !dest.IsPossibleSwapBlock()) return false;

        _grid.Read(_board, withProcessedBlocks: true);
        return IsMatchingAt(src, destCoord) || IsMatchingAt(dest, srcCoord);
    }

    /// <summary>Whether the two cells hold special blocks that merge.</summary>
    public bool IsPossibleMergeSwapCoord(QVCoordinate srcCoord, QVCoordinate destCoord) =>
        _shapes[(int)QVBlockMatchType.Line2].IsPossibleMergeBlock(srcCoord, destCoord);

    /// <summary>The number of moves, one for each pattern that a block can complete. Special blocks that can merge keep the ignore-process mark.</summary>
    public int GetPossibleMatchCount(int startX, int endX, int startY, int endY) =>
        CountMoves(new BoardArea(startX, endX, startY, endY), onlySpecials: false);

    /// <summary>The number of those moves that make a special block.</summary>
    public int GetPossibleMatchCountSpecialBlocks(int startX, int endX, int startY, int endY) =>
        CountMoves(new BoardArea(startX, endX, startY, endY), onlySpecials: true);

    /// <summary>Every move with its rank. One swap can have several records.</summary>
    public List<QVPossibleMatchInfo> FindPossibleMatchInfoAll(int startX, int endX, int startY, int endY)
    {
        var area = new BoardArea(startX, endX, startY, endY);
        ClearPossibleMatchInfoList();
        FindMoves(area);
        OrderMovers(area);
        _board.ClearProcessFlagsAllBlocks();
        foreach (QVBlockMatchBase shape in _shapes)
        {
            foreach (Mover mover in CollectionsMarshal.AsSpan(_orderedMovers)) AddRecords(shape, mover, area);
        }

        foreach (QVPossibleMatchInfo info in _possibleMatchInfoList) SetImportantPoint(info);

        _board.ClearProcessFlagsAllBlocks();
        return _possibleMatchInfoList;
    }

    /// <summary>The same, but of each swap only the records of the best rank and, among them, of the larger shape.</summary>
    public List<QVPossibleMatchInfo> FindPossibleMatchInfoAllCheckOverlapCoord(int startX, int endX, int startY, int endY)
    {
        List<QVPossibleMatchInfo> infos = FindPossibleMatchInfoAll(startX, endX, startY, endY);
        for (int i = 0; i < infos.Count; i++)
        {
            if (infos[i].IsDeletePossibleMatchInfo) continue;

            for (int j = i + 1; j < infos.Count; j++) MarkWorse(infos[i], infos[j]);
        }

        for (int i = infos.Count - 1; i >= 0; i--)
        {
            if (infos[i].IsDeletePossibleMatchInfo) RemovePossibleMatchInfoAt(i);
        }

        return infos;
    }

    private static void MarkWorse(QVPossibleMatchInfo a, QVPossibleMatchInfo b)
    {
        bool isSameSwap = (a.SrcCell == b.SrcCell && a.DestCell == b.DestCell) || (a.SrcCell == b.DestCell && a.DestCell == b.SrcCell);
        if (!isSameSwap || b.IsDeletePossibleMatchInfo) return;

        int rank = a.MatchImportantPoint.CompareTo(b.MatchImportantPoint);
        if (rank == 0) rank = b.MatchType - a.MatchType;
        if (rank < 0) a.IsDeletePossibleMatchInfo = true;
        if (rank > 0) b.IsDeletePossibleMatchInfo = true;
    }

    private bool IsMatchingAt(QV3MBlock block, QVCoordinate target) =>
        block.IsPossibleMatchBlock() && block.IsMatchExtType()
        && IsMinimumComplete(_grid.AroundAfterMove(block.GetBlockType(), block.GetCoord(), target));

    private bool IsMinimumComplete(ulong around) =>
        _shapes[(int)QVBlockMatchType.Line3].IsComplete(around) || _shapes[(int)QVBlockMatchType.Line2x2].IsComplete(around);

    private int CountMoves(BoardArea area, bool onlySpecials)
    {
        ClearPossibleMatchInfoList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (area.Contains(block.GetCoord())) MarkMerges(block, area);
        }

        int count = onlySpecials ? 0 : _possibleMatchInfoList.Count;
        ClearPossibleMatchInfoList();

        FindMoves(area);
        foreach (Move move in CollectionsMarshal.AsSpan(_moves))
        {
            foreach (QVBlockMatchBase shape in _shapes)
            {
                if (!onlySpecials || shape.IsMakingSpecialBlock(move.Block.GetBlockType())) count += shape.CountComplete(move.Around);
            }
        }

        return count;
    }

    /// <summary>A special block that can merge is marked: it has no other moves, and no other block merges with it.</summary>
    private void MarkMerges(QV3MBlock block, BoardArea area)
    {
        if (FindMerges(block, area)) block.SetIgnoreProcessBlock(true);
    }

    private bool FindMerges(QV3MBlock block, BoardArea area) =>
        block.IsMergeableBlock() && block.IsPossibleSwapBlock() && block.IsPossibleMatchBlock()
        && _shapes[(int)QVBlockMatchType.Line2].FindPossibleMatchMergeList(
            block.GetCoord(), area.StartX, area.EndX, area.StartY, area.EndY, block.GetBlockTypeExt(), _possibleMatchInfoList);

    private void FindMoves(BoardArea area)
    {
        _moves.Clear();
        _movers.Clear();
        _grid.ReadMoves(_board);
        foreach (QV3MBlock block in _board.BlockList)
        {
            QVCoordinate cell = block.GetCoord();
            if (!area.Contains(cell) || !(_grid.IsMatchingMover(cell) || block.IsMergeableBlock())) continue;

            int firstMove = _moves.Count;
            for (int i = 0; i < MatchGrid.Moves.Length; i++)
            {
                QVCoordinate target = cell + MatchGrid.Moves[i];
                if (_grid.IsMatchingMove(cell, i) && area.Contains(target)) _moves.Add(new Move(block, target, _grid.AroundAfterMove(block.GetBlockType(), cell, target)));
            }

            _movers.Add(new Mover(block, firstMove, _moves.Count - firstMove));
        }
    }

    /// <summary>First the blocks that merge, then those that complete a square, then those that complete a line. A block can come three times.</summary>
    private void OrderMovers(BoardArea area)
    {
        _orderedMovers.Clear();
        foreach (QVBlockMatchBase shape in _shapes)
        {
            if (!shape.IsMinimumCheckType) continue;

            foreach (Mover mover in CollectionsMarshal.AsSpan(_movers))
            {
                if (HasMove(shape, mover, area)) _orderedMovers.Add(mover);
            }
        }

        ClearPossibleMatchInfoList();
    }

    private bool HasMove(QVBlockMatchBase shape, Mover mover, BoardArea area)
    {
        if (shape.MatchType == QVBlockMatchType.Line2) return FindMerges(mover.Block, area);

        foreach (Move move in MovesOf(mover))
        {
            if (shape.IsComplete(move.Around)) return true;
        }

        return false;
    }

    private void AddRecords(QVBlockMatchBase shape, Mover mover, BoardArea area)
    {
        if (shape.MatchType == QVBlockMatchType.Line2) MarkMerges(mover.Block, area);
        if (mover.Block.IsIgnoreProcessBlock()) return;

        foreach (Move move in MovesOf(mover))
        {
            shape.AddPossibleMatches(move.Around, move.Block.GetBlockType(), move.Block.GetCoord(), move.Target, _possibleMatchInfoList);
        }
    }

    private ReadOnlySpan<Move> MovesOf(Mover mover) => CollectionsMarshal.AsSpan(_moves).Slice(mover.FirstMove, mover.MoveCount);

    /// <summary>Ranks a move by the two highest extensions among its cells.</summary>
    private void SetImportantPoint(QVPossibleMatchInfo info)
    {
        BlockTypeExt highest = GetExt(info.SrcCell);
        BlockTypeExt second = BlockTypeExt.None;
        foreach (QVCoordinate offset in info.MatchCoordList)
        {
            BlockTypeExt ext = GetExt(info.MatCoordStandardCell + offset);
            if (ext > highest) (highest, ext) = (ext, highest);
            if (ext > second) second = ext;
        }

        info.SetMatchImportantPoint(CalculateMatchImportantPoint(highest));
        info.AddMatchImportantPoint(CalculateMatchImportantPoint(second));
    }

    private BlockTypeExt GetExt(QVCoordinate cell) => _board.GetBlock(cell)!.GetBlockTypeExt();

    /// <summary>
    /// Each extension from the stripes on counts ten times the one before. High extensions wrap around, and the order of moves keeps to that.
    /// </summary>
    private static int CalculateMatchImportantPoint(BlockTypeExt ext)
    {
        if (ext < BlockTypeExt.Horizontal) return 0;

        uint point = 1;
        for (BlockTypeExt i = BlockTypeExt.Horizontal; i < ext; i++) point = unchecked(point * 10);

        return unchecked((int)point);
    }

    /// <summary>A block going one cell, with the blocks of its kind that then surround it.</summary>
    private readonly record struct Move(QV3MBlock Block, QVCoordinate Target, ulong Around);

    /// <summary>A block with its part of the list of moves; a special block may have none and still merge.</summary>
    private readonly record struct Mover(QV3MBlock Block, int FirstMove, int MoveCount);
}
