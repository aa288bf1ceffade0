namespace QvSdk.Tamo.Extensions;

/// <summary>Time-outs for tasks, and continuations that come back to the caller's synchronisation context.</summary>
public static class TamoTaskExtension
{
    private static TaskScheduler CallersScheduler =>
        SynchronizationContext.Current != null ? TaskScheduler.FromCurrentSynchronizationContext() : TaskScheduler.Default;

    public static Exception? InnerException(this Task task) => task.Exception != null ? TamoExceptionExtension.InnerException(task.Exception) : null;

    /// <summary>Warns if the task has failed.</summary>
    public static void PrintNotingTaskError(this Task task, string message)
    {
        if (task.InnerException() is { } error)
        {
            TamoLogger.Warn($"{message} {error.GetType().Name}, {error.Message}");
        }
    }

    /// <exception cref="TamoTimeoutException">The time is up. The task is left running.</exception>
    public static async Task WithTimeout(this Task task, TimeSpan timeout)
    {
        using var done = new CancellationTokenSource();
        if (await Task.WhenAny(task, Task.Delay(timeout, done.Token)) != task)
        {
            throw new TamoTimeoutException();
        }

        done.Cancel();
        await task;
    }

    /// <inheritdoc cref="WithTimeout(Task, TimeSpan)"/>
    public static async Task<T> WithTimeout<T>(this Task<T> task, TimeSpan timeout)
    {
        await WithTimeout((Task)task, timeout);
        return await task;
    }

    public static Task ContinueWithOnSyncContext(this Task task, Action<Task> next, CancellationToken token = default) =>
        task.ContinueWith(next, token, TaskContinuationOptions.None, CallersScheduler);

    public static Task<TNext> ContinueWithOnSyncContext<TNext>(this Task task, Func<Task, TNext> next, CancellationToken token = default) =>
        task.ContinueWith(next, token, TaskContinuationOptions.None, CallersScheduler);

    public static Task ContinueWithOnSyncContext<T>(this Task<T> task, Action<Task<T>> next, CancellationToken token = default) =>
        task.ContinueWith(next, token, TaskContinuationOptions.None, CallersScheduler);

    public static Task<TNext> ContinueWithOnSyncContext<T, TNext>(this Task<T> task, Func<Task<T>, TNext> next, CancellationToken token = default) =>
        task.ContinueWith(next, token, TaskContinuationOptions.None, CallersScheduler);
}
