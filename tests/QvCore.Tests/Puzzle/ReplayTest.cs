/*
 * Checks that a recorded game can be judged from its seed and its steps alone. Record plays ten
 * turns with PuzzlePlayer and returns the moves and the number of destroyed blocks.
 * GuildAttendanceSimulator replays such a log and reports the result, while
 * GuildAttendanceVerifier also compares it with the claimed number. The tests then spoil the log,
 * the chances or the claim and expect an error instead of a replay that hangs.
 */
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

namespace QvCore.Tests.Puzzle;

public sealed class ReplayTest
{
    /// <summary>
    /// Two more than the turns that Record plays, so the chances do not cut its log short.
    /// </summary>
    private const int Chances = 12;

    [Fact]
    public void A_recorded_game_gives_its_score_again_and_a_changed_one_is_caught()
    {
        for (uint seed = 1; seed <= 20; seed++)
        {
            List<InGameStep> steps = Record(seed, out int destroyed);
            Result simulated = new GuildAttendanceSimulator().SimulateAndGetResult(seed, Chances, steps);
            Assert.Equal((ErrorCode.None, true, destroyed), (simulated.ErrorCode, simulated.IsDone, simulated.DestroyBlocks));
            Assert.Equal(simulated, new GuildAttendanceVerifier().VerifyAndGetResult(seed, Chances, steps, destroyed));

            (steps[3].Value1, steps[4].Value1) = (steps[4].Value1, steps[3].Value1 + 1);
            // Both values were read before either was written: 5 and 9 became 9 and 6. The added
            // one changes the log even when the two were equal.
            Assert.True(new GuildAttendanceVerifier().VerifyAndGetResult(seed, Chances, steps, destroyed).HasError, $"seed {seed}");
        }
    }

    [Fact]
    public void A_developer_can_print_how_a_replay_ended()
    {
        var simulator = new GuildAttendanceSimulator();
        Result result = simulator.SimulateAndGetResult(5, Chances, Record(5, out _));
        using var printed = new StringWriter();
        // Console.Out belongs to the whole process, so it is put back even when printing fails.
        TextWriter before = Console.Out;
        Console.SetOut(printed);
        try
        {
            simulator.PrintStatusConsole();
        }
        finally
        {
            Console.SetOut(before);
        }

        string[] lines = printed.ToString().Split(Environment.NewLine);
        Assert.Equal($"Seed 5, DestroyBlocks : {result.DestroyBlocks}, RemainCount : {result.RemainCount}", lines[0]);
        // The range stops before index 6, which gives five rows of two characters per cell.
        Assert.All(lines[1..6], static row => Assert.Equal(2 * QvPuzzleDefines.INGAME_BOARD_SIZE_X, row.Length));
        // One blank line, and the empty piece that Split leaves after the last line break.
        Assert.Equal(["", ""], lines[6..]);
    }

    [Theory]
    [InlineData(InputCommandType.SwapBlock, 1, 3, ErrorCode.SwapImpossible)]
    [InlineData(InputCommandType.SwapBlock, 0, uint.MaxValue, ErrorCode.SwapImpossible)]
    [InlineData(InputCommandType.SelectBlock, 1, 0, ErrorCode.NotSelectActiveBlock)]
    [InlineData(InputCommandType.UseHelper, 1, 2, ErrorCode.ProcessHang)]
    [InlineData((InputCommandType)77, 1, 2, ErrorCode.ProcessHang)]
    public void An_impossible_step_ends_the_replay(InputCommandType type, uint value1, uint value2, ErrorCode error)
    {
        List<InGameStep> steps = [new() { CommandType = type, Value1 = value1, Value2 = value2 }];
        Assert.Equal((error, 0), (Verify(steps).ErrorCode, Verify(steps).DestroyBlocks));
        // The verifier tells the reason, whereas the simulator answers ProcessHang for each of
        // these steps.
        Assert.Equal(ErrorCode.ProcessHang, new GuildAttendanceSimulator().SimulateAndGetResult(1, Chances, steps).ErrorCode);
    }

    [Fact]
    public void Steps_beyond_the_last_chance_do_not_count()
    {
        List<InGameStep> steps = Record(1, out int destroyed);
        Result verified = new GuildAttendanceVerifier().VerifyAndGetResult(1, 1, steps, destroyed);
        Assert.Equal(0, verified.RemainCount);
        // One chance covers only the first part of the log, so the count falls short of the claim.
        Assert.True(verified.HasError && verified.DestroyBlocks < destroyed);
        // The simulator plays the whole log even with a single chance.
        Assert.Equal(destroyed, new GuildAttendanceSimulator().SimulateAndGetResult(1, 1, steps).DestroyBlocks);
        // A missing log counts as a game without moves and keeps all three chances.
        Assert.Equal(new Result(true, 0, 3, ErrorCode.None, Note.None, ""), new GuildAttendanceVerifier().VerifyAndGetResult(1, 3, null, 0));
    }

    /// <summary>The server checks many players at a time, and a made-up log must not keep it busy.</summary>
    [Fact]
    public void Replays_run_side_by_side_and_a_hostile_log_ends()
    {
        List<InGameStep> steps = Record(9, out int destroyed);
        var verifier = new GuildAttendanceVerifier();
        // One verifier serves all replays at once, so it must not keep the state of a replay in
        // itself.
        Parallel.For(0, 100, _ => Assert.False(verifier.VerifyAndGetResult(9, Chances, steps, destroyed).HasError));

        var endless = new List<InGameStep>();
        for (uint i = 0; i < 1_000_000; i++) endless.Add(steps[(int)(i % steps.Count)]);
        // With int.MaxValue chances the limit on turns cannot be what ends this log.
        Assert.True(verifier.VerifyAndGetResult(9, int.MaxValue, endless, 0).HasError);
    }

    private static Result Verify(List<InGameStep> steps) => new GuildAttendanceVerifier().VerifyAndGetResult(1, Chances, steps, 0);

    private static List<InGameStep> Record(uint seed, out int destroyed)
    {
        // The verifier gets no settings, only the seed, so size and options here must match those
        // that it builds for itself, or the same steps would meet another board.
        var puzzle = new PuzzlePlayer();
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
        settings.FillInitialBoardSpecialMatchPossibleBlokcs = true;
        puzzle.SettingIngame(settings, seed);
        for (int turn = 0; turn < 10; turn++) puzzle.PlayTurn();
        destroyed = puzzle.DestroyedBlocks;
        return puzzle.Steps;
    }
}
