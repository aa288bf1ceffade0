namespace Bench.Lives;

/// <summary>How somebody plays, day after day.</summary>
/// <param name="Sittings">The hours (UTC) at which he comes, and for how many minutes.</param>
/// <param name="Packages">What he buys for money as soon as it is on sale again.</param>
internal sealed record Habit(string Name, string Title, (int Hour, int Minutes)[] Sittings, int[] Packages)
{
    private const int StarterPackage = 1001;
    private const int MonthlyDiamonds = 1014;
    private const int SeasonPass = 1030;
    private const int GrowthPackage = 1031;

    private static readonly (int, int)[] Hour = [(8, 10), (13, 15), (20, 35)];

    public static IReadOnlyList<Habit> All { get; } =
    [
        new("brief", "five minutes a day", [(20, 5)], []),
        new("keen", "an hour a day", Hour, []),
        new("patron", "an hour a day, and about 30 dollars a month", Hour, [StarterPackage, MonthlyDiamonds, SeasonPass, GrowthPackage]),
    ];

    /// <summary>The first day by itself: whoever gives the game a free afternoon should not stand still. He is asked for by name, since nobody lives so for long.</summary>
    public static Habit Afternoon { get; } = new("afternoon", "four hours a day", [(14, 240)], []);
}
