using System.Globalization;
using Game.Board.Blocks;
using Game.Board.Views;
using QvCore.Puzzle.Ingame.IngameData;
using QvEngine;
using Xunit.Abstractions;

namespace Game.Tests.Board;

/// <summary>How soon the player may move again, once the last block of a move stands.</summary>
public sealed class InputDelayTest(ITestOutputHelper output) : IDisposable
{
    private readonly BoardRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData("a plain match", 0.1, "R G B Y P . .", "G R Y P B . .", "B R P G Y . .", "Y P G B R . .", ". . . . . . .", ". . . . . . .")]
    [InlineData("a bomb that counts down", 0.25, "R G B Y P . .", "G R Y P B! . .", "B R P G Y . .", "Y P G B R . .", ". . . . . . .", ". . . . . . .")]
    [InlineData("four guns that fire", 1, "R G B Y P . .", "G R Y P B . .", "B R P G Y . .", "Y E E E E . .", ". . . . . . .", ". . . . . . .")]
    public void Input_opens_soon_after_the_last_block_stands(string move, double most, params string[] rows)
    {
        double longest = 0;
        for (uint seed = 1; seed <= 5; seed++) longest = Math.Max(longest, Measure(Stages.Of(rows), seed));
        output.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{move}: {longest:0.000} s"));
        Assert.InRange(longest, 0, most);
    }

    [Fact]
    public void A_finger_that_was_too_early_is_asked_again()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y P B", "B R P G Y", "Y P G B R"));
        _rig.Swap(0, 0, 1, 0);
        _rig.Step(20);
        QvUIBlock.EndDrag();

        // The last two columns have not moved; their blocks match when they change places.
        Assert.False(_rig.IsInputOpen);
        _rig.Swap(4, 1, 4, 2);
        _rig.PlayUntilInputOpens();
        _rig.Step(2);
        Assert.Contains(_rig.Puzzle.RenderBlockManager.All.ToArray(), block => block.CurrentState == block.States.SwapFailed);
        _rig.Step(60);
        Assert.True(_rig.IsInputOpen);
    }

    private double Measure(QvPuzzleSettingData stage, uint seed)
    {
        double lastMove = 0;
        _rig.Start(stage, seed);
        _rig.Watch = () =>
        {
            foreach (QvRenderBlock block in _rig.Puzzle.RenderBlockManager.All)
            {
                if (block.CurrentState == block.States.FullStepDown && !block.States.FullStepDown.HasLanded) lastMove = Time.Now;
            }
        };
        _rig.Swap(0, 0, 1, 0);
        _rig.Step();
        QvUIBlock.EndDrag();
        _rig.PlayUntilInputOpens();
        _rig.Watch = null;
        return Time.Now - lastMove;
    }
}
