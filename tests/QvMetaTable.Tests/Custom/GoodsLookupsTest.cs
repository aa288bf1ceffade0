using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Tests.Custom;

public class GoodsLookupsTest
{
    [Fact]
    public async Task A_reward_has_a_main_entry()
    {
        MetaTableService service = await SmallWorld.Load((
            "reward_data",
            "Id,MainReward,RewardType1,RewardId1,RewardCount1,RewardType2,RewardId2,RewardCount2,RewardType3,RewardId3,RewardCount3\n"
            + "1,2,Item,0,9,Currency,5,7,UserExp,6,8\n2,0,Hero,3,1,,,,,,\n3,1,,,,,,,,,"));
        var rewards = new RewardCustomRepository(service.RewardRepository);

        Assert.Equal([(5, 7)], rewards.GetCurrencies(1));
        Assert.Equal(((6, 8), 6, true), (rewards.GetMainRewardItem(1), rewards.GetMainRewardItemId(1), rewards.IsCurrencyMainReward(1)));
        Assert.Equal(((3, 1), 0, false), (rewards.GetMainRewardItem(2), rewards.GetMainRewardItemId(2), rewards.IsUnitMainReward(2)));
        Assert.Equal(((0, 0), (0, 0)), (rewards.GetMainRewardItem(3), rewards.GetMainRewardItem(0)));
        Assert.Empty(rewards.GetUnits(99));
    }

    [Fact]
    public async Task Season_rewards_go_up_in_points()
    {
        MetaTableService service = await SmallWorld.Load((
            "quest_point_reward_data",
            "Id,QuestRewardType,SeasonPassId,QuestPointStep,QuestPoint\n1,SeasonPassOverAgainReward,7,1,1\n2,SeasonPassStepReward,7,1,30\n3,SeasonPassStepReward,7,2,20"));
        var rewards = new QuestPointRewardCustomRepository(service.QuestPointRewardRepository);

        Assert.Equal([3, 2, 1], rewards.GetSesaonPassQuestPointRewards(7)!.Select(reward => reward.Id));
        Assert.Equal([3, 2], rewards.GetSeasonPassQuestPointRewardsByRewardType(7, QuestRewardType.SeasonPassStepReward)!.Select(reward => reward.Id));
        Assert.Null(rewards.GetSesaonPassQuestPointRewards(8));
    }

    [Theory]
    [InlineData(5, "first")]
    [InlineData(10, "first")]
    [InlineData(11, "second")]
    [InlineData(31, null)]
    public async Task The_keeper_of_a_shop_speaks_by_level(int userLevel, string? line)
    {
        MetaTableService service = await SmallWorld.Load((
            "shop_data", "ShopType,UserLevel01,NpcStringId01,UserLevel02,NpcStringId02\nGuild,10,first,30,second"));
        var shops = new ShopCustomRepository(service.ShopRepository);

        Assert.Equal(line, shops.Get(ShopType.Guild).GetStringId(userLevel));
        Assert.Null(shops.Get(ShopType.League).GetStringId(userLevel));
    }

    [Theory]
    [InlineData(1, "$1", "", 0, "₩12,000")]
    [InlineData(2, "₩9,900", "", 0, "₩9,900")]      // the store does not know the product
    [InlineData(3, "5000", "5000", 5000, "5000")]
    [InlineData(4, "Free", "Free", 0, "Free")]
    [InlineData(5, "0", "0", 0, "200")]
    [InlineData(9, "", "", 0, "")]
    public async Task A_package_has_a_price(int id, string price, string priceNoCash, int number, string chargePrice)
    {
        MetaTableService service = await SmallWorld.Load(
            ("string_data", "Id,Kor\nPackage_Btn_Free,Free"),
            ("package_shop_data",
                "Id,PriceType,PriceAmount,GooglePlay,PackagePurchaseCount,ChargePriceAmount1,ChargePriceAmount2,ChargePriceAmount3\n"
                + "1,Cash,12000,known,,,,\n2,Cash,9900,other,,,,\n3,Currency,5000,,,,,\n4,Free,,,,,,\n5,CurrencyAndCharge,,,5,100,200,200"));
        var packages = new PackageShopCustomRepository(
            service.PackageShopRepository, new TextCustomRepository<StringData>(service.StringRepository), new SmallStore());

        Assert.Equal(price, await packages.GetPrice(id));
        Assert.Equal((priceNoCash, number, chargePrice), (packages.GetPriceNoCash(id), packages.GetIntPrice(id), packages.GetApChargePrice(id, 4)));
        Assert.Equal((100, 0), (packages.GetIntApChargePrice(5, 0), packages.GetIntApChargePrice(5, 5)));
    }

    [Fact]
    public async Task Reinforcement_shows_what_it_adds()
    {
        MetaTableService service = await SmallWorld.Load((
            "equipment_reinforce_data",
            "Id,Stat1,ValueConfigType1,Value1F3,Stat2,ValueConfigType2,Value2F3,Stat3,ValueConfigType3,Value3\n1,Attack,Constant,1500,DodgeRate,Percentage,125,MaxHP,Constant,20"));
        var steps = new EquipmentReinforceCustomRepository(service.EquipmentReinforceRepository);

        Assert.Equal(["+1.5", "+12.5%", "+20"], steps.Get(1).Stats.Select(stat => stat.GetStringValue()));
        Assert.Equal([1.5f, 0.125f, 20], steps.Get(1).Stats.Select(stat => stat.Value));
        Assert.Equal((true, false, false), (steps.Get(1).ContainsStatType(EquipmentStat.MaxHP), steps.Get(1).ContainsStatType(EquipmentStat.Defense), steps.Get(2).ContainsStatType(EquipmentStat.MaxHP)));
    }

    /// <summary>A store with one product.</summary>
    private sealed class SmallStore : IPackageStore
    {
        public bool IsOneStore => false;
        public bool IsHuawei => false;

        public List<string> GetSkuList() => ["known"];

        public Task<string> GetPrice(string productId) => Task.FromResult(productId == "known" ? "$1" : "");
    }
}
