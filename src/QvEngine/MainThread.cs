using System.Collections.Concurrent;

namespace QvEngine;

/// <summary>
/// Hands work of other threads to the frame. It is also the synchronisation context of the frame's thread, so that what follows
/// an <c>await</c> in an ordinary async method runs in the next frame, on this thread.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private static readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> Queue = new();

    /// <summary>Makes the calling thread the frame's thread.</summary>
    public static void Install() => SetSynchronizationContext(new MainThread());

    /// <summary>Sends the failures of tasks that nobody awaits to the log, for the whole program. They are told when the task is collected.</summary>
    public static void ReportForgottenTasks() => TaskScheduler.UnobservedTaskException += static (_, failure) => Report(failure.Exception.GetBaseException());

    /// <summary>Runs the work at the start of the next frame. May be called from any thread.</summary>
    public static void Run(Action work) => Queue.Enqueue((static state => ((Action)state!)(), work));

    /// <inheritdoc />
    public override void Post(SendOrPostCallback d, object? state) => Queue.Enqueue((d, state));

    /// <inheritdoc />
    public override SynchronizationContext CreateCopy() => this;

    internal static void RunPosted()
    {
        // Work that is posted by this very work waits for the next frame, or an endless chain would stop the game.
        for (int left = Queue.Count; left > 0 && Queue.TryDequeue(out var item); left--)
            try
            {
                item.Work(item.State);
            }
            catch (Exception error)
            {
                Report(error);
            }
    }

    /// <summary>To be cancelled is a task's ordinary end when its owner is gone.</summary>
    private static void Report(Exception error)
    {
        if (error is not OperationCanceledException) Log.Error("Task", error);
    }
}
