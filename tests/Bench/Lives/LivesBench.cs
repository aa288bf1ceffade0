using System.Diagnostics;
using System.Globalization;

namespace Bench.Lives;

/// <summary>Simulated players live by the game's clock on the real server's rules and with real battles. Whoever balances the tables sees here what they do.</summary>
internal static class LivesBench
{
    private const int UsualDays = 30;

    public static void Run() => Run([]);

    /// <summary>Each in a process of its own, side by side: there is one game in a process.</summary>
    /// <param name="args">For how many days, and with which luck: both may be left out. A name before them is one player, in this process.</param>
    public static void Run(string[] args)
    {
        var habit = args is [var name, ..] ? Habit.All.Append(Habit.Afternoon).FirstOrDefault(habit => habit.Name == name) : null;
        int[] numbers = Array.ConvertAll(args[(habit == null ? 0 : 1)..], static number => int.Parse(number, CultureInfo.InvariantCulture));
        int days = numbers.ElementAtOrDefault(0) is var given and > 0 ? given : UsualDays, luck = numbers.ElementAtOrDefault(1);
        if (habit == null) RunAll(days, luck);
        else Live(habit, days, luck);
    }

    private static void RunAll(int days, int luck)
    {
        long start = Stopwatch.GetTimestamp();
        string[] length = [days.ToString(CultureInfo.InvariantCulture), luck.ToString(CultureInfo.InvariantCulture)];
        var lives = Habit.All.Select(habit => Process.Start(new ProcessStartInfo("dotnet", [typeof(LivesBench).Assembly.Location, "lives", habit.Name, .. length])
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

    private static void Live(Habit habit, int days, int luck)
    {
        SoakBench.Prepare();
        using var life = new Life(habit, luck);
        Chart.Print(life.Live(days));
    }
}
