/*
 * Decides by counting, without trying arrangements, whether a shuffle can lead to a match. For
 * each block type, every swappable cell is tried as the target, its four neighbours as the block
 * moved in, and the Line3 and Line2x2 patterns as the match. A try succeeds when the shuffle
 * blocks of that type suffice for the mover and the pattern.
 */
namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>What a shuffle can achieve.</summary>
internal sealed partial class QVBlockMatchingFinder
{
    /// <summary>
    /// Whether the marked blocks can stand so that a swap matches. It asks for the cells and the colours that such a move takes,
    /// and so tells in an instant what thousands of shuffles would only suggest.
    /// </summary>
    internal bool CanShuffleMakeMove()
    {
        for (BlockType kind = BlockType.Red; kind <= BlockType.ItemBox; kind++)
        {
            int free = 0;
            foreach (QV3MBlock block in _board.BlockList)
            {
                if (block.IsPossibleShuffleBlock() && block.GetBlockType() == kind) free++;
            }

            foreach (QV3MBlock target in _board.BlockList)
            {
                if (target.IsPossibleSwapBlock() && CanMoveInto(target.GetCoord(), kind, free)) return true;
            }
        }

        return false;
    }

    private bool CanMoveInto(QVCoordinate target, BlockType kind, int free)
    {
        foreach (QVCoordinate side in Sides)
        {
            QV3MBlock? mover = _board.GetBlock(target + side);
            if (mover == null || !mover.IsPossibleSwapBlock() || !CanBe(mover, kind)) continue;
            // A mover that is itself shuffled uses up one block: three free reds leave two for the
            // pattern, and none leaves -1, which no pattern can meet.
            int left = mover.IsPossibleShuffleBlock() ? free - 1 : free;
            if (CanComplete(QVBlockMatchType.Line3, target, side, kind, left) || CanComplete(QVBlockMatchType.Line2x2, target, side, kind, left)) return true;
        }

        return false;
    }

    private bool CanComplete(QVBlockMatchType shape, QVCoordinate target, QVCoordinate from, BlockType kind, int free)
    {
        foreach (MatchPattern pattern in _shapes[(int)shape].MatchPatterns)
        {
            int needed = 0;
            // After the swap the mover's old cell holds the target's block, so a pattern that
            // needs this cell is out.
            bool isOpen = !pattern.Offsets.Contains(from);
            for (int i = 0; i < pattern.Offsets.Count && isOpen; i++)
            {
                QV3MBlock? block = _board.GetBlock(target + pattern.Offsets[i]);
                isOpen = block != null && CanBe(block, kind);
                // Counts even when the block already has the type, because free includes it too.
                if (isOpen && block!.IsPossibleShuffleBlock()) needed++;
            }

            if (isOpen && needed <= free) return true;
        }

        return false;
    }

    private static bool CanBe(QV3MBlock block, BlockType kind) =>
        block.IsPossibleShuffleBlock() || (block.GetBlockType() == kind && !block.IsIgnoreMatchBlock() && block.IsMatchExtType());
}
