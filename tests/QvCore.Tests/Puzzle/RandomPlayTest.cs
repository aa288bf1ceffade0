/*
 * Plays random games on random stages and compares two runs of each seed, one plain and one with a
 * slow presentation, a foreign culture and a puzzle that was used before. Play feeds the messages
 * and the board at each turn into a digest, and the two digests must agree. In a turn it checks
 * the board, tries inputs that must be refused, uses up to two skills and makes a move. Both runs
 * must draw the same random numbers in the same order, or they would play different games.
 */
using System.Globalization;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace QvCore.Tests.Puzzle;

/// <summary>Plays games with everything in them that the engine knows. For a long run, set PUZZLE_GAMES to the number of games.</summary>
public sealed class RandomPlayTest
{
    private const int TurnsPerGame = 12;

    [Fact]
    public void No_game_gets_stuck_and_a_slow_screen_in_another_country_plays_the_same()
    {
        int games = int.Parse(Environment.GetEnvironmentVariable("PUZZLE_GAMES") ?? "80", CultureInfo.InvariantCulture);
        // Seeds start at 1, because the puzzle picks its own seed when it is given 0 and the two
        // runs would differ. The upper bound is exclusive, hence games + 1.
        Parallel.For(1, games + 1, seed => Assert.Equal(Play(seed, false), Play(seed, true)));
    }

    private static ulong Play(int seed, bool isSlowAndAbroad)
    {
        // Set in both cases, since a worker thread goes on to other runs and would keep the
        // foreign culture.
        CultureInfo.CurrentCulture = isSlowAndAbroad ? CreateCulture() : CultureInfo.InvariantCulture;
        var random = new System.Random(seed);
        var digest = new GameDigest();
        var puzzle = new PuzzlePlayer(isSlowAndAbroad) { Received = digest.Add };
        try
        {
            if (isSlowAndAbroad) LeaveOldGame(puzzle, seed);
            // The digest already listened to the old game, whose messages must not count.
            digest.Clear();
            puzzle.SettingIngame(RandomStage.Create(random), (uint)seed);
            for (int turn = 0; turn < TurnsPerGame && !puzzle.IsLost; turn++)
            {
                puzzle.BeginTurn();
                CheckBoard(puzzle);
                digest.Add(puzzle.Board, turn);
                TryImpossibleInputs(puzzle, random);
                for (int i = random.Next(3); i > 0; i--) puzzle.UseSkill(() => Skills.Use(puzzle, random));
                // A skill can leave the board without a move, and then there is no turn to finish.
                if (puzzle.IsLost) break;
                MakeMove(puzzle, random);
                if (!puzzle.IsLost) puzzle.FinishTurn();
            }

            CheckBoard(puzzle);
            // Delivers the messages that still wait, so that they reach the digest and their
            // failures reach Errors before both are read.
            puzzle.MessageDelivery.SendImmediateOnAllList();
            Assert.Empty(puzzle.Errors);
            return digest.Value;
        }
        catch (Exception failure)
        {
            // Names the seed so that the failed game can be played again.
            throw new InvalidOperationException($"seed {seed}, turn {puzzle.CurrTurn}: {puzzle.Errors.FirstOrDefault()}", failure);
        }
    }

    /// <summary>A used puzzle, left in the middle of a turn, must play the next game as a new one does.</summary>
    private static void LeaveOldGame(PuzzlePlayer puzzle, int seed)
    {
        // A generator of its own leaves the numbers of the real game undrawn.
        puzzle.SettingIngame(RandomStage.Create(new System.Random(-seed)), (uint)seed);
        puzzle.BeginTurn();
        if (puzzle.PlayHint()) puzzle.Update();
        // Zero to eight further updates, so the old game breaks off at different points: none for
        // seed 9, eight for seed 17.
        for (int i = seed % 9; i > 0; i--) puzzle.Update();
    }

    private static void MakeMove(PuzzlePlayer puzzle, System.Random random)
    {
        if (random.Next(4) == 0)
        {
            puzzle.ExecuteAutoPlayMatching();
            return;
        }

        bool hasMove = puzzle.PlayHint();
        Assert.True(hasMove || puzzle.IsLost, "The puzzle knows no move.");
        // Ids run from 1 to BlockCount. For the last block id + 1 names none, which the touch must
        // survive too.
        uint id = (uint)random.Next(puzzle.Board.BlockCount) + 1;
        puzzle.Touch(id, id + 1);
    }

    /// <summary>A culture with a decimal comma and another minus sign, which the invariant mode of the tests cannot load by name.</summary>
    private static CultureInfo CreateCulture()
    {
        // The invariant culture is read-only, but its clone can be changed.
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberDecimalSeparator = ",";
        culture.NumberFormat.NegativeSign = "\u2212";
        return culture;
    }

    private static void TryImpossibleInputs(PuzzlePlayer puzzle, System.Random random)
    {
        string before = BoardText.Write(puzzle.Board);
        uint id = (uint)random.Next(puzzle.Board.BlockCount) + 1;
        QVCoordinate cell = puzzle.Board.GetBlockCoordByID(id);
        // Two columns on, with wrap-around: on a width of 7, column 6 leads to column 1. A width
        // of 3 would not do, as column 1 leads to its neighbour 0.
        uint farId = puzzle.Board.GetBlock((cell.x + 2) % puzzle.BoardSizeX, cell.y)!.GetID();
        Assert.False(puzzle.InputProcessor.ProcessInputSwap(id, farId));
        Assert.False(puzzle.InputProcessor.ProcessInputSwap(id, (uint)puzzle.Board.BlockCount + 1));
        Assert.False(puzzle.InputProcessor.SelectBlock(uint.MaxValue));
        Assert.Equal(before, BoardText.Write(puzzle.Board));
    }

    private static void CheckBoard(PuzzlePlayer puzzle)
    {
        QV3MBoard board = puzzle.Board;
        var ids = new SortedSet<uint>();
        for (int i = 0; i < board.BlockCount; i++)
        {
            QV3MBlock block = board.BlockList[i];
            Assert.True(ids.Add(block.GetID()));
            // The list runs row by row: on a width of 7, index 8 is the cell (1, 1).
            Assert.Equal(new QVCoordinate(i % board.MaxWidth, i / board.MaxWidth), block.GetCoord());
            Assert.NotEqual(BlockType.None, block.GetBlockType());
            Assert.False(block.IsIgnoreMatchBlock());
            if (block.GetBlockType() == BlockType.Empty) CheckEmptyCell(board, block.GetCoord());
        }

        // With no id twice, a lowest of 1 and a highest of BlockCount leave no gap.
        Assert.Equal((1u, (uint)board.BlockCount), (ids.Min, ids.Max));
    }

    /// <summary>A cell may stay empty only when nothing can fall into it.</summary>
    private static void CheckEmptyCell(QV3MBoard board, QVCoordinate cell)
    {
        // Blocks fall from y + 1 to y, so a block there that does not fall is what excuses the
        // empty cell.
        QV3MBlock? behind = board.GetBlock(cell.x, cell.y + 1);
        Assert.True(behind != null && !behind.IsFallBlock(), $"{cell} stays empty.");
    }
}
