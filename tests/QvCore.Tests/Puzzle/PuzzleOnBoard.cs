using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Tests.Puzzle;

/// <summary>A puzzle that begins on a board given as text. New blocks are of five colours.</summary>
internal static class PuzzleOnBoard
{
    public static PuzzlePlayer Create(string board, bool isSlow = false)
    {
        var puzzle = new PuzzlePlayer(isSlow);
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(1, 1);
        puzzle.SettingIngame(settings, 1);
        BoardText.Fill(puzzle.Board, board);
        return puzzle;
    }

    public static uint IdAt(this PuzzlePlayer puzzle, int x, int y) => puzzle.Board.GetBlock(x, y)!.GetID();
}
