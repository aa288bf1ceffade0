using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>Whether the rewards of the road let a troop keep up with it, and how hard the islands are. RoadTest fights on the road itself.</summary>
public sealed class StageBalanceTest(BuiltTables files) : IClassFixture<BuiltTables>, IAsyncLifetime
{
    private const int Gold = 9100000;
    private const int GlimDust = 9100001;
    private const int LevelsPerPromotion = 25;

    /// <summary>Nyx, the two heroes that chapter 1 gives, and two of four stars from the tavern.</summary>
    private static readonly int[] LaterTroop = [1005, 1006, 1004, 1003, 1007];

    private readonly MetaTableService _tables = new(files);

    private IReadOnlyList<CampaignData> Campaign => _tables.CampaignRepository.GetValues();

    private int[] FirstTroop => [.. _tables.StartingSettingRepository.Get(StartingSettingType.Hero).Select(row => row.Id)];

    public Task InitializeAsync() => _tables.LoadAsync(0);

    public Task DisposeAsync() => Task.CompletedTask;

    [Fact]
    public void A_troop_of_the_right_level_wins_on_the_islands()
    {
        Assert.All(_tables.SkyIslandStageRepository.GetValues(), stage =>
        {
            var waves = StageWaves.Of(_tables, stage);
            (int turns, float health) = new BattleEstimate(_tables).Fight(LaterTroop, stage.WLvMax, stage.WLvMax / LevelsPerPromotion, waves, stage.WLvMin, stage.WLvMax);
            Assert.True(health >= 0.2f && turns <= 35, $"{stage.Id}: {turns} turns, {health:P0} left");
        });
    }

    /// <summary>Missions, events, islands, tower and expeditions bring most of it: "./bench lives" says on which day players stand there.</summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(15, 0)]
    [InlineData(20, 1)]
    [InlineData(40, 21)]
    [InlineData(60, 67)]
    public void Start_stages_and_so_many_days_of_the_market_pay_for_the_level_of_a_stage(int stageNumber, int days)
    {
        const int MarketMinutesPerDay = 16 * 60;
        CampaignData[] won = [.. Campaign.Take(stageNumber - 1)];
        int[] troop = stageNumber <= 20 ? FirstTroop : LaterTroop;
        foreach (int currency in new[] { Gold, GlimDust })
        {
            long start = _tables.StartingSettingRepository.Get(StartingSettingType.Currency).Where(row => row.Id == currency).Sum(row => row.Amount);
            long income = start + won.Sum(stage => Pays(stage.ClearRewardId, currency))
                + (days * MarketMinutesPerDay * Pays(won[won.Length * 3 / 4].AutoRewardId, currency));
            long cost = troop.Sum(hero => CostOf(hero, Campaign[stageNumber - 1].WLvMax, currency));
            Assert.True(income >= cost, $"{currency}: {income} earned, {cost} needed");
        }
    }

    private long Pays(int rewardId, int currency) =>
        _tables.RewardRepository.GetData(rewardId)!.Elements.Where(entry => entry.ItemId == currency).Sum(entry => (long)entry.ItemCount);

    private long CostOf(int unitId, int level, int currency)
    {
        int grade = (int)_tables.UnitRepository.GetOrThrow(unitId).BirthGrade;
        return _tables.HeroRepository.HeroDatas
            .Where(row => row.Grade == grade && row.CostEnum == HeroGrowType.LevelUp && row.Level < level)
            .SelectMany(row => row.Consumes).Where(price => price.Id == currency).Sum(price => (long)price.Amount);
    }
}
