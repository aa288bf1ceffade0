using System.Diagnostics;
using System.Globalization;

namespace Bench.Lives;

/// <summary>Simulated players live by the game's clock on the real server's rules and with real battles. Whoever balances the tables sees here what they do.</summary>
internal static class LivesBench
{
    private const int UsualDays = 30;

    public static void Run() => Run(UsualDays);

    /// <summary>Each in a process of its own, side by side: there is one game in a process.</summary>
    public static void Run(int days)
    {
        long start = Stopwatch.GetTimestamp();
        var lives = Habit.All.Select(habit => Process.Start(new ProcessStartInfo("dotnet", [typeof(LivesBench).Assembly.Location, "lives", habit.Name, days.ToString(CultureInfo.InvariantCulture)])
        {
            RedirectStandardOutput = true,
        })!).ToList();
        var stories = lives.ConvertAll(static life => life.StandardOutput.ReadToEndAsync());
        foreach (var (life, story) in lives.Zip(stories))
        {
            Console.Write(story.GetAwaiter().GetResult());
            life.WaitForExit();
            life.Dispose();
        }

        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"\n{days} days in {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s"));
    }

    public static void Live(string name, int days)
    {
        SoakBench.Prepare();
        using var life = new Life(Habit.All.First(habit => habit.Name == name));
        Chart.Print(life.Live(days));
    }
}
