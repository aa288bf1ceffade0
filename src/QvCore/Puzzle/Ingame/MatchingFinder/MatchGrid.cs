namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>
/// The matchable blocks of a board as bits: a row of bits for each kind and board row. So a shape is tested with a single "and",
/// and a whole row is searched at once.
/// </summary>
internal sealed partial class MatchGrid
{
    /// <summary>The widest board.</summary>
    public const int MaxColumns = 64 - 2 * Reach;

    // No shape reaches further than this from its anchor. Rows and columns have so wide a margin, which saves the tests at the edges.
    private const int Reach = 4;
    private const int KindCount = BlockType.FallBlockEnd - BlockType.Red;

    // What Around returns: five whole rows of nine cells, and the four cells of the anchor's column that lie further up and down.
    private const int WindowRows = 5;
    private const int WindowWidth = 2 * Reach + 1;
    private const ulong WindowRow = (1ul << WindowWidth) - 1;

    private ulong[] _rows = [];
    private int _rowCount;

    /// <summary>The bit that a cell beside the anchor has in <see cref="Around"/>; 0 for a cell that no shape reaches.</summary>
    public static ulong MaskOf(QVCoordinate offset)
    {
        int distance = Math.Abs(offset.y);
        if (distance <= WindowRows / 2)
        {
            return Math.Abs(offset.x) <= Reach ? 1ul << ((offset.y + WindowRows / 2) * WindowWidth + offset.x + Reach) : 0;
        }

        if (distance > Reach || offset.x != 0) return 0;

        return 1ul << (WindowRows * WindowWidth + (offset.y < 0 ? offset.y + Reach : offset.y - 1));
    }

    /// <summary>Reads the board anew. Blocks with the ignore-process mark count only when asked for.</summary>
    public void Read(QV3MBoard board, bool withProcessedBlocks)
    {
        Clear(board);
        foreach (QV3MBlock block in board.BlockList)
        {
            if (!CanMatch(block) || (block.IsIgnoreProcessBlock() && !withProcessedBlocks)) continue;

            RowOf(block) |= BitOf(block);
        }
    }

    /// <summary>Whether the block stands in the grid.</summary>
    public bool Contains(QV3MBlock block) =>
        QV3MBlockUtil.IsMatchBlockType(block.GetBlockType()) && (RowOf(block) & BitOf(block)) != 0;

    public void Remove(QV3MBlock block) => RowOf(block) &= ~BitOf(block);

    /// <summary>The blocks of one kind around a cell, as <see cref="MaskOf"/> lays them out. The cell itself may be among them.</summary>
    public ulong Around(BlockType kind, QVCoordinate cell)
    {
        ReadOnlySpan<ulong> rows = _rows.AsSpan(FirstRowOf(kind) + cell.y - Reach, WindowWidth);
        int x = cell.x;
        int column = x + Reach;
        return (rows[2] >> x & WindowRow)
            | (rows[3] >> x & WindowRow) << WindowWidth
            | (rows[4] >> x & WindowRow) << (2 * WindowWidth)
            | (rows[5] >> x & WindowRow) << (3 * WindowWidth)
            | (rows[6] >> x & WindowRow) << (4 * WindowWidth)
            | (rows[0] >> column & 1) << (WindowRows * WindowWidth)
            | (rows[1] >> column & 1) << (WindowRows * WindowWidth + 1)
            | (rows[7] >> column & 1) << (WindowRows * WindowWidth + 2)
            | (rows[8] >> column & 1) << (WindowRows * WindowWidth + 3);
    }

    /// <summary>The same around the target cell, once a block has moved there: the cell that it left no longer counts.</summary>
    public ulong AroundAfterMove(BlockType kind, QVCoordinate src, QVCoordinate target) => Around(kind, target) & ~MaskOf(src - target);

    /// <summary>Whether a line of three or a square stands anywhere; every other shape contains one.</summary>
    public bool HasMatch()
    {
        for (int i = 0; i < _rows.Length - 2; i++)
        {
            // The margins keep the rows of two kinds apart.
            ulong row = _rows[i];
            ulong pairs = row & row >> 1;
            ulong next = _rows[i + 1];
            if ((pairs & row >> 2 | pairs & next & next >> 1 | row & next & _rows[i + 2]) != 0) return true;
        }

        return false;
    }

    private static bool CanMatch(QV3MBlock block) =>
        QV3MBlockUtil.IsMatchBlockType(block.GetBlockType()) && !block.IsIgnoreMatchBlock() && block.IsMatchExtType();

    private static ulong BitOf(QV3MBlock block) => 1ul << (block.GetCoord().x + Reach);

    private ref ulong RowOf(QV3MBlock block) => ref _rows[FirstRowOf(block.GetBlockType()) + block.GetCoord().y];

    /// <summary>Where the top row of the board stands for a kind.</summary>
    private int FirstRowOf(BlockType kind) => (kind - BlockType.Red) * _rowCount + Reach;

    private void Clear(QV3MBoard board)
    {
        if (board.MaxWidth > MaxColumns)
        {
            throw new InvalidOperationException($"The board has {board.MaxWidth} columns. Matches are found on at most {MaxColumns}.");
        }

        _rowCount = board.MaxHeight + 2 * Reach;
        if (_rows.Length != KindCount * _rowCount) _rows = new ulong[KindCount * _rowCount];
        else Array.Clear(_rows);
    }
}
