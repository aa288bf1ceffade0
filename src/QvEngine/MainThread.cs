using System.Collections.Concurrent;

namespace QvEngine;

/// <summary>
/// Hands work of other threads to the frame. It is also the synchronisation context of the frame's thread, so that what follows
/// an <c>await</c> in an ordinary async method runs in the next frame, on this thread.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private static MainThread _current = new();

    private readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> _queue = new();

    /// <summary>Makes the calling thread the frame's thread.</summary>
    public static void Install() => SetSynchronizationContext(_current);

    /// <summary>Sends the failures of tasks that nobody awaits to the log, for the whole program. They are told when the task is collected.</summary>
    public static void ReportForgottenTasks() => TaskScheduler.UnobservedTaskException += static (_, failure) => Report(failure.Exception.GetBaseException());

    /// <summary>Runs the work at the start of the next frame. May be called from any thread.</summary>
    public static void Run(Action work) => _current._queue.Enqueue((static state => ((Action)state!)(), work));

    /// <inheritdoc />
    public override void Post(SendOrPostCallback d, object? state) => _queue.Enqueue((d, state));

    /// <inheritdoc />
    public override SynchronizationContext CreateCopy() => this;

    /// <summary>What still waits for an answer is forgotten: it belongs to a game that is over.</summary>
    internal static void Reset()
    {
        _current = new MainThread();
        if (Current is MainThread) Install();
    }

    internal static void RunPosted()
    {
        // Work that is posted by this very work waits for the next frame, or an endless chain would stop the game.
        var queue = _current._queue;
        for (int left = queue.Count; left > 0 && queue.TryDequeue(out var item); left--)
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
