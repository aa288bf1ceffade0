namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>The moves that make a match, found for whole rows at once.</summary>
internal sealed partial class MatchGrid
{
    /// <summary>The four moves of a block, in the order in which they are tried.</summary>
    public static readonly QVCoordinate[] Moves = [new(0, 1), new(0, -1), new(1, 0), new(-1, 0)];

    // For each move, the blocks that match after it; and what blocks may move and where to. All with the margin of the kinds' rows.
    private readonly ulong[][] _moves = [[], [], [], []];
    private ulong[] _movable = [];
    private ulong[] _swappable = [];

    /// <summary>Reads the board anew and finds its moves. Blocks with the ignore-process mark do not move, but count as neighbours.</summary>
    public void ReadMoves(QV3MBoard board)
    {
        Clear(board);
        ClearMoves();
        foreach (QV3MBlock block in board.BlockList)
        {
            bool isSwappable = block.IsPossibleSwapBlock();
            int row = block.GetCoord().y + Reach;
            if (isSwappable) _swappable[row] |= BitOf(block);
            if (!CanMatch(block)) continue;

            RowOf(block) |= BitOf(block);
            if (isSwappable && !block.IsIgnoreProcessBlock()) _movable[row] |= BitOf(block);
        }

        for (int first = 0; first < _rows.Length; first += _rowCount) FindMoves(_rows.AsSpan(first, _rowCount));
    }

    /// <summary>Whether the block at a cell matches after some move.</summary>
    public bool IsMatchingMover(QVCoordinate cell)
    {
        int row = cell.y + Reach;
        return ((_moves[0][row] | _moves[1][row] | _moves[2][row] | _moves[3][row]) >> (cell.x + Reach) & 1) != 0;
    }

    /// <summary>Whether the block at a cell matches after one of <see cref="Moves"/>.</summary>
    public bool IsMatchingMove(QVCoordinate cell, int move) => (_moves[move][cell.y + Reach] >> (cell.x + Reach) & 1) != 0;

    /// <summary>
    /// For each cell of a row: which neighbours of the kind stand so that one more block in the cell completes a line or a square.
    /// The side from which the block comes does not count, since it leaves that cell.
    /// </summary>
    private void FindMoves(ReadOnlySpan<ulong> rows)
    {
        for (int y = Reach; y < rows.Length - Reach; y++)
        {
            ulong up = rows[y - 1];
            ulong down = rows[y + 1];
            ulong left = rows[y] << 1;
            ulong right = rows[y] >> 1;
            ulong leftLine = left & rows[y] << 2;
            ulong rightLine = right & rows[y] >> 2;
            ulong upLine = up & rows[y - 2];
            ulong downLine = down & rows[y + 2];
            ulong rowMatch = leftLine | rightLine | left & right;
            ulong columnMatch = upLine | downLine | up & down;
            ulong leftSquares = left & (up & up << 1 | down & down << 1);
            ulong rightSquares = right & (up & up >> 1 | down & down >> 1);
            ulong upSquares = up & (left & up << 1 | right & up >> 1);
            ulong downSquares = down & (left & down << 1 | right & down >> 1);

            ulong open = _swappable[y];
            _moves[0][y - 1] |= up & _movable[y - 1] & open & (rowMatch | downLine | downSquares);
            _moves[1][y + 1] |= down & _movable[y + 1] & open & (rowMatch | upLine | upSquares);
            _moves[2][y] |= rows[y] & _movable[y] & (open & (columnMatch | rightLine | rightSquares)) >> 1;
            _moves[3][y] |= rows[y] & _movable[y] & (open & (columnMatch | leftLine | leftSquares)) << 1;
        }
    }

    private void ClearMoves()
    {
        if (_movable.Length == _rowCount)
        {
            Array.Clear(_movable);
            Array.Clear(_swappable);
            foreach (ulong[] rows in _moves) Array.Clear(rows);
            return;
        }

        _movable = new ulong[_rowCount];
        _swappable = new ulong[_rowCount];
        for (int i = 0; i < _moves.Length; i++) _moves[i] = new ulong[_rowCount];
    }
}
