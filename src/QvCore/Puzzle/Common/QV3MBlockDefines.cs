namespace QvCore.Puzzle.Common;

/// <summary>The largest board and the capacities that follow from it.</summary>
public static class QV3MBlockDefines
{
    public const int MaxBlockCount = 90;
    public const int MaxBlockCacheCount = 256;
    public const int MaxBoardWidth = 9;
    public const int MaxBoardHeight = 10;
    public const int MovePathCapacityCount = 16;
}
