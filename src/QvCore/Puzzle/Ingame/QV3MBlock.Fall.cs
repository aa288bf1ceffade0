namespace QvCore.Puzzle.Ingame;

/// <summary>The way of the block in the current fall.</summary>
public sealed partial class QV3MBlock
{
    /// <summary>Whether the position belongs to a column that is kept for a straight fall in this step.</summary>
    public bool IsMovingReserveBlock() => _movingReserveBlock;

    internal void SetMovingReserveBlock(bool reserve) => _movingReserveBlock = reserve;

    /// <summary>Whether the last two steps were consecutive and straight, in one column.</summary>
    public bool IsVerticalFallBlock() => _verticalFallBlock;

    internal void SetVerticalFallBlock(bool vertical) => _verticalFallBlock = vertical;

    /// <summary>On an empty position: whether a block left it by a diagonal step.</summary>
    public bool IsSidestepedBlock() => _sidestepedBlock;

    internal void SetSidestepedBlock(bool sidesteped) => _sidestepedBlock = sidesteped;

    public int GetSidestepedTurn() => _sidestepedTurn;

    internal void SetSidestepedTurn(int turn) => _sidestepedTurn = turn;

    /// <summary>The fall step in which the block last moved or entered, -1 for none. A block moves once per step.</summary>
    public int GetCheckFall() => _checkFall;

    internal void SetCheckFall(int step) => _checkFall = step;

    /// <summary>The fall step that last scanned this position, -1 for none.</summary>
    public int GetPassFall() => _passFall;

    internal void SetPassFall(int step) => _passFall = step;

    public int GetMovePathLength() => _movePath.Count;

    public Record GetMovePath(int index) => _movePath[index];

    internal void AddMovePath(int turn, QVCoordinate sCoord, QVCoordinate eCoord, bool isSideSteped, int sideStepTurn) =>
        _movePath.Add(new Record(turn, sCoord, eCoord, isSideSteped, sideStepTurn));

    /// <summary>Twice the step of the last move, so that a merge point decides between blocks of one step; -1 without a move.</summary>
    public int GetLastMoveTurn() => _movePath.Count == 0 ? -1 : 2 * _movePath[^1].turn;

    internal void ClearMovePath()
    {
        _movePath.Clear();
        _checkFall = -1;
        _passFall = -1;
        _sidestepedTurn = -1;
        _movingReserveBlock = false;
        _verticalFallBlock = false;
        _sidestepedBlock = false;
        _shuffle = false;
    }

    /// <summary>One step of a fall.</summary>
    public readonly struct Record(int turn, QVCoordinate sCoord, QVCoordinate eCoord, bool isSideSteped, int sideStepedTurn)
    {
        public readonly int turn = turn;
        public readonly QVCoordinate sCoord = sCoord;
        public readonly QVCoordinate eCoord = eCoord;

        /// <summary>The step was diagonal, or went into a position that a diagonal step had left.</summary>
        public readonly bool IsSideSteped = isSideSteped;

        public readonly int SideStepedTurn = sideStepedTurn;

        public bool GetSideSteped => IsSideSteped && SideStepedTurn >= turn;
    }
}
