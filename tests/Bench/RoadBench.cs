using System.Globalization;
using Battle.Tests.Soak;
using QvMetaTable.Tables;

namespace Bench;

/// <summary>
/// Which stages of the road are harder than their neighbours, for whoever balances it: the level at which an ordinary troop without gear and trained
/// skills wins every second battle. A stage whose board or gimmick weighs more than that of others gets younger monsters.
/// </summary>
internal static class RoadBench
{
    private const int Battles = 16;
    private const int MostLevels = 256;
    private const int Neighbours = 3;
    private const int Around = 20, LevelStep = 5;

    /// <summary>Nyx, Otto, Fern, Bram and Sela.</summary>
    private static readonly int[] Troop = [1005, 1006, 1004, 1003, 1007];

    public static void Run()
    {
        Console.WriteLine("stage  level  monsters'  needs  than its neighbours");
        var stages = SoakBench.Prepare().MetaTableManager.CampaignRepository.GetValues();
        int[] needs = [.. stages.Select(LevelFor)];
        for (int i = 0; i < needs.Length; i++)
        {
            var around = needs[Math.Max(0, i - Neighbours)..Math.Min(needs.Length, i + Neighbours + 1)];
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture, $"{stages[i].StageNum,-6} {stages[i].WLvMax,5} {stages[i].WLvMin,10} {needs[i],6} {needs[i] - around.Average(),6:+0;-0;0}"));
        }
    }

    /// <summary>How steep one stage is: how many battles the troop wins at levels around the one it should have.</summary>
    public static void Run(string name)
    {
        var stage = SoakBench.Prepare().MetaTableManager.CampaignRepository.GetValues().First(stage => stage.StageNum == name);
        var player = new Trooper(isNewcomer: false);
        for (int level = Math.Max(1, stage.WLvMax - Around); level <= stage.WLvMax + Around; level += LevelStep)
        {
            var (won, turns, health) = player.Fight(Troop, level, stage.Id, Battles);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} at level {level,3}: {won,4:P0} won, {turns:0} turns, {health:P0} health left"));
        }
    }

    private static int LevelFor(CampaignData stage)
    {
        var player = new Trooper(isNewcomer: false);
        int level = 0;
        for (int step = MostLevels / 2; step > 0; step /= 2)
        {
            if (player.Fight(Troop, level + step, stage.Id, Battles).Won < 0.5f) level += step;
        }

        return level + 1;
    }
}
