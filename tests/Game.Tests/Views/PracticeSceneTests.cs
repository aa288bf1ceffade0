using System.Numerics;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings;
using Showings.Gallery;
using Showings.Practice;

namespace Game.Tests.Views;

/// <summary>The board as a player meets it: by touches and keys alone.</summary>
public class PracticeSceneTests : FreshEngine
{
    private readonly QvDummyScene _scene;

    public PracticeSceneTests()
    {
        _scene = QvDummyScene.Open(PracticeMaps.First);
        WaitForRest();
    }

    [Theory]
    [InlineData(-98, 0, 0.2f)]
    [InlineData(-35, 12, 0.1f)] // the finger never reaches the neighbour
    [InlineData(-98, 0, 0)] // all within one frame
    [InlineData(-260, -70, 0)] // far beyond it, and askew
    public void A_swipe_makes_a_match(float right, float up, float seconds)
    {
        var from = Cell(4, 2);
        Finger.Drag(from, from + new Vector2(right, up), seconds);
        WaitForRest();
        Assert.Equal(1, CountOf(BlockTypeExt.ColorGem));
        Assert.Contains("Turn 2", Texts());
    }

    [Fact]
    public void A_swipe_that_matches_nothing_and_a_slip_of_the_finger_cost_no_turn()
    {
        Finger.Drag(Cell(0, 0), Cell(1, 0));
        WaitForRest();
        Finger.Drag(Cell(4, 2), Cell(4, 2) - new Vector2(20, 0));
        WaitForRest();
        Assert.Contains("Turn 1", Texts());
    }

    [Fact]
    public void A_drag_whose_end_was_lost_swaps_nothing_at_the_next_touch()
    {
        _scene.Puzzle.GetUIBlock(4, 2)!.OnDragStartBlock();
        Finger.Tap(Cell(3, 2));
        WaitForRest();
        Assert.Contains("Turn 1", Texts());
    }

    [Theory]
    [InlineData("0 key RightShift+C", BlockTypeExt.Special_Cannon, 3)]
    [InlineData("0 key RightShift+P", BlockTypeExt.Reinforced, 3)]
    [InlineData("0 key RightShift+L", BlockTypeExt.Special_EnhancedGatling, 1)]
    [InlineData("0 key LeftShift+C", BlockTypeExt.Special_Cannon, 0)]
    [InlineData("0 tap Cannons", BlockTypeExt.Special_Cannon, 3)]
    [InlineData("0 tap More;0.5 tap Witch", BlockTypeExt.Witch, 1)]
    [InlineData("0 tap Maps;0.5 tap practice_swamp", BlockTypeExt.Swamp, 6)]
    public void Keys_change_the_board(string cues, BlockTypeExt kind, int count)
    {
        Rehearsal.Begin(cues.Split(';').Select(static text => Cue.Parse(text)!));
        Pass(1);
        WaitForRest();
        Assert.Equal(count, CountOf(kind));
    }

    [Fact]
    public void A_wide_board_fits_the_screen_and_a_map_can_be_left_in_the_middle_of_a_cascade()
    {
        Finger.Drag(Cell(4, 2), Cell(3, 2));
        Pass(0.3f);
        _scene.Play("wide");
        WaitForRest();
        Assert.Equal(-343 + (686 / 18f), Cell(0, 0).X, 1);
        Assert.Same(_scene.Puzzle.GetUIBlock(8, 5), HitTest.Top(Cell(8, 5))!.GetInParents<QvUIBlock>());
        Assert.Contains("Turn 1", Texts());
    }

    [Fact]
    public void Every_block_of_the_chooser_can_be_played_with()
    {
        foreach (var block in PracticeBlock.All)
        {
            _scene.Play("plain");
            Rehearsal.Begin([Cue.Parse("0 tap More")!]);
            Pass(0.2f);
            var keys = new List<Button>();
            _scene.GameObject.GetAllInChildren(keys);
            keys.Single(key => key.GameObject.Name == block.Kind.ToString()).Click();
            for (int frame = 0; CountOf(block.Kind) == 0; frame++)
            {
                Assert.True(frame < 600, $"No {block.Title} came.");
                FrameLoop.Step();
            }

            WaitForRest();
            int turn = _scene.Puzzle.CurrTurn;
            _scene.Puzzle.ExecuteAutoPlayMatching();
            WaitForRest();
            Assert.Equal(turn + 1, _scene.Puzzle.CurrTurn);
        }
    }

    [Fact]
    public void A_board_full_of_idling_gimmicks_allocates_nothing()
    {
        _scene.GameObject.DestroyNow();
        Assert.True(Showing.TryOpen("Gallery/Blocks", out _));
        Pass(6);
        Scenes.Find<BlockGallery>()!.CancelCalls();
        Assert.Equal(0, Allocation.Of(static () => Pass(2)));
    }

    private Vector2 Cell(int x, int y) => _scene.Puzzle.GetBlockCoordPos(x, y);

    private int CountOf(BlockTypeExt kind) => _scene.Puzzle.Board.BlockList.ToArray().Count(block => block.GetBlockTypeExt() == kind);

    private IEnumerable<string> Texts()
    {
        var texts = new List<Text>();
        _scene.GameObject.GetAllInChildren(texts);
        return texts.Select(static text => text.Value);
    }

    private void WaitForRest()
    {
        int quiet = 0;
        for (int frame = 0; quiet < 30; frame++)
        {
            Assert.True(frame < 60 * 60, "The board does not come to rest.");
            FrameLoop.Step();
            quiet = _scene.Puzzle.IsInputOpen ? quiet + 1 : 0;
        }
    }
}
