using Game.Board.Views;

namespace Battle.Tests.Board;

public sealed class InputDelayTest : IDisposable
{
    private readonly BoardRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Input_opens_soon_after_the_last_block_stands() =>
        Assert.All(InputDelay.All, delay => Assert.InRange(delay.Measure(_rig), 0, delay.Most));

    [Fact]
    public void A_finger_that_was_too_early_is_asked_again()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y P B", "B R P G Y", "Y P G B R"));
        _rig.Swap(0, 0, 1, 0);
        _rig.Step(20);
        QvUIBlock.EndDrag();

        // The last two columns do not move. Their blocks do not match, which the player is told as soon as the board can answer.
        Assert.False(_rig.IsInputOpen);
        _rig.Swap(4, 1, 4, 2);
        _rig.PlayUntilInputOpens();
        _rig.Step(2);
        Assert.Contains(_rig.Puzzle.RenderBlockManager.All.ToArray(), block => block.CurrentState == block.States.SwapFailed);
        _rig.Step(60);
        Assert.True(_rig.IsInputOpen);
    }
}
