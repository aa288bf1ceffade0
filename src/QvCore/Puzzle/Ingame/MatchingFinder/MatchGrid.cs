namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>
/// The matchable blocks of a board, one bit per block in rows of their own for each kind, so that a shape is tested with a single "and".
/// </summary>
internal sealed class MatchGrid
{
    // No shape reaches further than this from its anchor; the margin saves the tests at the edges.
    private const int Reach = 4;
    private const int WindowWidth = 2 * Reach + 1;
    private const int WindowRows = 5;
    private const ulong WindowRow = (1ul << WindowWidth) - 1;
    private const int KindCount = BlockType.FallBlockEnd - BlockType.Red;
    private const int MaxColumns = 64 - 2 * Reach;

    private ulong[] _rows = [];
    private int _rowCount;

    /// <summary>The bit of a cell beside the anchor; 0 for a cell that no shape reaches.</summary>
    public static ulong MaskOf(QVCoordinate offset)
    {
        int far = Math.Abs(offset.y);
        if (far <= WindowRows / 2) return Math.Abs(offset.x) <= Reach ? 1ul << ((offset.y + WindowRows / 2) * WindowWidth + offset.x + Reach) : 0;
        if (far > Reach || offset.x != 0) return 0;

        return 1ul << (WindowRows * WindowWidth + (offset.y < 0 ? offset.y + Reach : offset.y - 1));
    }

    /// <summary>Reads the board anew. Blocks with the ignore-process mark count only when asked for.</summary>
    public void Read(QV3MBoard board, bool withProcessedBlocks)
    {
        Clear(board.MaxWidth, board.MaxHeight + 2 * Reach);
        foreach (QV3MBlock block in board.BlockList)
        {
            if (CanMatch(block, withProcessedBlocks)) RowOf(block) |= BitOf(block);
        }
    }

    /// <summary>Whether the block stands in the grid.</summary>
    public bool Contains(QV3MBlock block) =>
        QV3MBlockUtil.IsMatchBlockType(block.GetBlockType()) && (RowOf(block) & BitOf(block)) != 0;

    public void Remove(QV3MBlock block) => RowOf(block) &= ~BitOf(block);

    /// <summary>The blocks of one kind around a cell, as <see cref="MaskOf"/> lays them out. The cell itself may be among them.</summary>
    public ulong Around(BlockType kind, QVCoordinate cell)
    {
        ReadOnlySpan<ulong> rows = _rows.AsSpan((kind - BlockType.Red) * _rowCount + cell.y, WindowWidth);
        int x = cell.x;
        ulong column = (rows[0] >> (x + Reach) & 1) | (rows[1] >> (x + Reach) & 1) << 1 | (rows[7] >> (x + Reach) & 1) << 2 | (rows[8] >> (x + Reach) & 1) << 3;
        return (rows[2] >> x & WindowRow)
            | (rows[3] >> x & WindowRow) << WindowWidth
            | (rows[4] >> x & WindowRow) << (2 * WindowWidth)
            | (rows[5] >> x & WindowRow) << (3 * WindowWidth)
            | (rows[6] >> x & WindowRow) << (4 * WindowWidth)
            | column << (WindowRows * WindowWidth);
    }

    /// <summary>The same around the target cell, once a block has moved there: the cell that it left no longer counts.</summary>
    public ulong AroundAfterMove(BlockType kind, QVCoordinate src, QVCoordinate target) => Around(kind, target) & ~MaskOf(src - target);

    private static bool CanMatch(QV3MBlock block, bool withProcessedBlocks) =>
        QV3MBlockUtil.IsMatchBlockType(block.GetBlockType()) && !block.IsIgnoreMatchBlock()
        && (withProcessedBlocks || !block.IsIgnoreProcessBlock()) && block.IsMatchExtType();

    private static ulong BitOf(QV3MBlock block) => 1ul << (block.GetCoord().x + Reach);

    private ref ulong RowOf(QV3MBlock block) =>
        ref _rows[(block.GetBlockType() - BlockType.Red) * _rowCount + block.GetCoord().y + Reach];

    private void Clear(int width, int rowCount)
    {
        if (width > MaxColumns) throw new InvalidOperationException($"The board has {width} columns. Matches are found on at most {MaxColumns}.");

        if (_rows.Length == KindCount * rowCount)
        {
            Array.Clear(_rows);
            return;
        }

        _rowCount = rowCount;
        _rows = new ulong[KindCount * rowCount];
    }
}
