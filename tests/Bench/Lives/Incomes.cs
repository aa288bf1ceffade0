/*
 * Prints a Markdown table with one row for each stretch of days and the daily mean of each good in
 * it, from the flows that the diary works out.
 */
namespace Bench.Lives;

/// <summary>What a day brings at different times of a life, as the table that content/World.md has.</summary>
internal static class Incomes
{
    /// <summary>
    /// Last days of the stretches. One that the life does not finish is left out.
    /// </summary>
    private static readonly int[] Ends = [2, 7, 30, 90, 180, 365];
    /// <summary>
    /// Energy has to stay last, as the heading replaces the last name by "energy spent".
    /// </summary>
    private static readonly string[] Goods = ["gold", "glim dust", "soul dust", "diamonds", "ore", "skill books", "energy"];

    public static void Print(Diary diary)
    {
        var flows = Array.ConvertAll(Goods, name => diary.FlowOf(Good.All.First(good => good.Name == name)));
        Console.WriteLine($"| Days | Stages won | Troop's level | {string.Join(" | ", Goods.SkipLast(1))} | energy spent |");
        // Three more columns than goods: days, stages and level.
        Console.WriteLine($"|{string.Concat(Enumerable.Repeat("---|", Goods.Length + 3))}");
        int from = 0;
        foreach (int end in Ends.Where(end => end <= diary.Days))
        {
            var page = diary.Pages[end - 1];
            // Energy comes in without a record, so what was spent stands for it. The range leaves
            // out its end: from 2 to 7 are the indexes of days 3 to 7.
            var amounts = flows.Select((flow, i) => Chart.Short((Goods[i] == "energy" ? flow.Out : flow.In)[from..end].Average()));
            Console.WriteLine($"| {from + 1} to {end} | {page.Stage} | {page.TroopLevel:0} | {string.Join(" | ", amounts)} |");
            from = end;
        }
    }
}
