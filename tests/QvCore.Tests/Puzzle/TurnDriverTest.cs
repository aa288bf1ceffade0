/*
 * Plays single turns of a headless puzzle and checks that the player's move survives whatever
 * happens in the turn: a skill, a new board, a shuffle check or a callback that throws. Most tests
 * build a small board from text, call BeginTurn, disturb the turn, then move with PlayHint and
 * close with FinishTurn, so BeginTurn must come first. CurrTurn tells whether the turn was wrongly
 * pushed on, IsInputOpen whether a move is accepted. The hooks on puzzle.Driver get the way on as
 * a delegate, and the turn stands still until it is called.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.Puzzle;

public sealed class TurnDriverTest
{
    // The blue block at (0, 1) goes up to match. The gun of the last row counts turns.
    private const string Board = "R B B / B G P / Y G P";

    private static readonly SkillSource Source = new() { CreatedEntityId = 7 };

    /// <summary>Every skill there is, on many boards: the player can go on, by hand and with a hint, in the same turn.</summary>
    [Fact]
    public void After_a_skill_the_player_moves()
    {
        // Odd and even seeds switch the slow mode, so both ways of playing meet 150 boards each.
        for (int seed = 0; seed < 300; seed++)
        {
            var random = new System.Random(seed);
            var puzzle = new PuzzlePlayer(isSlow: seed % 2 == 0);
            // The added 1 keeps this argument from being 0 in the first round. A QVPuzzleRandom
            // seeded with 0 asks the clock, and a failure could then not be repeated.
            puzzle.SettingIngame(QvPuzzleDataFactory.GenerateIngameData(7, 5), (uint)seed + 1);
            puzzle.BeginTurn();
            puzzle.UseSkill(() => Skills.Use(puzzle, random));
            Assert.Equal(1, puzzle.CurrTurn);
            Assert.True(puzzle.PlayHint(), $"seed {seed}");
            puzzle.FinishTurn();
            // Skill and move together leave one entry, as both belong to the same turn.
            Assert.Single(puzzle.Steps);
        }
    }

    /// <summary>A boss who changes in the middle of a turn brings a new board. The move is still the player's.</summary>
    [Fact]
    public void A_new_board_takes_the_move_of_the_same_turn()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(Board);
        puzzle.BeginTurn();
        puzzle.ChangeBoard(QvPuzzleDataFactory.GenerateIngameData(7, 5));
        Assert.Equal(1, puzzle.CurrTurn);
        Assert.True(puzzle.PlayHint());
        puzzle.FinishTurn();
        Assert.Single(puzzle.Steps);
    }

    /// <summary>At whatever step of the move the old board goes.</summary>
    [Fact]
    public void A_move_under_way_ends_on_the_new_board()
    {
        // With 0 steps the board goes right after the hint is accepted, before any further update;
        // later rounds let the move run up to 19 updates first. FinishTurn has to get through in
        // each case, although the blocks that were moving are gone.
        for (int steps = 0; steps < 20; steps++)
        {
            PuzzlePlayer puzzle = PuzzleOnBoard.Create(Board);
            puzzle.BeginTurn();
            Assert.True(puzzle.PlayHint());
            for (int i = 0; i < steps; i++) puzzle.Update();
            puzzle.ChangeBoard(QvPuzzleDataFactory.GenerateIngameData(7, 5));
            puzzle.FinishTurn();
            Assert.Equal(1, puzzle.CurrTurn);
        }
    }

    /// <summary>A skill may also drive its cascade by itself. It then only asks for a shuffle at the end.</summary>
    [Fact]
    public void A_touch_counts_when_no_phase_runs()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(Board);
        puzzle.BeginTurn();
        // Leaves no processor at all, which is the state of a skill that drives its own cascade.
        // Input has to count as open here too, or nobody could end the turn.
        puzzle.ResetProcessAll();
        Assert.Null(puzzle.Get_Current_Processor());
        Assert.True(puzzle.IsInputOpen);

        // The board still has a move, so this check must not take the input away from the hint
        // that follows.
        puzzle.ShuffleIfNeeded();
        Assert.True(puzzle.PlayHint());
        puzzle.FinishTurn();

        // The turn is over. Only the next one takes a move.
        Assert.False(puzzle.IsInputOpen);
        // With the turn over, the same call must start nothing, so the processor stays null.
        puzzle.ShuffleIfNeeded();
        Assert.Null(puzzle.Get_Current_Processor());
    }

    /// <summary>No shuffle could make a swap of these four.</summary>
    [Fact]
    public void A_special_block_to_tap_is_a_move_left()
    {
        // Four different colours on two by two cells can never form a line of three. The special
        // block set below is therefore the only move, and the shuffle check has to find it instead
        // of declaring the puzzle lost.
        PuzzlePlayer puzzle = PuzzleOnBoard.Create("R B / G P");
        puzzle.Board.GetBlock(0, 0)!.SetBlockTypeExt(BlockTypeExt.Horizontal);
        puzzle.BeginTurn();
        puzzle.ShuffleIfNeeded();
        puzzle.Update();
        Assert.False(puzzle.IsLost);
        Assert.True(puzzle.InputProcessor.SelectBlock(puzzle.IdAt(0, 0)));
    }

    /// <summary>
    /// Each of the three hooks keeps its delegate instead of calling it, so the turn advances only
    /// when the loop below lets it. The list of stops then shows the order of the phases.
    /// </summary>
    [Fact]
    public void A_battle_holds_the_turn_where_it_has_to_wait()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create("R B B / B G P / Y G O");
        // Gives the countdown phase something to count: the block at the O becomes a gun with 4
        // turns left.
        puzzle.Board.GetBlock(2, 2)!.SetBlockTypeExt(BlockTypeExt.EnemyCanon);
        puzzle.Board.GetBlock(2, 2)!.InitGimmickTurnValue(4);
        var stops = new List<string>();
        Action? wayOn = null;
        void Stop(string name, Action next)
        {
            // A hook may be reached several times in a row, so a name is added only when it
            // differs from the last one. The newest way on is kept each time.
            if (stops.Count == 0 || stops[^1] != name) stops.Add(name);
            wayOn = next;
        }

        puzzle.Driver.AfterFall = next => Stop("fall", next);
        puzzle.Driver.AfterCountdown = next => Stop("countdown", next);
        puzzle.Driver.AfterTurn = next => Stop("turn", next);
        puzzle.BeginTurn();
        // Swaps R at (0, 0) with B at (0, 1), one row below, which makes the top row B B B.
        Assert.True(puzzle.InputProcessor.ProcessInputSwap(puzzle.IdAt(0, 0), puzzle.IdAt(0, 1)));
        // The limit of 200 updates makes a turn that hangs fail at the assertion below instead of
        // running forever.
        for (int i = 0; i < 200 && stops.LastOrDefault() != "turn"; i++)
        {
            puzzle.Update();
            // The way is taken only when i is a multiple of 5, so the turn is also updated while
            // it waits and must not move on by itself.
            if (wayOn == null || i % 5 != 0) continue;

            // The way leads on once, however often it is taken.
            Action next = wayOn;
            // Cleared before the call, because next may run straight into the following stop,
            // which stores a new way on. Clearing it afterwards would lose that one.
            wayOn = null;
            next();
            next();
        }

        Assert.Equal(["fall", "countdown", "turn"], stops);
        Assert.Equal(1, puzzle.CurrTurn);
        // Until this last call the count is still 1; the step from 1 to 2 hangs on the delegate of
        // AfterTurn alone.
        wayOn!();
        Assert.Equal(2, puzzle.CurrTurn);
    }

    /// <summary>
    /// At the first fall the hook makes a special block and drops its delegate. Making the block
    /// has to lead to another fall, where helps is 1 and next is called, or the skill would never
    /// end.
    /// </summary>
    [Fact]
    public void A_helper_may_add_special_blocks_instead_of_going_on()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create("R G B Y / G R Y P / B Y P G / Y P G B");
        int helps = 0;
        int ends = 0;
        puzzle.Driver.AfterFall = next =>
        {
            if (helps++ > 0) next();
            else puzzle.MakeSpecialBlocks(1, 0.2f, new SkillBlock(BlockType.Red, BlockTypeExt.Horizontal), Source);
        };
        puzzle.BeginTurn();
        puzzle.UseSkill(() =>
        {
            puzzle.Driver.BeginSkill(ended: () => ends++);
            puzzle.Process_DestroySameColorBlock(BlockType.Green);

            // Some skills open the input by themselves, too early.
            puzzle.AddUserInputIdleProcess();
        });
        puzzle.UpdateUntil(() => ends > 0);
        Assert.True(helps > 0);
        // The input opened too early inside the skill must neither report the end a second time
        // nor push the turn on.
        Assert.Equal((1, 1), (ends, puzzle.CurrTurn));
        Assert.True(puzzle.IsInputOpen);
    }

    [Fact]
    public void A_turn_survives_whoever_fails_in_it()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create(Board);
        int ends = 0;
        // Throws without ever calling the way on, so the driver itself has to carry the turn past
        // this hook.
        puzzle.Driver.AfterFall = _ => throw new InvalidOperationException("fall");
        puzzle.BeginTurn();
        puzzle.UseSkill(() =>
        {
            // The first skill fails both when asked for an answer and when told of its end. The
            // second one must still hear of its own end, exactly once.
            puzzle.Driver.BeginSkill(_ => throw new InvalidOperationException("answer"), () => throw new InvalidOperationException("end"));
            puzzle.Driver.BeginSkill(ended: () => ends++);
            puzzle.Process_DestroySameColorBlock(BlockType.Green);
        });
        puzzle.UpdateUntil(() => ends == 1);
        Assert.True(puzzle.PlayHint());
        puzzle.FinishTurn();
        // The exceptions do not reach the caller; their messages are collected in puzzle.Errors.
        Assert.All(["fall", "answer", "end"], text => Assert.Contains(puzzle.Errors, error => error.Contains(text, StringComparison.Ordinal)));
    }

    [Fact]
    public void A_skill_in_several_steps_answers_for_itself_and_hears_of_the_end()
    {
        PuzzlePlayer puzzle = PuzzleOnBoard.Create("R G B Y / G R Y P / B Y P G / Y P G B");
        int ends = 0;
        puzzle.BeginTurn();
        puzzle.UseSkill(() =>
        {
            puzzle.Driver.BeginSkill(
                packet =>
                {
                    // Answers only the message that carries the 1 given as Value01 below. Other
                    // messages get false, which leaves them to the driver, while true says that
                    // the skill goes on by itself, here by destroying the missiles.
                    if (packet is not QVMsgEndMakeSpecialBlocks { value: 1 }) return false;
                    puzzle.Process_DestroySameExtBlocksAll([BlockTypeExt.Missile], new QVCoordinate(2, 2), 0.16f, 0.008f);
                    return true;
                },
                () => ends++);
            puzzle.MakeSpecialBlocks(3, 0.1f, new SkillBlock(BlockType.Red, BlockTypeExt.Missile) { Value01 = 1 }, Source);
        });
        // No update is made here: when UseSkill returns, both steps of the skill have run and the
        // end was reported once.
        Assert.Equal((1, 1), (ends, puzzle.CurrTurn));
        Assert.True(puzzle.DestroyedBlocks >= 3);
        Assert.True(puzzle.IsInputOpen);
    }
}
