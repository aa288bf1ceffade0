using QvMetaTable.Tables;

namespace Battle.Tests.Soak;

/// <summary>How hard the road and the tower are, by real battles.</summary>
public sealed class RoadTest : DataTest
{
    private const int Chapter = 20;
    private const int Battles = 6;
    private const int Lag = 20;
    private const int FloorsWithoutGear = 30;

    /// <summary>Nyx, the two heroes that chapter 1 gives, and two of four stars from the tavern.</summary>
    private static readonly int[] LaterTroop = [1005, 1006, 1004, 1003, 1007];

    private static IReadOnlyList<CampaignData> Campaign => Tables.CampaignRepository.GetValues();

    [Fact]
    public void Who_spends_what_the_road_gives_walks_it_to_its_end()
    {
        var walker = new Walker();
        var (tries, days) = (new List<int>(), new List<int>());
        foreach (var chapter in Campaign.Chunk(Chapter))
        {
            tries.Add(chapter.Sum(walker.Win));
            days.Add(walker.Days);
        }
        Assert.InRange(tries[0], Chapter, Chapter + 5);
        Assert.InRange(tries[1], tries[0], Chapter * 3);
        Assert.InRange(tries[2], tries[1], Chapter * 10);
        Assert.InRange(days[2], 0, 40);
        Assert.All(tries.Skip(3).Zip(days.Skip(3)), static chapter => Assert.True(chapter is { First: < Chapter * 12, Second: < 180 }, $"{chapter}"));
    }

    [Fact]
    public void Newcomers_win_six_stages_with_their_first_heroes_as_they_are_and_then_have_to_grow()
    {
        var player = new Trooper(isNewcomer: true);
        Assert.All(Campaign.Take(6), stage => Assert.Equal(1, player.Fight(Walker.FirstTroop, 1, stage.Id, Battles).Won));
        Assert.All(Campaign.Skip(9).Take(5), stage => Assert.Equal(0, player.Fight(Walker.FirstTroop, 1, stage.Id, Battles).Won));
        Assert.All(Campaign.Take(Chapter - 2), stage => Assert.InRange(player.Fight(Walker.FirstTroop, stage.WLvMax, stage.Id, Battles).Won, 0.3f, 1));
    }

    [Fact]
    public void A_troop_of_the_right_level_wins_everywhere_and_one_that_lags_loses_to_the_bosses()
    {
        var player = new Trooper(isNewcomer: false);
        Assert.All(Campaign, stage =>
        {
            var (won, turns, _) = player.Fight(LaterTroop, stage.WLvMax, stage.Id, Battles);
            Assert.True(won > 0.6f && turns <= 45, $"{stage.StageNum}: {won:P0} won in {turns} turns");
        });
        Assert.All(Campaign.Where(static stage => stage.BossEffect), stage => Assert.InRange(player.Fight(LaterTroop, Math.Max(1, stage.WLvMax - Lag), stage.Id, Battles).Won, 0, 0.5f));
    }

    /// <summary>Gear and trained skills, which the troop of this test lacks, are asked for above the thirtieth floor: there it is as old as its enemies.</summary>
    [Fact]
    public void A_troop_of_the_recommended_level_wins_the_floors_of_the_tower()
    {
        var player = new Trooper(isNewcomer: false);
        int quick = 0;
        var floors = Tables.TowerRepository.GetTowerDatas();
        Assert.All(floors, floor =>
        {
            var (won, turns, _) = player.FightFloor(LaterTroop, floor.StageNum > FloorsWithoutGear ? floor.W1M1Lv : floor.RecommendLevel, floor.Id, Battles);
            if (turns <= Tables.TowerConditionsVictoryRepository.GetOrThrow(floor.ConditionVictory2).VictoryConditionValue) quick++;
            Assert.True(won >= 0.5f && turns <= 25, $"Floor {floor.StageNum}: {won:P0} won in {turns} turns");
        });

        // On most floors the star for few turns comes with them. Some want more than the first good move.
        Assert.InRange(quick * 100 / floors.Count, 66, 92);
    }
}
