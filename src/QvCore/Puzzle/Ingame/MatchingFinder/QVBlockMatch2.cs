/*
 * Finds merges of special blocks, either for one given pair of cells or by searching the four
 * neighbours of a cell. The base class gets no patterns, so its pattern tests find nothing and
 * results come only from the two overrides.
 */
namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Two special blocks side by side, which merge when they are swapped. No colours match here.</summary>
internal sealed class QVBlockMatch2(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Line2, [])
{
    private static readonly MatchPattern[] Neighbours = [new((1, 0)), new((-1, 0)), new((0, -1)), new((0, 1))];

    /// <summary>
    /// Gives merges a pass of their own when movers are ordered; without it, a block that merges
    /// but completes no line or square would get no record.
    /// </summary>
    public override bool IsMinimumCheckType => true;

    /// <summary>The blocks need not be neighbours; the caller passes such.</summary>
    public override bool IsPossibleMergeBlock(QVCoordinate moveSrcBlock, QVCoordinate moveDstBlock) =>
        IsMergeable(moveSrcBlock) && IsMergeable(moveDstBlock);

    public override bool FindPossibleMatchMergeList(
        QVCoordinate targetCoord, int startX, int endX, int startY, int endY, BlockTypeExt blockTypeExt, List<QVPossibleMatchInfo> possibleMatchInfoList)
    {
        if (!QV3MBlockUtil.IsMergeableType(blockTypeExt)) return false;

        bool isFound = false;
        foreach (MatchPattern neighbour in Neighbours)
        {
            QVCoordinate cell = targetCoord + neighbour.Offsets[0];
            if (cell.x < startX || cell.x >= endX || cell.y < startY || cell.y >= endY || !IsMergePartner(Board.GetBlock(cell))) continue;

            QVPossibleMatchInfo info = Board.CreatePossibleMatchInfo();
            info.Set(MatchType, null, 0, targetCoord, cell, neighbour.Offsets);
            // The offset counts from the searched block, not from the destination: for a block at
            // (3, 4) and offset (1, 0), ranking reads the partner at (4, 4).
            info.MatCoordStandardCell = targetCoord;
            possibleMatchInfoList.Add(info);
            isFound = true;
        }

        return isFound;
    }

    /// <summary>
    /// Stricter than IsMergeable: a partner found by the search must also be free to swap and
    /// match.
    /// </summary>
    private static bool IsMergePartner(QV3MBlock? block) =>
        block != null && block.IsMergeableBlock() && block.IsPossibleSwapBlock() && block.IsPossibleMatchBlock();

    private bool IsMergeable(QVCoordinate cell)
    {
        QV3MBlock? block = Board.GetBlock(cell);
        return block != null && block.IsMergeableBlock();
    }
}
