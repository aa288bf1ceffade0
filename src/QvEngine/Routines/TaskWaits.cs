namespace QvEngine.Routines;

/// <summary>The waits of async methods. They end on the frame's thread, in the order in which they began.</summary>
internal static class TaskWaits
{
    private static readonly List<(Wait Wait, TaskCompletionSource Source, CancellationToken Cancel)> Open = [];

    public static Task Add(Wait wait, CancellationToken cancel)
    {
        var source = new TaskCompletionSource();
        wait.Begin();
        Open.Add((wait, source, cancel));
        return source.Task;
    }

    /// <summary>Ends either the waits for the end of the frame, or those of the others that are over.</summary>
    public static void Run(bool isEndOfFrame)
    {
        // What begins to wait meanwhile has its turn in the next frame.
        for (int i = 0, count = Open.Count; i < count; i++)
        {
            var (wait, source, cancel) = Open[i];
            if (cancel.IsCancellationRequested) source.SetCanceled(cancel);
            else if (ReferenceEquals(wait, Wait.EndOfFrame) == isEndOfFrame) Try(wait, source);
        }

        Open.RemoveAll(static open => open.Source.Task.IsCompleted);
    }

    /// <summary>Whoever waits never goes on: the game that they belong to is gone.</summary>
    public static void Reset() => Open.Clear();

    private static void Try(Wait wait, TaskCompletionSource source)
    {
        try
        {
            if (wait.IsOver()) source.SetResult();
        }
        catch (Exception error)
        {
            source.SetException(error);
        }
    }
}
