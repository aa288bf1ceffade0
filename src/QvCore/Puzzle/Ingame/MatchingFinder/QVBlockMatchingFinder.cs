namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>
/// Answers every question about matches: where they stand, which blocks they take in and hit, and which moves the player has.
/// The shapes stand in the order of <see cref="QVBlockMatchType"/>, so that a larger one claims its blocks before a smaller one.
/// Areas do not include their end column and row, and are searched row by row.
/// </summary>
internal sealed partial class QVBlockMatchingFinder
{
    private static readonly QVCoordinate[] Sides = [new(-1, 0), new(1, 0), new(0, -1), new(0, 1)];

    private readonly QVBlockMatchBase[] _shapes = new QVBlockMatchBase[(int)QVBlockMatchType.MaxCount];
    private readonly MatchGrid _grid = new();

    private readonly QV3MBoard _board;

    public QVBlockMatchingFinder(QV3MBoard board)
    {
        _board = board;
        for (int i = 0; i < _shapes.Length; i++) _shapes[i] = QVBlockMatchFactory.Create((QVBlockMatchType)i, board)!;
    }

    public int MatchFinderCount => _shapes.Length;

    public QVBlockMatchBase? GetMatchFinderAt(int idx) => (uint)idx < (uint)_shapes.Length ? _shapes[idx] : null;

    /// <summary>Whether a match stands in the area.</summary>
    public bool IsExistMatch(int minX, int maxX, int minY, int maxY)
    {
        _grid.Read(_board, withProcessedBlocks: false);
        if (!_grid.HasMatch()) return false;

        for (int y = minY; y < maxY; y++)
        {
            for (int x = minX; x < maxX; x++)
            {
                if (IsMatchedAt(_board.GetBlock(x, y), QVBlockMatchType.Line2x2) || IsMatchedAt(_board.GetBlock(x, y), QVBlockMatchType.Line3)) return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Appends the cells where matches begin, first the squares, then the lines. Each block found keeps the ignore-process mark,
    /// so that a line yields only its first cell; the caller clears the marks.
    /// </summary>
    public void FindMinimumMatchCoordList(int startX, int endX, int startY, int endY, List<QVCoordinate> blockCoordList)
    {
        _grid.Read(_board, withProcessedBlocks: false);
        if (!_grid.HasMatch()) return;

        FindMatchStarts(QVBlockMatchType.Line2x2, new BoardArea(startX, endX, startY, endY), blockCoordList);
        FindMatchStarts(QVBlockMatchType.Line3, new BoardArea(startX, endX, startY, endY), blockCoordList);
    }

    /// <summary>
    /// Extends the blocks of a match by the lines that run through its cells. The halves of a line are walked apart,
    /// so only a half of three or more counts.
    /// </summary>
    public void FindAllMatchingBlockList(
        List<QVCoordinate> matchCoordList, QVCoordinate targetCoord, List<QV3MBlock> dstBlockList, List<QV3MBlock> recursiveMatchList, BlockType blockType)
    {
        FindMatchingBlockList(targetCoord, blockType, dstBlockList, recursiveMatchList);
        foreach (QVCoordinate offset in matchCoordList) FindMatchingBlockList(targetCoord + offset, blockType, dstBlockList, recursiveMatchList);
    }

    /// <summary>Appends the neighbours that the destruction of the block damages.</summary>
    public void FindAroundPossibleDamageBlockList(QV3MBlock? block, List<QV3MBlock> gimmickList)
    {
        if (block == null || !block.IsHpBlock()) return;

        foreach (QVCoordinate side in Sides)
        {
            QV3MBlock? neighbour = _board.GetBlock(block.GetCoord() + side);
            if (neighbour == null || neighbour.IsIgnoreProcessBlock()) continue;
            if (neighbour.IsPossibleDamageByArroundBlockDestroyed(block.GetBlockType())) gimmickList.Add(neighbour);
        }
    }

    /// <summary>Appends the neighbours that count the matches beside them.</summary>
    public void FindAroundPossibleIncreaseValue2AroundBlockMatch(QV3MBlock? block, List<QV3MBlock> gimmickList)
    {
        if (block == null) return;

        foreach (QVCoordinate side in Sides)
        {
            QV3MBlock? neighbour = _board.GetBlock(block.GetCoord() + side);
            if (neighbour != null && neighbour.IsIncreaseValue2AroundBlockMatch()) gimmickList.Add(neighbour);
        }
    }

    /// <summary>The block of a match that becomes the special block: one that the player moved, else the one that fell last.</summary>
    public QV3MBlock? FindMakeSpecielTargetBlock(QVCoordinate src, QVCoordinate dst, List<QV3MBlock>? blockList)
    {
        if (blockList == null) return null;

        QV3MBlock? srcBlock = _board.GetBlock(src);
        QV3MBlock? dstBlock = _board.GetBlock(dst);
        QV3MBlock? best = null;
        foreach (QV3MBlock block in blockList)
        {
            if (block.GetBlockTypeExt() == BlockTypeExt.ColorGem || block.IsDestroyCreateSpecialBlock() || block.IsCoveredBlock()) continue;
            if (block == srcBlock || block == dstBlock) return block;
            if (best == null || block.GetMergePoint() > best.GetMergePoint()) best = block;
        }

        return best;
    }

    /// <summary>
    /// No match begins at a block that nothing can free. A match with other blocks begins at one of those; one without any would stand for ever,
    /// and the turn with it.
    /// </summary>
    private bool IsMatchedAt(QV3MBlock? block, QVBlockMatchType shape) =>
        block != null && !block.IsUnBreakableCoveredTypeBlock() && _grid.Contains(block) && _shapes[(int)shape].IsComplete(_grid.Around(block.GetBlockType(), block.GetCoord()));

    private void FindMatchStarts(QVBlockMatchType shape, BoardArea area, List<QVCoordinate> blockCoordList)
    {
        for (int y = area.StartY; y < area.EndY; y++)
        {
            for (int x = area.StartX; x < area.EndX; x++)
            {
                QV3MBlock? block = _board.GetBlock(x, y);
                if (!IsMatchedAt(block, shape)) continue;

                block!.SetIgnoreProcessBlock(true);
                _grid.Remove(block);
                blockCoordList.Add(new QVCoordinate(x, y));
            }
        }
    }

    private void FindMatchingBlockList(QVCoordinate matchCoord, BlockType blockType, List<QV3MBlock> dstBlockList, List<QV3MBlock> recursiveMatchList)
    {
        foreach (QVCoordinate side in Sides)
        {
            QV3MBlockUtil.RecursiveAddSameBlockType(_board, matchCoord.x, matchCoord.y, side.x, side.y, blockType, recursiveMatchList);
            if (recursiveMatchList.Count > 2) QV3MBlockUtil.AddRangeBlockList(dstBlockList, recursiveMatchList);

            recursiveMatchList.Clear();
        }
    }
}
