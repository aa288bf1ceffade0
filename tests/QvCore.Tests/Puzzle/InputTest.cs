/*
 * Checks what taps, swaps, skills, the automatic player and replays do to a board of three by
 * three. Begin fills the board, logs executed commands as text such as "SwapBlock 1 4" and runs
 * the puzzle until it waits for input; the tests then call the input methods and look at the
 * return value, the board and the log. The replay tests hand their steps to a puzzle on which no
 * turn was begun. Block ids count row by row from 1, so (x, y) holds the id 3y + x + 1 at the
 * start.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.Puzzle;

public sealed class InputTest
{
    // The blue block at (0, 1) goes up to match; the stripe and the missile in the last row merge; the rest has no move.
    private const string Board = "R B B / B G P / Y- Go P";

    [Theory]
    [InlineData(0, 0, 0, 1, "Swap", "B B B / R G P / Y- Go P")]
    [InlineData(0, 1, 0, 0, "Swap", "B B B / R G P / Y- Go P")]
    [InlineData(0, 2, 1, 2, "Swap", Board)]                        // merging blocks stay where they are
    [InlineData(1, 1, 2, 1, "Refused", Board)]                     // no match
    [InlineData(0, 0, 2, 0, "Ignored", Board)]                     // no neighbours
    [InlineData(0, 0, 0, 0, "Ignored", Board)]
    public void A_swap_counts_when_it_matches_or_merges(int x, int y, int toX, int toY, string outcome, string board)
    {
        PuzzlePlayer puzzle = Begin(out List<string> commands);
        string command = $"SwapBlock {puzzle.IdAt(x, y)} {puzzle.IdAt(toX, toY)}";
        // True does not mean that the move counted: the refused swap of two neighbours returns
        // true as well, but it leaves the board as it was, logs nothing and keeps the input open.
        Assert.Equal(outcome != "Ignored", puzzle.InputProcessor.ProcessInputSwap(puzzle.IdAt(x, y), puzzle.IdAt(toX, toY)));
        Assert.Equal(BoardText.Tidy(board), BoardText.Write(puzzle.Board));
        Assert.Equal(outcome != "Swap", puzzle.IsWaitingForInput);
        puzzle.MessageDelivery.UpdateDelay();
        Assert.Equal(outcome == "Swap" ? [command] : [], commands);

        // One move a turn.
        if (outcome == "Swap") Assert.False(puzzle.InputProcessor.ProcessInputSwap(puzzle.IdAt(0, 0), puzzle.IdAt(0, 1)));
    }

    [Fact]
    public void Two_taps_swap_and_a_tap_on_a_special_block_fires_it()
    {
        PuzzlePlayer puzzle = Begin(out List<string> commands);
        uint first = puzzle.IdAt(0, 0);
        // SelectBlock returns false when the tapped block ends up selected, and true when the tap
        // deselects, swaps or fires.
        Assert.False(puzzle.InputProcessor.SelectBlock(puzzle.IdAt(2, 2)));          // selects
        Assert.False(puzzle.InputProcessor.SelectBlock(first));                      // too far away, so it is selected instead
        Assert.True(puzzle.InputProcessor.SelectBlock(first));                       // deselects
        Assert.False(puzzle.InputProcessor.SelectBlock(first));
        Assert.True(puzzle.InputProcessor.SelectBlock(puzzle.IdAt(0, 1)));
        puzzle.FinishTurn();
        Assert.Equal($"SwapBlock {first} {first + 3}", Assert.Single(commands));

        puzzle = Begin(out commands);
        uint stripe = puzzle.IdAt(0, 2);
        Assert.True(puzzle.InputProcessor.SelectBlock(stripe));
        puzzle.FinishTurn();
        Assert.Equal($"SelectBlock {stripe} 0", Assert.Single(commands));
        // The stripe clears a line, which is three blocks on this board; matches that follow may
        // add more.
        Assert.True(puzzle.DestroyedBlocks >= 3);
    }

    [Fact]
    public void Nobody_shows_a_move_while_that_is_switched_off()
    {
        PuzzlePlayer puzzle = Begin(out _);
        puzzle.InputProcessor.DeactivePossibleSwapCheckTimeInfo();
        // PlayHint moves the clock on by four seconds and waits up to three updates for a hint, so
        // false means that none was shown.
        Assert.False(puzzle.PlayHint());
        puzzle.InputProcessor.ActivePossibleSwapCheckTimeInfo();
        Assert.True(puzzle.PlayHint());
    }

    [Fact]
    public void A_skill_may_change_a_block_while_the_player_thinks()
    {
        PuzzlePlayer puzzle = Begin(out _);
        long unit = 0;
        // Replaces the log that Begin installed; a packet of another type leaves the last EntityID
        // in place.
        puzzle.Received = packet => unit = packet is QVMsgUserInputSuccessSkill skill ? skill.EntityID : unit;
        puzzle.InputProcessor.ChangeBlock(
            puzzle.IdAt(1, 1), new SkillBlock(BlockType.Yellow, BlockTypeExt.Soldier) { Value01 = 4 }, new SkillSource { CreatedEntityId = 77 });
        Assert.True(puzzle.InputProcessor.IsEndProcess);
        Assert.True(puzzle.ForceTurnExecuteBlockByID(puzzle.IdAt(1, 1), 0));
        Assert.False(puzzle.ForceTurnExecuteBlockByID(puzzle.IdAt(0, 0), 0));
        puzzle.Update();
        Assert.Equal((77, BlockTypeExt.Soldier), (unit, puzzle.Board.GetBlock(1, 1)!.GetBlockTypeExt()));
    }

    [Fact]
    public void The_automatic_player_merges_first_and_its_move_can_be_played_again()
    {
        PuzzlePlayer puzzle = Begin(out List<string> commands);
        var steps = new List<QvInputCommandData>();
        // Added with += so that the log from Begin keeps filling next to the steps.
        puzzle.Received += packet =>
        {
            if (packet is QVMsgExecutedUserCommandData command) steps.Add(QvInputCommandData.CreateInputCommandData(command.CommandType, command.Value1, command.Value2, 0));
        };
        puzzle.ExecuteAutoPlayMatching();
        puzzle.FinishTurn();
        // Ids 7 and 8 are the stripe and the missile, preferred here to the blue match of 1 and 4.
        Assert.Equal("SwapBlock 7 8", Assert.Single(commands));

        PuzzlePlayer replay = PuzzleOnBoard.Create(Board), shown = PuzzleOnBoard.Create(Board);
        // Create gives each puzzle the same seed, so the blocks that come in later are the same
        // too. Without rendering, the replay is over when the call returns.
        replay.ProcessPlayCommandData(steps);
        Assert.Equal(BoardText.Write(puzzle.Board), BoardText.Write(replay.Board));

        // Whoever wants to look sees one step after the other.
        shown.ProcessPlayCommandData(steps, showRendering: true);
        Assert.Equal(BoardText.Tidy(Board), BoardText.Write(shown.Board));
        shown.UpdateUntil(() => shown.Get_Current_Processor() == null);
        Assert.Equal(BoardText.Write(puzzle.Board), BoardText.Write(shown.Board));
    }

    /// <summary>
    /// On nine cells 99 names no block, 1 and 9 are opposite corners, and 0 lies below the first
    /// id.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("SwapBlock 1 99")]
    [InlineData("SwapBlock 1 9")]
    [InlineData("SelectBlock 0 0")]
    [InlineData("Undefined 1 2")]
    public void A_replay_of_impossible_steps_ends_and_changes_nothing(string step)
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(Board);
        string[] parts = step.Split(' ');
        // The empty text must be caught first: Split turns it into one empty part, and parts[1]
        // would be out of range.
        List<QvInputCommandData> steps = step == "" ? []
            : [QvInputCommandData.CreateInputCommandData(Enum.Parse<QvInputCommandType>(parts[0]), uint.Parse(parts[1]), uint.Parse(parts[2]), 0)];
        puzzle.ProcessPlayCommandData(steps);
        puzzle.Update();
        Assert.Null(puzzle.Get_Current_Processor());
        Assert.Equal(BoardText.Tidy(Board), BoardText.Write(puzzle.Board));
    }

    private static PuzzlePlayer Begin(out List<string> commands)
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(Board);
        // A lambda cannot capture an out parameter, so it writes to the same list through a local
        // variable.
        List<string> executed = commands = [];
        puzzle.Received = packet =>
        {
            if (packet is QVMsgExecutedUserCommandData command) executed.Add($"{command.CommandType} {command.Value1} {command.Value2}");
        };
        puzzle.BeginTurn();
        return puzzle;
    }
}
