namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>
/// The moves that the player has. A move is always one block going one cell onto a neighbour; the block that it swaps with has its own
/// moves. The list that a search returns stays as it is until the next search.
/// </summary>
public sealed partial class QVBlockMatchingFinder
{
    private static readonly QVCoordinate[] Moves = [new(0, 1), new(0, -1), new(1, 0), new(-1, 0)];

    private readonly List<QVCoordinate> _firstFindMatchCoordList = new(16);
    private readonly List<QVPossibleMatchInfo> _possibleMatchInfoList = new(32);

    // For each cell and each of its four moves: what surrounds the block afterwards, or 0 when the move makes no match.
    private ulong[] _aroundAfterMove = [];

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
        bool isFound = HasMove(new BoardArea(startX, endX, startY, endY));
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
        return (CanMatch(src) && GetAroundAfterMove(src, destCoord) != 0) || (CanMatch(dest) && GetAroundAfterMove(dest, srcCoord) != 0);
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
        ClearPossibleMatchInfoList();
        FindMovingCells(new BoardArea(startX, endX, startY, endY));
        _board.ClearProcessFlagsAllBlocks();
        ClearPossibleMatchInfoList();
        foreach (QVBlockMatchBase shape in _shapes)
        {
            foreach (QVCoordinate cell in _firstFindMatchCoordList) AddMoves(shape, cell, new BoardArea(startX, endX, startY, endY));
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

    private static bool CanMatch(QV3MBlock block) => block.IsPossibleMatchBlock() && block.IsMatchExtType();

    private static bool CanMove(QV3MBlock? block) => block != null && block.IsPossibleSwapBlock() && CanMatch(block);

    private static void MarkWorse(QVPossibleMatchInfo a, QVPossibleMatchInfo b)
    {
        bool isSameSwap = (a.SrcCell == b.SrcCell && a.DestCell == b.DestCell) || (a.SrcCell == b.DestCell && a.DestCell == b.SrcCell);
        if (!isSameSwap || b.IsDeletePossibleMatchInfo) return;

        int rank = a.MatchImportantPoint.CompareTo(b.MatchImportantPoint);
        if (rank == 0) rank = b.MatchType - a.MatchType;
        if (rank < 0) a.IsDeletePossibleMatchInfo = true;
        if (rank > 0) b.IsDeletePossibleMatchInfo = true;
    }

    /// <summary>Ranks a special or a gimmick: ten times more for each extension. High extensions wrap around, which the order of moves relies on.</summary>
    private static int CalculateMatchImportantPoint(BlockTypeExt ext)
    {
        if (ext < BlockTypeExt.Horizontal) return 0;

        uint point = 1;
        for (BlockTypeExt i = BlockTypeExt.Horizontal; i < ext; i++) point = unchecked(point * 10);

        return unchecked((int)point);
    }

    private bool HasMove(BoardArea area)
    {
        _grid.Read(_board, withProcessedBlocks: true);
        for (int y = area.StartY; y < area.EndY; y++)
        {
            for (int x = area.StartX; x < area.EndX; x++)
            {
                QV3MBlock? block = _board.GetBlock(x, y);
                if (!CanMove(block)) continue;
                if (FindMerges(block!, area)) return true;

                foreach (QVCoordinate move in Moves)
                {
                    if (GetAroundAfterMove(block!, move, area) != 0) return true;
                }
            }
        }

        return false;
    }

    private bool FindMerges(QV3MBlock block, BoardArea area) =>
        _shapes[(int)QVBlockMatchType.Line2].FindPossibleMatchMergeList(
            block.GetCoord(), area.StartX, area.EndX, area.StartY, area.EndY, block.GetBlockTypeExt(), _possibleMatchInfoList);

    private ulong GetAroundAfterMove(QV3MBlock block, QVCoordinate move, BoardArea area)
    {
        QVCoordinate target = block.GetCoord() + move;
        if (!area.Contains(target)) return 0;

        QV3MBlock? other = _board.GetBlock(target);
        return other != null && other.IsPossibleSwapBlock() ? GetAroundAfterMove(block, target) : 0;
    }

    /// <summary>What surrounds the block once it has moved, or 0 when it matches nothing there: every shape contains a line of three or a square.</summary>
    private ulong GetAroundAfterMove(QV3MBlock block, QVCoordinate target)
    {
        ulong around = _grid.AroundAfterMove(block.GetBlockType(), block.GetCoord(), target);
        return _shapes[(int)QVBlockMatchType.Line3].IsComplete(around) || _shapes[(int)QVBlockMatchType.Line2x2].IsComplete(around) ? around : 0;
    }

    private int CountMoves(BoardArea area, bool onlySpecials)
    {
        ClearPossibleMatchInfoList();
        MarkMerges(area);
        int count = onlySpecials ? 0 : _possibleMatchInfoList.Count;
        ClearPossibleMatchInfoList();

        _grid.Read(_board, withProcessedBlocks: true);
        for (int y = area.StartY; y < area.EndY; y++)
        {
            for (int x = area.StartX; x < area.EndX; x++)
            {
                QV3MBlock? block = _board.GetBlock(x, y);
                if (CanMove(block)) count += CountMoves(block!, area, onlySpecials);
            }
        }

        return count;
    }

    private int CountMoves(QV3MBlock block, BoardArea area, bool onlySpecials)
    {
        int count = 0;
        foreach (QVCoordinate move in Moves)
        {
            ulong around = GetAroundAfterMove(block, move, area);
            if (around == 0) continue;

            foreach (QVBlockMatchBase shape in _shapes)
            {
                if (!onlySpecials || shape.IsMakingSpecialBlock(block.GetBlockType())) count += shape.CountComplete(around);
            }
        }

        return count;
    }

    /// <summary>A special block that can merge is marked: it has no other moves, and no other block merges with it.</summary>
    private void MarkMerges(BoardArea area)
    {
        for (int y = area.StartY; y < area.EndY; y++)
        {
            for (int x = area.StartX; x < area.EndX; x++)
            {
                QV3MBlock? block = _board.GetBlock(x, y);
                if (CanMove(block) && FindMerges(block!, area)) block!.SetIgnoreProcessBlock(true);
            }
        }
    }

    /// <summary>Lists the cells with a merge, then those with a square, then those with a line. A cell can stand in the list three times.</summary>
    private void FindMovingCells(BoardArea area)
    {
        _firstFindMatchCoordList.Clear();
        ReadMoves(area);
        foreach (QVBlockMatchBase shape in _shapes)
        {
            if (!shape.IsMinimumCheckType) continue;

            for (int y = area.StartY; y < area.EndY; y++)
            {
                for (int x = area.StartX; x < area.EndX; x++)
                {
                    if (HasMove(shape, x, y, area)) _firstFindMatchCoordList.Add(new QVCoordinate(x, y));
                }
            }
        }
    }

    private void ReadMoves(BoardArea area)
    {
        if (_aroundAfterMove.Length < _board.BlockCount * Moves.Length) _aroundAfterMove = new ulong[_board.BlockCount * Moves.Length];

        _grid.Read(_board, withProcessedBlocks: true);
        for (int y = area.StartY; y < area.EndY; y++)
        {
            for (int x = area.StartX; x < area.EndX; x++)
            {
                QV3MBlock? block = _board.GetBlock(x, y);
                bool canMove = CanMove(block);
                Span<ulong> arounds = GetArounds(x, y);
                for (int i = 0; i < Moves.Length; i++) arounds[i] = canMove ? GetAroundAfterMove(block!, Moves[i], area) : 0;
            }
        }
    }

    private Span<ulong> GetArounds(int x, int y) => _aroundAfterMove.AsSpan((x + y * _board.MaxWidth) * Moves.Length, Moves.Length);

    private bool HasMove(QVBlockMatchBase shape, int x, int y, BoardArea area)
    {
        if (shape.MatchType == QVBlockMatchType.Line2) return CanMove(_board.GetBlock(x, y)) && FindMerges(_board.GetBlock(x, y)!, area);

        foreach (ulong around in GetArounds(x, y))
        {
            if (around != 0 && shape.IsComplete(around)) return true;
        }

        return false;
    }

    private void AddMoves(QVBlockMatchBase shape, QVCoordinate cell, BoardArea area)
    {
        QV3MBlock block = _board.GetBlock(cell)!;
        if (block.IsIgnoreProcessBlock()) return;

        if (shape.MatchType == QVBlockMatchType.Line2)
        {
            if (FindMerges(block, area)) block.SetIgnoreProcessBlock(true);

            return;
        }

        Span<ulong> arounds = GetArounds(cell.x, cell.y);
        for (int i = 0; i < Moves.Length; i++)
        {
            if (arounds[i] != 0) shape.AddPossibleMatches(arounds[i], block.GetBlockType(), cell, cell + Moves[i], _possibleMatchInfoList);
        }
    }

    /// <summary>Ranks a move by the two highest extensions among its cells.</summary>
    private void SetImportantPoint(QVPossibleMatchInfo info)
    {
        BlockTypeExt highest = GetExt(info.SrcCell);
        BlockTypeExt second = BlockTypeExt.None;
        foreach (QVCoordinate offset in info.MatchCoordList)
        {
            BlockTypeExt ext = GetExt(info.MatCoordStandardCell + offset);
            second = Max(second, ext > highest ? highest : ext);
            highest = Max(highest, ext);
        }

        info.SetMatchImportantPoint(CalculateMatchImportantPoint(highest));
        info.AddMatchImportantPoint(CalculateMatchImportantPoint(second));
    }

    private BlockTypeExt GetExt(QVCoordinate cell)
    {
        QV3MBlock? block = _board.GetBlock(cell);
        return block == null ? BlockTypeExt.None : block.GetBlockTypeExt();
    }

    private static BlockTypeExt Max(BlockTypeExt a, BlockTypeExt b) => a > b ? a : b;
}
