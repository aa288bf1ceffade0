using System.Runtime.ExceptionServices;

namespace ContentBuilder;

/// <summary>
/// Spreads work over the cores that have nothing else to do. Unlike the library's loops it never waits for a helper that has not begun: inside
/// other work these wait until all of that is done.
/// </summary>
internal static class Cores
{
    public static void Share(int count, Action<int> work)
    {
        if (count == 0) return;
        var loop = new Loop(count, work);
        for (int helper = Math.Min(count, Environment.ProcessorCount) - 1; helper > 0; helper--) ThreadPool.UnsafeQueueUserWorkItem(loop, preferLocal: false);
        loop.Execute();
        loop.Finish();
    }

    private sealed class Loop(int count, Action<int> work) : IThreadPoolWorkItem
    {
        private readonly ManualResetEventSlim _isDone = new();
        private ExceptionDispatchInfo? _fault;
        private int _taken, _finished;

        public void Execute()
        {
            for (int i; (i = Interlocked.Increment(ref _taken) - 1) < count;)
            {
                try { work(i); }
                catch (Exception fault) { _fault = ExceptionDispatchInfo.Capture(fault); }
                if (Interlocked.Increment(ref _finished) == count) _isDone.Set();
            }
        }

        public void Finish()
        {
            _isDone.Wait();
            _fault?.Throw();
        }
    }
}
