using System.Collections.Concurrent;
using System.Diagnostics;

namespace QvEngine;

/// <summary>
/// Hands work of other threads to the frame. It is also the synchronisation context of the frame's thread, so that what follows
/// an <c>await</c> in an ordinary async method runs on this thread: in the next frame, or before it when there is time (see <see cref="Rest"/>).
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private static MainThread _current = new();

    private readonly ConcurrentQueue<(SendOrPostCallback Work, object? State, bool IsOwn)> _queue = new();
    private readonly ManualResetEventSlim _arrival = new(false, spinCount: 0);
    private int _thread;

    /// <summary>Makes the calling thread the frame's thread.</summary>
    public static void Install()
    {
        _current._thread = Environment.CurrentManagedThreadId;
        SetSynchronizationContext(_current);
    }

    /// <summary>Sends the failures of tasks that nobody awaits to the log, for the whole program. They are told when the task is collected.</summary>
    public static void ReportForgottenTasks() => TaskScheduler.UnobservedTaskException += static (_, failure) => Report(failure.Exception.GetBaseException());

    /// <summary>Runs the work at the start of the next frame or before it. May be called from any thread.</summary>
    public static void Run(Action work) => _current.Post(static state => ((Action)state!)(), work);

    /// <inheritdoc />
    public override void Post(SendOrPostCallback d, object? state)
    {
        _queue.Enqueue((d, state, Environment.CurrentManagedThreadId == _thread));
        _arrival.Set();
    }

    /// <inheritdoc />
    public override SynchronizationContext CreateCopy() => this;

    /// <summary>
    /// Lets time pass between two frames, and meanwhile does what other threads hand over. So a row of questions to the server takes as long
    /// as the answers, and not a frame for each. What this thread itself posted is meant for the next frame, and so is what others hand over
    /// when the time is up. Ends up to a millisecond early.
    /// </summary>
    public static void Rest(double seconds)
    {
        long start = Stopwatch.GetTimestamp();
        var current = _current;
        int MillisecondsLeft() => (int)((seconds - Stopwatch.GetElapsedTime(start).TotalSeconds) * 1000);
        while (true)
        {
            current._arrival.Reset();
            int left = MillisecondsLeft();
            while (left > 0 && current._queue.TryPeek(out var next) && !next.IsOwn && current._queue.TryDequeue(out next))
            {
                Run(next.Work, next.State);
                left = MillisecondsLeft();
            }

            if (left <= 0 || !current._arrival.Wait(left)) return;
        }
    }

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
        for (int left = queue.Count; left > 0 && queue.TryDequeue(out var item); left--) Run(item.Work, item.State);
    }

    private static void Run(SendOrPostCallback work, object? state)
    {
        try
        {
            work(state);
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
