using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>Measures the same work several times and prints the median, with the spread beside it as the machine's noise.</summary>
internal static class Rounds
{
    private const int Count = 9;

    public static void PrintHeader() => Console.WriteLine($"{"",-28}{"median",12}{"lowest",12}{"highest",12}{"bytes",14}");

    /// <param name="name">What is measured.</param>
    /// <param name="unit">What the work is counted in.</param>
    /// <param name="work">Does one round and answers how many units it did.</param>
    public static void Measure(string name, string unit, Func<int> work)
    {
        work();
        var rates = new double[Count];
        double bytes = 0;
        for (int i = 0; i < Count; i++)
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            int units = work();
            rates[i] = units / Stopwatch.GetElapsedTime(start).TotalSeconds;
            bytes = (double)(GC.GetAllocatedBytesForCurrentThread() - allocated) / units;
        }

        Array.Sort(rates);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{name + ", " + unit + "/s",-28}{rates[Count / 2],12:N0}{rates[0],12:N0}{rates[^1],12:N0}{bytes,10:N0} / {unit}"));
    }
}
