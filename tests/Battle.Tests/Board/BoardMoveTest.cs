using System.Numerics;
using Game.Board.Blocks;
using Game.Board.Effects;
using Game.Board.Processors.Destruction;
using Game.Board.Sounds;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;

namespace Battle.Tests.Board;

/// <summary>What a player sees of single moves.</summary>
public sealed class BoardMoveTest : IDisposable
{
    private static readonly string[] Plain =
    [
        "R G B Y P",
        "G R Y P B",
        "B R P G Y",
        "Y P G B R",
    ];

    private readonly BoardRig _rig = new();

    public void Dispose()
    {
        _rig.Dispose();
        Assert.Empty(_rig.Errors);
        Assert.Equal(0, _rig.Puzzle.ClientRenderProcess.RepairCount);
    }

    [Fact]
    public void A_swipe_moves_both_blocks_in_its_own_frame()
    {
        _rig.Start(Stages.Of(Plain));
        (QvUIBlock pushed, QvUIBlock other) = (_rig.ViewAt(0, 0), _rig.ViewAt(1, 0));
        InputFeed.TouchDown(0, _rig.Puzzle.GetBlockCoordPos(0, 0));
        _rig.Step();
        InputFeed.TouchMove(0, _rig.Puzzle.GetBlockCoordPos(1, 0));
        _rig.Step();

        Assert.InRange(_rig.DrawnCell(pushed).X, 0.01f, 0.2f);
        Assert.InRange(_rig.DrawnCell(other).X, 0.8f, 0.99f);
        Assert.True(pushed.GameObject.SiblingIndex > other.GameObject.SiblingIndex);
    }

    [Theory]
    [InlineData(0, 42, 13, 2, 40, 20)]          // through the block above, before the way is clear
    [InlineData(0, 0, 14, 8, 104, 96)]          // so quick that the next frame finds it over the diagonal block
    [InlineData(0, 0, 14, 0, 210, 30)]          // and over the one after the next
    public void The_way_of_a_hurried_finger_decides_and_not_the_block_that_it_is_over(float x, float y, float firstX, float firstY, float thenX, float thenY)
    {
        _rig.Start(Stages.Of(Plain));
        (QvUIBlock pushed, QvUIBlock right) = (_rig.ViewAt(1, 2), _rig.ViewAt(2, 2));
        Vector2 start = _rig.Puzzle.GetBlockCoordPos(1, 2) + new Vector2(x, y);
        InputFeed.TouchDown(0, start);
        _rig.Step();
        InputFeed.TouchMove(0, start + new Vector2(firstX, firstY));
        _rig.Step();
        InputFeed.TouchMove(0, start + new Vector2(thenX, thenY));
        _rig.Step(3);
        Assert.InRange(_rig.DrawnCell(pushed).X, 1.05f, 2);
        Assert.InRange(_rig.DrawnCell(right).X, 1, 1.95f);
    }

    [Theory]
    [InlineData(8, true)]
    [InlineData(16, true)]
    [InlineData(25, true)]
    [InlineData(32, false)]                     // this one swaps, and springs back
    public void A_tap_on_a_special_block_may_slip_until_it_is_a_swipe(float slip, bool isTap)
    {
        _rig.Start(Stages.Of("R G B Y P", "G R- Y P B", "B R P G Y", "Y P G B R"));
        Vector2 place = _rig.Puzzle.GetBlockCoordPos(1, 1);
        InputFeed.TouchDown(0, place);
        _rig.Step();
        InputFeed.TouchMove(0, place + new Vector2(0, slip));
        _rig.Step();
        InputFeed.TouchUp(0, place + new Vector2(0, slip));
        _rig.Step(2);
        Assert.Equal(isTap, !_rig.IsInputOpen);
        _rig.PlayUntilInputOpens();
        Assert.Equal(isTap ? 2 : 1, _rig.Puzzle.CurrTurn);
    }

    [Fact]
    public void A_refused_swap_springs_back_and_keeps_the_input_open()
    {
        _rig.Start(Stages.Of(Plain));
        QvUIBlock pushed = _rig.ViewAt(3, 2);
        _rig.Swap(3, 2, 3, 3);
        _rig.Step(6);
        Assert.InRange(_rig.DrawnCell(pushed).Y, 2.1f, 3);
        Assert.True(_rig.IsInputOpen);

        _rig.Step(30);
        AssertAllAtRest();
        Assert.Equal(1, _rig.Puzzle.CurrTurn);
    }

    [Fact]
    public void A_locked_block_rattles_and_its_neighbour_leans_against_it()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y& P B", "B R P G Y", "Y P G B R"));
        (QvUIBlock free, QvUIBlock locked) = (_rig.ViewAt(2, 0), _rig.ViewAt(2, 1));
        float widest = 0;
        _rig.Watch = () => widest = Math.Max(widest, Math.Abs(_rig.DrawnCell(locked).X - 2));
        _rig.Swap(2, 0, 2, 1);
        _rig.Step(5);
        Assert.InRange(_rig.DrawnCell(free).Y, 0.05f, 0.5f);
        _rig.Step(40);
        Assert.InRange(widest, 0.02f, 0.2f);
        AssertAllAtRest();

        widest = 0;
        _rig.Swap(2, 1, 2, 2);
        _rig.Step(40);
        Assert.InRange(widest, 0.02f, 0.2f);
        AssertAllAtRest();
    }

    [Theory]
    [InlineData("R-", "B|")]
    [InlineData("R-", "B*")]
    [InlineData("R-", "B^")]
    [InlineData("R*", "B*")]
    [InlineData("R*", "B^")]
    [InlineData("R^", "B^")]
    public void A_merge_goes_off_in_half_a_second_and_leaves_nothing_behind(string pushed, string other)
    {
        _rig.Start(Stages.Of("R G B Y P . .", "G R Y P B . .", $"B R P G Y {pushed} {other}", "Y P G B R . .", ". . . . . . ."));
        double start = Time.Now;
        double burst = 0;
        _rig.Watch = () =>
        {
            foreach (QvRenderBlock block in _rig.Puzzle.RenderBlockManager.All)
            {
                if (burst == 0 && block.CurrentState == block.States.Burst) burst = Time.Now - start;
            }
        };
        _rig.Swap(5, 2, 6, 2);
        _rig.Step();
        QvUIBlock.EndDrag();
        _rig.PlayUntilInputOpens();
        Assert.InRange(burst, 0.4, 1.1);
        Assert.Null(_rig.FindDrift());
        _rig.Step(60);
        Assert.Equal(0, QvPuzzleUIEffect.ActiveCount);
    }

    [Fact]
    public void A_match_swells_then_the_column_rises_bounces_and_settles()
    {
        _rig.Start(Stages.Of(Plain));
        (QvUIBlock matched, QvUIBlock below) = (_rig.ViewAt(1, 1), _rig.ViewAt(1, 3));
        (float largest, float flattest) = (0, 1);
        var rows = new List<float>();
        _rig.Watch = () =>
        {
            largest = Math.Max(largest, matched.BlockObjectParent.WorldMatrix.M11);
            flattest = Math.Min(flattest, below.BlockObjectParent.WorldMatrix.M22);
            rows.Add(_rig.CellOf(below.TransferRoot).Y);
        };
        _rig.Swap(0, 0, 1, 0);
        _rig.Step(60);

        float[] rises = [.. rows.Zip(rows.Skip(1), (before, after) => before - after).Where(rise => rise > 0.0001f).SkipLast(1)];
        Assert.Equal(rises.Order(), rises);
        Assert.InRange(rises.Length, 10, 20);
        Assert.InRange(largest, 1.14f, 1.16f);
        Assert.InRange(flattest, 0.8f, 0.95f);

        _rig.PlayUntilInputOpens();
        _rig.Step(40);
        AssertAllAtRest();
    }

    [Fact]
    public void A_new_board_is_never_seen_before_its_blocks_come_in()
    {
        QvPuzzleSettingData stage = QvPuzzleDataFactory.GenerateIngameData(7, 5);
        stage.StartFullStepDown = true;
        _rig.Puzzle.SettingIngame(stage, 1);
        _rig.Driver.StartTurn();
        Assert.Equal(0, CountVisible());
        _rig.Step(58);
        Assert.Equal(0, CountVisible());

        Assert.InRange(_rig.PlayUntilInputOpens(), 0.2, 1);
        Assert.Null(_rig.FindDrift());
    }

    [Fact]
    public void A_hint_beats_until_the_player_moves()
    {
        _rig.Start(Stages.Of(Plain));
        _rig.Step(250);
        Assert.InRange(CountHinted(), 3, 5);
        Assert.True(_rig.IsInputOpen);

        _rig.Swap(0, 0, 1, 0);
        _rig.Step();
        Assert.Equal(0, CountHinted());
    }

    [Fact]
    public void A_touch_between_the_steps_of_a_skill_starts_no_second_move()
    {
        _rig.Start(Stages.Of("R G B Y", "G R- Y P", "B Y P G", "Y P G B"));
        int moves = 0;
        _rig.Puzzle.MessageDelivery.RegistReceiver<QVMsgUserInputSuccessSwap>(_ => moves++);
        QvUIBlock stripe = _rig.ViewAt(1, 1);
        _rig.Puzzle.Process_DestroySameColorBlock(BlockType.Purple);
        do
        {
            stripe.OnClickEnter();
            _rig.Step();
        }
        while (!_rig.IsInputOpen);

        Assert.Equal((0, 1), (moves, _rig.Puzzle.CurrTurn));
    }

    [Theory]
    [InlineData(0, QfIngameSoundType.Block_Destroy)]
    [InlineData(1, QfIngameSoundType.Block_Combo01)]
    [InlineData(5, QfIngameSoundType.Block_Combo05)]
    [InlineData(9, QfIngameSoundType.Block_Combo06)]
    public void The_sound_of_a_match_climbs_with_the_combo(int combo, QfIngameSoundType sound) =>
        Assert.Equal(sound, QvPuzzleRenderProcessorMatchedBlockDestroyList.ComboSound(combo));

    [Fact]
    public void A_fall_can_be_looked_at_turn_by_turn()
    {
        _rig.Start(Stages.Of(Plain));
        QvRenderBlock block = _rig.Puzzle.RenderBlockManager.GetRenderBlockByCoord(1, 0)!;
        var look = block.States.DebugFullStepDown;
        block.SetCurrentState(look, new([new(0, new(1, 3), new(1, 2), false, 0), new(2, new(1, 2), new(0, 1), true, 2), new(3, new(0, 1), new(0, 0), false, 0)]));
        foreach ((int turn, Vector2 cell) in new[] { (-1, new Vector2(1, 3)), (0, new(1, 2)), (1, new(1, 2)), (2, new(0, 1)), (9, new(0, 0)), (0, new(1, 2)) })
        {
            look.SetTurn(turn);
            _rig.Step();
            Assert.InRange(Vector2.Distance(cell, _rig.DrawnCell(block.GetUIBlock())), 0, 0.001f);
        }

        look.SetEndDirect();
        _rig.Step(2);
        AssertAllAtRest();
    }

    [Fact]
    public void Blocks_that_cannot_be_chosen_are_grey_until_the_board_is_drawn_anew()
    {
        _rig.Start(Stages.Of(Plain));
        _rig.Puzzle.ClientRenderProcess.SetCantSelectBlock([_rig.Puzzle.Board.GetBlock(1, 1)!]);
        Assert.Equal((true, false), (IsGrey(1, 1), IsGrey(2, 1)));
        _rig.Puzzle.ClientRenderProcess.SettingRenderBlockList();
        Assert.False(IsGrey(1, 1));

        bool IsGrey(int x, int y) => _rig.ViewAt(x, y).GameObject.GetInChildren<Image>()!.Effect is GreyEffect;
    }

    [Fact]
    public void A_board_at_rest_allocates_nothing()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y W W", "B R P G Y", "Y P! G& B- S"));
        _rig.Step(600);
        Assert.Equal(0, Allocation.Of(() => _rig.Step(100)));
    }

    private int CountVisible() => _rig.Puzzle.RenderBlockManager.All.ToArray().Count(block => block.GetUIBlock().IsVisible);

    private int CountHinted() => _rig.Puzzle.RenderBlockManager.All.ToArray().Count(block => block.CurrentState == block.States.PossibleSwap);

    private void AssertAllAtRest()
    {
        Assert.Null(_rig.FindDrift());
        foreach (QvRenderBlock block in _rig.Puzzle.RenderBlockManager.All)
        {
            Transform drawn = block.GetUIBlock().BlockObjectParent;
            Assert.InRange(Vector2.Distance(_rig.CellOf(drawn), QVPuzzleUtil.ToVector2(block.Coord)), 0, 0.001f);
            Assert.Equal(1, drawn.WorldMatrix.M22, 0.001f);
        }
    }
}
