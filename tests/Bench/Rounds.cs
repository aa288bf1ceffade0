using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>
/// Measures the same work several times and prints the median, with the lowest and the highest beside it as the machine's noise.
/// It counts processor time, so that a busy machine disturbs it less.
/// </summary>
internal static class Rounds
{
    private const int Count = 15;
    private const double WarmUpSeconds = 2;

    public static void PrintHeader() => Console.WriteLine($"{"",-30}{"median",12}{"lowest",12}{"highest",12}{"allocated",22}");

    /// <param name="name">What is measured.</param>
    /// <param name="unit">What the work is counted in.</param>
    /// <param name="work">Does one round and answers how many units it did.</param>
    public static void Measure(string name, string unit, Func<int> work)
    {
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < WarmUpSeconds;) work();

        var rates = new double[Count];
        double bytes = 0;
        for (int i = 0; i < Count; i++)
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            TimeSpan start = Environment.CpuUsage.TotalTime;
            int units = work();
            rates[i] = units / (Environment.CpuUsage.TotalTime - start).TotalSeconds;
            bytes = (double)(GC.GetAllocatedBytesForCurrentThread() - allocated) / units;
        }

        Array.Sort(rates);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{name + ", " + unit + "/s",-30}{rates[Count / 2],12:N0}{rates[0],12:N0}{rates[^1],12:N0}{bytes,12:N0} B/{unit}"));
    }
}
