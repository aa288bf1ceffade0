namespace Tests.Shared;

/// <summary>Tells what a piece of work allocates each time it runs.</summary>
internal static class Allocation
{
    private const int Rounds = 5;

    /// <summary>
    /// The least of some rounds. The thread's counter also moves when the runtime compiles code anew or another test makes it collect;
    /// that strikes one round, while an allocation of the work itself shows in all.
    /// </summary>
    public static long Of(Action work)
    {
        long least = long.MaxValue;
        for (int round = 0; round < Rounds && least > 0; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
