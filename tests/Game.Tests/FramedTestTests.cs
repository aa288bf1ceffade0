namespace Game.Tests;

public sealed class FramedTestTests : FramedTest
{
    /// <summary>If this fails, the whole project stands still at it: the runner waits for what no frame takes any more.</summary>
    [Fact]
    public void What_another_thread_ends_after_the_last_frame_holds_nobody_up()
    {
        var answer = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        var chain = GoOn();
        Step(1);
        answer.SetResult();
        Assert.False(chain.IsCompleted);

        async Task GoOn() => await answer.Task;
    }
}
