/*
 * Runs an asynchronous test on a thread of its own by queueing continuations and executing them
 * one after another. Run posts the test as the first piece of work, and Pump then takes whatever
 * awaits post back.
 */
using System.Collections.Concurrent;

namespace QvSdk.Tests.Support;

/// <summary>One thread to which all awaits return, as in the game.</summary>
internal sealed class FrameThread : SynchronizationContext
{
    private readonly BlockingCollection<Action> _work = [];

    public static async Task Run(Func<Task> test)
    {
        var context = new FrameThread();
        // Keeps the caller's continuation off the frame thread when the result is set.
        var started = new TaskCompletionSource<Task>(TaskCreationOptions.RunContinuationsAsynchronously);
        context.Post(_ => started.SetResult(test()), null);
        new Thread(context.Pump) { IsBackground = true }.Start();
        // Waits first for the test to start and then for the test itself, with one time limit for
        // both.
        await started.Task.Unwrap().WaitAsync(Patience.Long);
    }

    public override void Post(SendOrPostCallback d, object? state) => _work.Add(() => d(state));

    private void Pump()
    {
        SetSynchronizationContext(this);
        // The queue is never completed, so the loop goes on after the test; being a background
        // thread, it does not keep the process alive.
        foreach (Action action in _work.GetConsumingEnumerable())
        {
            action();
        }
    }
}
