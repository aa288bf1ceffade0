/*
 * Turns the diary of a life into a report on the console. Print shows figures at chosen days and
 * curves over the whole life, then the flow of each good, the income table of Incomes, and what
 * Judge finds amiss. Arrays count days from 0 while the text counts them from 1, hence the many
 * steps by one. A diary needs at least one day, since curves and averages of nothing throw.
 */
using System.Globalization;
using QvApiModels.Common;

namespace Bench.Lives;

/// <summary>Curves and figures of a life, as text.</summary>
internal static class Chart
{
    /// <summary>
    /// The blank stands for zero, the eight blocks for rising heights; Curve takes the number of
    /// steps from the length.
    /// </summary>
    private const string Bars = " ▁▂▃▄▅▆▇█";
    private const int MostColumns = 60;
    private const int StagesOfChapter = 20;
    private const int Month = 30;
    /// <summary>
    /// A stage is reported only when it held him for more days than this.
    /// </summary>
    private const int WallDays = 3;
    private const int MostLacks = 12;

    /// <summary>Whoever reaches nothing new for longer has no reason to come back.</summary>
    private const int DaysWithoutNews = 3;

    /// <summary>Whoever lacks something and can buy nothing with it for so many days has run dry.</summary>
    private const int DaysOfDrought = 7;

    /// <summary>Spending for that many days lies about: nobody knows what it is good for.</summary>
    private const int DaysOfPlenty = 45;

    /// <summary>
    /// The columns of the table. Those after the end of the life are left out.
    /// </summary>
    private static readonly int[] Milestones = [1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 90, 120, 180, 270, 365];

    public static void Print(Diary diary)
    {
        Console.WriteLine($"\n== {diary.Habit.Name}: {diary.Habit.Title}, {diary.Days} days");
        int[] days = [.. Milestones.Where(day => day <= diary.Days)];
        Line("day", string.Concat(days.Select(static day => $"{day,7}")));
        Row("stages won", static page => page.Stage);
        Row("player's level", static page => page.Level);
        Row("troop's power", static page => page.Power);
        Row("troop's level", static page => page.TroopLevel);
        Row("heroes", static page => page.Heroes);
        Row("of level 40", static page => page.Raised);
        Row("tower's floor", static page => page.Floor);
        // Chances come in one row of stages and are cut into chapters of 20: the 21st stage opens
        // "chances in 2". They are shown in percent.
        foreach (var (chapter, chances) in diary.Chances.Chunk(StagesOfChapter).Index())
            Line($"chances in {chapter + 1}", string.Concat(chances.Select(static chance => $"{chance * 100,4:0}")));
        // Each column is the daily mean since the column before: the one for day 7 covers days 6
        // and 7, as 5 precedes it. The 0 put in front lets the first column start at day 1.
        Line("new things a day", string.Concat(days.Zip(days.Prepend(0), (day, before) => $"{Short(diary.Firsts.Take(day).Skip(before).Average()),7}")));
        Line("energy left over", Curve(diary.Pages.Select(static page => page.Energy)));
        Console.WriteLine($"{"",-17}{"purse",-MostColumns}     in     out  a day at the end, and has; from (%)");
        foreach (var good in Good.All) Print(diary, good);
        Line("held back by", string.Join(", ", diary.Lacks.Take(MostLacks).Select(static lack => $"{NameOf(lack.Id)} {lack.Days} days")));
        Incomes.Print(diary);
        foreach (string verdict in Judge(diary)) Console.WriteLine($"! {verdict}");
        foreach (var (refusal, times) in diary.Refusals.Where(static refusal => !refusal.Key.EndsWith("held.", StringComparison.Ordinal)).Take(6)) Console.WriteLine($"  refused {times} times: {refusal}");

        // Prints two lines: the value at the end of each milestone day, and below it the curve
        // through all days.
        void Row(string name, Func<Diary.Page, double> read)
        {
            Line(name, string.Concat(days.Select(day => $"{Short(read(diary.Pages[day - 1])),7}")));
            Line("", Curve(diary.Pages.Select(read)));
        }
    }

    /// <summary>
    /// Scaled to its own peak, so curves show a shape and cannot be compared in height with one
    /// another.
    /// </summary>
    private static string Curve(IEnumerable<double> values)
    {
        double[] all = [.. values];
        // The division rounds up, so that there are never more than 60 columns: 365 days give (365
        // + 59) / 60 = 7 days to a column and 53 columns, the last holding a single day.
        double[] columns = [.. all.Chunk((all.Length + MostColumns - 1) / MostColumns).Select(static part => part.Average())];
        // The tiny minimum avoids dividing by zero when all values are zero; the curve is then
        // blank.
        double most = Math.Max(columns.Max(), 1e-9);
        // Rounding up keeps small amounts visible: a hundredth of the peak gives 0.08 and so the
        // lowest block, while half of it gives the fourth. Negative values are clamped to blank.
        return string.Concat(columns.Select(value => Bars[(int)Math.Ceiling(Math.Clamp(value / most, 0, 1) * (Bars.Length - 1))]));
    }

    private static void Print(Diary diary, Good good)
    {
        var flow = diary.FlowOf(good);
        // Daily means are taken over the last quarter of the life, 91 days of 365, and over one
        // day at the least.
        int late = Math.Max(1, diary.Days / 4);

        // Energy comes by itself, which no book tells.
        string has = good.Type == TransactionItemType.Ap ? "" : Short(flow.Purse[^1]);
        // The three largest sources, in percent of all that came in during the whole life, so they
        // need not add up to 100.
        string sources = string.Join(", ", flow.Sources.OrderByDescending(static source => source.Value).Take(3)
            .Select(source => $"{source.Key} {100.0 * source.Value / flow.Sources.Values.Sum():0}"));
        Console.WriteLine($"{good.Name,-17}{Curve(flow.Purse.Select(static purse => (double)purse)),-MostColumns}{Short(flow.In.TakeLast(late).Average()),7} {Short(flow.Out.TakeLast(late).Average()),7} {has,7}  {sources}");
    }

    private static IEnumerable<string> Judge(Diary diary)
    {
        foreach (var (stage, days) in diary.Walls.Where(static wall => wall.Days > WallDays)) yield return $"stood {days} days before {stage}";
        var (quiet, start) = Longest([.. diary.Firsts.Select(static firsts => firsts == 0)]);
        if (quiet > DaysWithoutNews) yield return $"nothing new for {quiet} days from day {start + 1}";
        foreach (var good in Good.All)
        {
            var flow = diary.FlowOf(good);
            // A day counts only if he lacked the good and spent none of it. Spending even a little
            // ends the run.
            var (drought, since) = Longest([.. flow.IsLacking.Zip(flow.Out, static (isLacking, spent) => isLacking && spent == 0)]);
            if (drought > DaysOfDrought) yield return $"{good.Name} dried up: lacking and none to spend for {drought} days from day {since + 1}";
            // Only currencies can flood. They are judged at the end of each full 30 days, so a
            // life of 365 days is last judged at day 360.
            for (int end = Month; good.Type == TransactionItemType.Currency && end <= diary.Days; end += Month)
            {
                double spent = flow.Out[(end - Month)..end].Average();
                // The purse may hold 45 days of spending, or the price of the dearest thing if
                // that is more. At 10 a day that would be 450, but with a price of 2400 he may
                // save up to 2400. Spending below 1 a day counts as 1.
                if (flow.Purse[end - 1] > Math.Max(Math.Max(spent, 1) * DaysOfPlenty, good.Dearest)) yield return $"{good.Name} floods by day {end}: {Short(flow.Purse[end - 1])} in purse, {Short(spent)} a day spent";
            }
        }
    }

    /// <summary>The longest run of such days, and the day on which it begins.</summary>
    private static (int Days, int Since) Longest(bool[] days)
    {
        (int Days, int Since) longest = (0, 0);
        int run = 0;
        for (int day = 0; day < days.Length; day++)
        {
            // Any other day sets the run back to 0.
            run = days[day] ? run + 1 : 0;
            // Of equally long runs the first stays. The beginning is an index: for no, yes, yes
            // the result is 2 days since 1, and callers add 1 for the text. Without such days it
            // is 0 and 0.
            if (run > longest.Days) longest = (run, day - run + 1);
        }

        return longest;
    }

    /// <summary>What is one of many of its kind has its id too.</summary>
    private static string NameOf(int id) => Good.All.FirstOrDefault(good => good.Holds(id)) is { } good ? good.FirstId == good.LastId ? good.Name : $"{good.Name} ({id})" : $"{id}";

    /// <summary>
    /// The width of 17 matches the heading and the lines of the goods, which keeps the curves below
    /// each other.
    /// </summary>
    private static void Line(string name, string text) => Console.WriteLine($"{name,-17}{text}");

    /// <summary>Three figures are enough to compare.</summary>
    public static string Short(double value) => Math.Abs(value) switch
    {
        >= 10_000_000 => string.Create(CultureInfo.InvariantCulture, $"{value / 1_000_000:0}M"),
        >= 1_000_000 => string.Create(CultureInfo.InvariantCulture, $"{value / 1_000_000:0.0}M"),
        >= 10_000 => string.Create(CultureInfo.InvariantCulture, $"{value / 1000:0}k"),
        >= 100 or 0 => string.Create(CultureInfo.InvariantCulture, $"{value:0}"),
        _ => string.Create(CultureInfo.InvariantCulture, $"{value:0.#}"),
    };
}
