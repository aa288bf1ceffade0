namespace QvCore.Puzzle.Common;

/// <summary>The board that is played when no stage map names another, and a limit of the initial fill.</summary>
public static class QvPuzzleDefines
{
    public const int INGAME_BOARD_SIZE_X = 7;
    public const int INGAME_BOARD_SIZE_Y = 5;

    /// <summary>The random pair swaps that scramble the candidates for a block that makes a ready match.</summary>
    public const int MAX_REFULLDOWN_CHECK_COUNT = 50;
}
