using System.Collections;
using System.Runtime.CompilerServices;
using QvEngine.Drawing;
using QvEngine.Routines;

namespace QvEngine.Tests;

public sealed class TaskTests : EngineTest
{
    private readonly Image _owner;
    private readonly List<string> _story = [];

    public TaskTests() => _owner = new GameObject("owner").Add<Image>();

    [Fact]
    public void A_task_goes_on_in_the_very_frame_in_which_its_wait_ends()
    {
        var before = SynchronizationContext.Current;
        MainThread.Install();
        Time.Scale = 2;
        var task = Tell();
        Step(70);
        SynchronizationContext.SetSynchronizationContext(before);
        Assert.True(task.IsCompletedSuccessfully);
        Assert.Equal(["frame 1", "end 1", "game time 31", "real time 61", "routine 63"], _story);

        async Task Tell()
        {
            await Wait.Frames(1);
            Note("frame");
            await Wait.EndOfFrame;
            Note("end");
            await Wait.Seconds(1);
            Note("game time");
            await Wait.RealSeconds(0.5f);
            Note("real time");
            await _owner.StartRoutine(TwoFrames());
            Note("routine");
        }
    }

    [Fact]
    public void A_wait_is_cancelled_with_its_owner_and_fails_with_its_condition()
    {
        var waiting = Wait.Seconds(1).AsTask(_owner.Lifetime);
        var failing = Wait.Until(static () => throw new InvalidOperationException()).AsTask();
        Step(1);
        Assert.False(waiting.IsCompleted);
        _owner.GameObject.Destroy();
        Step(2);
        Assert.True(waiting.IsCanceled);
        Assert.IsType<InvalidOperationException>(failing.Exception!.InnerException);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Between_frames_others_hand_over_their_work_and_own_work_waits()
    {
        var before = SynchronizationContext.Current;
        MainThread.Install();
        var chain = Tell();
        MainThread.Run(() => _story.Add("own"));
        MainThread.Rest(0.2);
        Assert.Empty(_story);
        Step(1);
        SpinWait.SpinUntil(
            () =>
            {
                MainThread.Rest(0.1);
                return chain.IsCompleted;
            },
            Patience.Long);
        SynchronizationContext.SetSynchronizationContext(before);
        Assert.Equal(["own", "one", "two", "three"], _story);

        async Task Tell()
        {
            await Task.Yield();
            foreach (string word in (string[])["one", "two", "three"])
            {
                await new Answer();
                _story.Add(word);
            }
        }
    }

    private static IEnumerator TwoFrames()
    {
        yield return null;
        yield return null;
    }

    private void Note(string what) => _story.Add($"{what} {Time.Frame}");

    /// <summary>Comes from another thread, and only once it is waited for: what has ended before would go on as this thread's own work.</summary>
    private sealed class Answer : INotifyCompletion
    {
        public bool IsCompleted => false;

        public Answer GetAwaiter() => this;

        public void OnCompleted(Action continuation)
        {
            var asker = SynchronizationContext.Current!;
            Task.Run(() => asker.Post(_ => continuation(), null));
        }

        public void GetResult() { }
    }
}
