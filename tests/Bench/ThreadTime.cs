using System.Runtime.InteropServices;

namespace Bench;

/// <summary>The processor time that the calling thread has used, in milliseconds. Unlike the clock it does not run on while a busy machine does something else.</summary>
internal static partial class ThreadTime
{
    private const int ThreadClock = 3;

    public static double Now
    {
        get
        {
            // Seconds and nanoseconds.
            Span<long> time = stackalloc long[2];
            _ = clock_gettime(ThreadClock, time);
            return (time[0] * 1e3) + (time[1] / 1e6);
        }
    }

    [LibraryImport("libc")]
    private static partial int clock_gettime(int clock, Span<long> time);
}
