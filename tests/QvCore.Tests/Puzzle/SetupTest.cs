/*
 * Checks how a game is set up: damaged maps, the choice of a seed, gimmicks given by the stage and
 * the return to the first board. Create starts a sound stage of 7 by 5 cells, and the tests
 * compare the board text before and after the step in question. A refused map must leave the
 * running game as it was, since SettingIngame reports an error and does not throw.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Tests.Puzzle;

public sealed class SetupTest
{
    /// <summary>
    /// Each action spoils one thing in a map that is otherwise valid. The huge size matters because
    /// int.MaxValue times itself wraps to 1 in 32 bits, and NaN because comparisons such as &lt;
    /// and &gt; are false for it.
    /// </summary>
    public static TheoryData<string, Action<QVIngameSettingStageMapInfo>> DamagedMaps => new()
    {
        { "no columns", map => map.BorderSizeX = 0 },
        { "a negative height", map => map.BorderSizeY = -5 },
        { "more cells than a board can have", map => map.BorderSizeX = 19 },
        { "a size beyond all numbers", map => map.BorderSizeX = map.BorderSizeY = int.MaxValue },
        { "an unknown block", map => map.BlockInfoList.Add(new(0, 0, (BlockType)99, BlockTypeExt.Normal)) },
        { "an unknown cover", map => map.BlockInfoList.Add(new(0, 0, BlockType.Red, BlockTypeExt.Normal, 1, (BlockCoveredType)9)) },
        { "an unknown block to generate", map => map.GenInfoList.Add(new(BlockType.Red, (BlockTypeExt)(-1))) },
        { "an impossible rate", map => map.GenInfoList[0].Rate = float.NaN },
        { "no list", map => map.SupplyInfoList = null! },
    };

    [Theory]
    [MemberData(nameof(DamagedMaps))]
    public void A_damaged_stage_map_is_refused_and_the_game_goes_on(string damage, Action<QVIngameSettingStageMapInfo> spoil)
    {
        PuzzlePlayer puzzle = Create(5);
        puzzle.BeginTurn();
        string before = BoardText.Write(puzzle.Board);
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(7, 5);
        spoil(settings.StageMapInfo);
        // Seed 6 differs from the running 5, so the check below shows whether any of the new setup
        // got through.
        puzzle.SettingIngame(settings, 6);
        Assert.Contains("잘못된 Data입니다.", Assert.Single(puzzle.Errors), StringComparison.Ordinal);
        Assert.Equal((before, 5u, 1), (BoardText.Write(puzzle.Board), puzzle.Seed, puzzle.CurrTurn));
        Assert.True(puzzle.PlayHint(), damage);
        puzzle.FinishTurn();
    }

    [Fact]
    public void A_game_without_a_seed_tells_the_one_that_repeats_it()
    {
        PuzzlePlayer first = Create(0);
        // Zero asks the puzzle to pick a seed, which it must then show, as the next line needs it
        // to build the same board.
        Assert.NotEqual(0u, first.Seed);
        Assert.Equal(BoardText.Write(first.Board), BoardText.Write(Create(first.Seed).Board));
    }

    [Fact]
    public void Fixed_and_queued_gimmicks_start_with_their_usual_turns_and_stay_for_a_turn()
    {
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(7, 5);
        settings.StartFullStepDown = true;
        settings.StageMapInfo.BlockInfoList.Add(new(3, 0, BlockType.Red, BlockTypeExt.ColorClown));
        settings.StageMapInfo.SupplyGenQueueList.Add(new(BlockType.Blue, BlockTypeExt.ColorBerry));
        var puzzle = new PuzzlePlayer();
        puzzle.SettingIngame(settings, 3);
        // Two blocks count turns, the fixed clown and the queued berry. Both stand at 3, although
        // the stage names no number for them.
        Assert.Equal([3, 3], puzzle.Board.BlockList.ToArray().Where(block => block.IsUseTurnBlock()).Select(block => block.CurrRemainTurn));
    }

    /// <summary>
    /// The last board stays because it has no ready match and still a move: (0, 0) with (0, 1)
    /// gives R R R in the second row.
    /// </summary>
    [Theory]
    [InlineData("R R R / G B Y / B Y P", true)]          // a ready match
    [InlineData("R G B / Y P R / G B Y", true)]          // no move
    [InlineData("R G B / G R R / B Y P", false)]
    public void Only_a_spoilt_board_goes_back_to_its_beginning(string board, bool isReset)
    {
        PuzzlePlayer puzzle = Create(5);
        string beginning = BoardText.Write(puzzle.Board);
        BoardText.Fill(puzzle.Board, board);
        puzzle.ResetToInitialBoardIfNeeded();
        Assert.Equal(isReset ? beginning : BoardText.Tidy(board), BoardText.Write(puzzle.Board));
    }

    private static PuzzlePlayer Create(uint seed)
    {
        var puzzle = new PuzzlePlayer();
        puzzle.SettingIngame(QvPuzzleDataFactory.GenerateIngameData(7, 5), seed);
        return puzzle;
    }
}
