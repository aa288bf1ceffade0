using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Tests.Puzzle;

namespace Bench;

/// <summary>The puzzle rules alone: whole games on the default board, each move the one that the puzzle hints at.</summary>
internal static class CoreBench
{
    private const int TurnsPerGame = 30;
    private const int GamesPerRound = 400;

    public static void Run()
    {
        var puzzle = new PuzzlePlayer();
        Rounds.PrintHeader();
        Rounds.Measure("games of 30 turns", "game", () => PlayGames(puzzle, TurnsPerGame));
        Rounds.Measure("new boards", "game", () => PlayGames(puzzle, 0));
    }

    private static int PlayGames(PuzzlePlayer puzzle, int turns)
    {
        for (uint seed = 1; seed <= GamesPerRound; seed++)
        {
            puzzle.SettingIngame(QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y), seed);
            for (int turn = 0; turn < turns; turn++) puzzle.PlayTurn();
        }

        return GamesPerRound;
    }
}
