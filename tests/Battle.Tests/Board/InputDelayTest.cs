using QvCore.Puzzle.Ingame.Command;

namespace Battle.Tests.Board;

public sealed class InputDelayTest : IDisposable
{
    private readonly BoardRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Input_opens_soon_after_the_last_block_stands() =>
        Assert.All(InputDelay.All, delay => Assert.InRange(delay.Measure(_rig), 0, delay.Most));

    /// <summary>A swipe that runs on over a second block asks for two moves, and a finger may stay where it is. Only the first move was meant.</summary>
    [Fact]
    public void A_swipe_that_came_while_the_board_moved_is_never_made()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y P B", "B R P G Y", "Y P G B R"));
        _rig.Swap(0, 0, 1, 0);
        _rig.Step(20);
        Assert.False(_rig.IsInputOpen);

        // The last two columns do not move. They do not match either, which would be shown if the move were tried.
        _rig.Swap(4, 1, 4, 2);
        bool isTried = false;
        _rig.Watch = () => isTried |= _rig.Puzzle.RenderBlockManager.All.ToArray().Any(block => block.CurrentState == block.States.SwapFailed);
        _rig.PlayUntilInputOpens();
        _rig.Step(60);
        Assert.False(isTried);
        Assert.True(_rig.IsInputOpen);
    }

    /// <summary>Every block stands where the rules have it, although the replay has no turn and no driver.</summary>
    [Fact]
    public void Recorded_moves_can_be_watched()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y P B", "B R P G Y", "Y P G B R"));
        QvInputCommandData move = QvInputCommandData.CreateInputCommandData(QvInputCommandType.SwapBlock, IdAt(0, 0), IdAt(1, 0), 0);
        (bool burst, bool fell) = (false, false);
        _rig.Watch = () =>
        {
            foreach (var block in _rig.Puzzle.RenderBlockManager.All)
            {
                burst |= block.CurrentState == block.States.Burst;
                fell |= block.CurrentState == block.States.FullStepDown;
            }
        };
        _rig.Puzzle.ProcessPlayCommandData([move], showRendering: true);
        _rig.Step(600);
        Assert.True(burst && fell);
        Assert.Null(_rig.FindDrift());

        uint IdAt(int x, int y) => _rig.Puzzle.Board.GetBlock(x, y)!.GetID();
    }
}
