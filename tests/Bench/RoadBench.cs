using System.Globalization;
using Battle.Tests.Soak;

namespace Bench;

/// <summary>
/// How hard the road is, for whoever balances it: a simulated player walks it with what it gives, and on each stage his troop fights some battles more.
/// </summary>
internal static class RoadBench
{
    private const int Battles = 20;

    public static void Run()
    {
        var walker = new Walker();
        Console.WriteLine("stage  level  tries  day | newcomer won, turns, health | usual player won, turns, health");
        foreach (var stage in SoakBench.Prepare().MetaTableManager.CampaignRepository.GetValues())
        {
            int tries = walker.Win(stage);
            var newcomer = new Trooper(isNewcomer: true).Fight(Walker.FirstTroop, stage.WLvMax, stage.Id, Battles);
            var usual = new Trooper(isNewcomer: false).Fight(Walker.FirstTroop, stage.WLvMax, stage.Id, Battles);
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture,
                $"{stage.StageNum,-6} {stage.WLvMax,5} {tries,6} {walker.Days,4} | {Describe(newcomer)} | {Describe(usual)}"));
        }
    }

    private static string Describe((float Won, float Turns, float Health) fights) =>
        string.Create(CultureInfo.InvariantCulture, $"{fights.Won,6:p0} {fights.Turns,4:n0} {fights.Health,6:p0}");
}
