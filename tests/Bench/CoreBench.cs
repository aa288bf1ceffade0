/*
 * Times the puzzle engine by handing Rounds.Measure delegates that each do a batch of work and
 * return how many units it was. One PuzzlePlayer serves all the measurements, so the order in Run
 * matters: each call of SettingIngame outside a delegate leaves the board or the log that the next
 * measurement works on.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

namespace Bench;

/// <summary>The puzzle rules alone: whole games on the default board, each move the one that the puzzle hints at.</summary>
internal static class CoreBench
{
    /// <summary>
    /// The labels in Run spell this number out, so they have to change with it.
    /// </summary>
    private const int TurnsPerGame = 30;
    private const int GamesPerRound = 400;
    /// <summary>
    /// The recorded game and its check get the same seed, since the steps belong to the board that
    /// it makes.
    /// </summary>
    private const uint LogSeed = 1;

    public static void Run()
    {
        var puzzle = new PuzzlePlayer();
        Rounds.PrintHeader();
        Rounds.Measure("games of 30 turns", "game", () => PlayGames(puzzle, TurnsPerGame));
        // With no turns only the settings and the board are made, which shows how much of the line
        // above is not play.
        Rounds.Measure("new boards", "game", () => PlayGames(puzzle, 0));

        // Set up outside the delegate, so that only the shuffling is timed.
        puzzle.SettingIngame(CreateHopelessSettings(), LogSeed);
        Rounds.Measure("boards given up", "board", () => GiveUp(puzzle));

        // Replaces the hopeless board. The 30 turns are played once and untimed; CheckLogs then
        // only reads their steps and destroyed blocks.
        puzzle.SettingIngame(CreateSettings(), LogSeed);
        for (int turn = 0; turn < TurnsPerGame; turn++) puzzle.PlayTurn();
        Rounds.Measure("checks of 30 steps", "log", () => CheckLogs(puzzle));
    }

    /// <summary>Every second cell is a crate, so that no shuffle can make a move.</summary>
    private static QvPuzzleSettingData CreateHopelessSettings()
    {
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(QV3MBlockDefines.MaxBoardWidth, QV3MBlockDefines.MaxBoardHeight);
        // Cells are counted row by row: on a board 9 wide, cell 20 would be column 2 of row 2.
        for (int i = 0; i < QV3MBlockDefines.MaxBlockCount; i += 2)
        {
            settings.StageMapInfo.BlockInfoList.Add(new QVIngameSettingBlockInfo(
                i % QV3MBlockDefines.MaxBoardWidth, i / QV3MBlockDefines.MaxBoardWidth, BlockType.Gimmick, BlockTypeExt.Box, 5));
        }

        return settings;
    }

    private static int GiveUp(PuzzlePlayer puzzle)
    {
        for (int i = 0; i < GamesPerRound; i++) puzzle.ShuffleIfNeeded();
        // Nobody reads the packets here, so they are dropped once a round instead of piling up.
        puzzle.MessageDelivery.DropPackets();
        return GamesPerRound;
    }

    /// <summary>What the server does with the log of a guild attendance puzzle.</summary>
    private static int CheckLogs(PuzzlePlayer played)
    {
        var verifier = new GuildAttendanceVerifier();
        for (int i = 0; i < GamesPerRound; i++)
        {
            Result result = verifier.VerifyAndGetResult(LogSeed, TurnsPerGame, played.Steps, played.DestroyedBlocks);
            // A refused log may end the check early, and its time would then say nothing.
            if (result.HasError) throw new InvalidOperationException($"The log is refused: {result}");
        }

        return GamesPerRound;
    }

    private static QvPuzzleSettingData CreateSettings()
    {
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
        settings.FillInitialBoardSpecialMatchPossibleBlokcs = true;
        return settings;
    }

    private static int PlayGames(PuzzlePlayer puzzle, int turns)
    {
        // Each round plays the seeds 1 to 400 again, so that rounds can be compared.
        for (uint seed = 1; seed <= GamesPerRound; seed++)
        {
            puzzle.SettingIngame(CreateSettings(), seed);
            for (int turn = 0; turn < turns; turn++) puzzle.PlayTurn();
        }

        return GamesPerRound;
    }
}
