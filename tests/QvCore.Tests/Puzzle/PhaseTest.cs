/*
 * Checks the queue of phases that makes up a turn: one phase is current, the others wait, and an
 * update moves on to the next. PuzzlePlayer answers the end messages with new phases, so these
 * tests either step with single updates to see the queue, or run until a message or the end of the
 * turn arrives. UpdateUntil throws after too many updates, which turns a phase that never ends
 * into a failed test.
 */
using QvCore.Puzzle.Ingame.IngameProcessor;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.Puzzle;

public sealed class PhaseTest
{
    /// <summary>
    /// No match is ready, but one move exists at least: swapping (0, 0) with (0, 1) makes the
    /// second row R R R.
    /// </summary>
    private const string QuietBoard = "R G B / G R R / B Y P";

    [Fact]
    public void Phases_run_one_at_a_time_and_waiting_work_ends_the_input()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(QuietBoard);
        puzzle.StartTurn();
        Assert.Equal((QvPuzzleProcessorType.StartTurn, QvPuzzleProcessorType.InputIdle), (Current(puzzle), Assert.Single(puzzle.GetCurrentQueueInfo())));

        puzzle.Update();
        puzzle.Update();
        Assert.Equal((QvPuzzleProcessorType.InputIdle, 1), (Current(puzzle), puzzle.CurrTurn));

        // The shuffle only joins the queue here; the input phase gives way to it in the next
        // update.
        puzzle.ProcessForceShuffle();
        Assert.Equal(QvPuzzleProcessorType.InputIdle, Current(puzzle));
        puzzle.Update();
        Assert.Equal(QvPuzzleProcessorType.ForceShuffle, Current(puzzle));

        puzzle.EndTurn();
        // Has to drop the running shuffle as well as the work that still waits.
        puzzle.ResetProcessAll();
        Assert.Null(puzzle.Get_Current_Processor());
        Assert.Empty(puzzle.GetCurrentQueueInfo());
    }

    [Fact]
    public void A_listener_that_fails_is_reported_and_the_game_goes_on()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(QuietBoard);
        puzzle.Received = packet =>
        {
            // The player calls Received before its own answer, so a throw skips that answer. It
            // has none for these two types, and the turn can still reach its end.
            if (packet is QVMsgComboIncrease or QVMsgBlockCreate) throw new InvalidOperationException("lost");
        };
        puzzle.PlayTurn();
        Assert.NotEmpty(puzzle.Errors);
        Assert.All(puzzle.Errors, error => Assert.Contains("lost", error, StringComparison.Ordinal));
    }

    /// <summary>Nothing that the player does can make a move on this board, so the puzzle says so, once, and every phase still ends.</summary>
    [Fact]
    public void A_board_without_any_move_ends_the_game_instead_of_the_program()
    {
        // The boxes form a cross that keeps the four coloured corners apart, so none has a
        // coloured neighbour to swap with.
        PuzzlePlayer puzzle = PuzzleOnBoard.Create("R O G / O O O / B O Y");
        var messages = new List<QVMessagePacket>();
        puzzle.Received = messages.Add;
        puzzle.BeginTurn();
        Assert.Single(messages.OfType<QVMsgNotFoundMatchPossible>());
        Assert.Single(messages.OfType<QVMsgStartTurn>());

        puzzle.ExecuteAutoPlayMatching();
        puzzle.FinishTurn();
        Assert.Equal(2, messages.OfType<QVMsgNotFoundMatchPossible>().Count());
        Assert.False(puzzle.PlayHint());
    }

    /// <summary>
    /// In the last case column 1 goes from G F F to F G F and then to F F G, which works only if
    /// the upper butterfly moves first.
    /// </summary>
    [Theory]
    [InlineData("R G B / Y F B / G P Y", "R F B / Y G B / G P Y")]       // one row up, towards the top
    [InlineData("R F B / Y G B / G P Y", "R F B / Y G B / G P Y")]       // the top row is as far as it goes
    [InlineData("R O B / Y F B / G P Y", "R O B / Y F B / G P Y")]       // a box does not make way
    [InlineData("R G B / Y F B / G F Y", "R F B / Y F B / G G Y")]       // the lower one follows the upper one
    public void Butterflies_fly_up(string before, string after)
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(before);
        QVMsgEndButterflyBlockMoveProcess? end = null;
        // Keeps the first end message; the cast gives null for other packets, so end stays null
        // until then.
        puzzle.Received = packet => end ??= packet as QVMsgEndButterflyBlockMoveProcess;
        puzzle.StartButterflyMoveProcess();
        puzzle.UpdateUntil(() => end != null);
        Assert.Equal(BoardText.Tidy(after), BoardText.Write(puzzle.Board));
        Assert.Equal(before != after, end!.IsSuccess);
    }

    private static QvPuzzleProcessorType? Current(PuzzlePlayer puzzle) => puzzle.Get_Current_Processor()?.PuzzleProcessorType;
}
