using System.Globalization;
using Battle.Tests.Soak;
using Game.MetaTable;

namespace Bench;

/// <summary>
/// Which stages of the road and floors of the tower are harder than their neighbours, for whoever balances them: the level at which an ordinary troop
/// without gear and trained skills wins every second battle. Where a board or gimmick weighs more than that of others, the monsters are younger.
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
        var tables = SoakBench.Prepare().MetaTableManager;
        Print("stage", Road(tables));
        Console.WriteLine();
        Print("floor", Tower(tables));
    }

    /// <summary>How steep one stage is: how many battles the troop wins at levels around the one it should have.</summary>
    /// <param name="name">As players see it: 3-11 on the road, 40 in the tower.</param>
    public static void Run(string name)
    {
        var tables = SoakBench.Prepare().MetaTableManager;
        var stage = Road(tables).Concat(Tower(tables)).First(stage => stage.Name == name);
        for (int level = Math.Max(1, stage.Level - Around); level <= stage.Level + Around; level += LevelStep)
        {
            var (won, turns, health) = stage.Fight(level);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} at level {level,3}: {won,4:P0} won, {turns:0} turns, {health:P0} health left"));
        }
    }

    private static Stage[] Road(MetaTableManager tables) =>
        [.. tables.CampaignRepository.GetValues().Select(static row => new Stage(row.StageNum!, row.WLvMax, row.WLvMin, level => Player.Fight(Troop, level, row.Id, Battles)))];

    private static Stage[] Tower(MetaTableManager tables) =>
    [
        .. tables.TowerRepository.GetTowerDatas().Select(static row => new Stage(
            row.StageNum.ToString(CultureInfo.InvariantCulture), row.RecommendLevel, row.W1M1Lv, level => Player.FightFloor(Troop, level, row.Id, Battles))),
    ];

    private static Trooper Player => new(isNewcomer: false);

    private static void Print(string title, Stage[] stages)
    {
        Console.WriteLine($"{title}  level  monsters'  needs  than its neighbours");
        int[] needs = [.. stages.Select(LevelFor)];
        for (int i = 0; i < needs.Length; i++)
        {
            var around = needs[Math.Max(0, i - Neighbours)..Math.Min(needs.Length, i + Neighbours + 1)];
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture, $"{stages[i].Name,-6} {stages[i].Level,5} {stages[i].Foes,10} {needs[i],6} {needs[i] - around.Average(),6:+0;-0;0}"));
        }
    }

    private static int LevelFor(Stage stage)
    {
        int level = 0;
        for (int step = MostLevels / 2; step > 0; step /= 2)
        {
            if (stage.Fight(level + step).Won < 0.5f) level += step;
        }

        return level + 1;
    }

    /// <param name="Level">That the troop should have.</param>
    /// <param name="Foes">The level of the monsters.</param>
    /// <param name="Fight">Some battles of a troop of a level.</param>
    private sealed record Stage(string Name, int Level, int Foes, Func<int, (float Won, float Turns, float Health)> Fight);
}
