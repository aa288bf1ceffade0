using System.Globalization;

namespace Bench.Lives;

/// <summary>How often players of different strengths win in the league, and how far they come.</summary>
internal static class LeagueBench
{
    private const int Seasons = 16;

    /// <summary>By their place among the made-up players.</summary>
    private static readonly (string Name, int Place)[] Players = [("weak", 1300), ("middling", 700), ("strong", 150), ("best", 5)];

    public static void Run()
    {
        SoakBench.Prepare();
        foreach (var (name, place) in Players)
        {
            var life = LeagueLife.Live(place, Seasons);
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture,
                $"{name,-9} power {life.Power,6}: wins {life.WonPercent:0} of 100 ({life.Fought} matches), champion in {life.Championships} of {Seasons} seasons; {string.Join(", ", life.Seasons.Take(4))} ..."));
        }
    }
}
