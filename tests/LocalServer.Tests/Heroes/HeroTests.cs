using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Helper;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;

namespace LocalServer.Tests.Heroes;

public sealed class HeroTests
{
    private const int Pip = 1000, Nyx = 1005, Pepper = 1018, Rosa = 1009, AttackerBook = 9200001, Ore = 9100021, ArmorOre = 9100022, PassiveStone = 9100024;

    [Fact]
    public async Task Levels_cost_their_rows_and_stop_at_the_cap()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        (long slot, int power) = player.Look(inside => (inside.Heroes.FindByUnit(Nyx)!.Id, inside.Heroes.Power));
        (int Count, int Code)[] refused =
        [
            (0, QvErrorCode.ECH_HERO_NO_LEVEL_UP_OPERATION), (-3, QvErrorCode.ECH_HERO_NO_LEVEL_UP_OPERATION),
            (60, QvErrorCode.ECH_HERO_EXCEED_MAX_LEVEL), (int.MaxValue, QvErrorCode.ECH_HERO_EXCEED_MAX_LEVEL), (59, QvErrorCode.ECH_HERO_LEVELUP_INSUFFICIENT_ITEM),
        ];
        foreach ((int count, int code) in refused) await player.Refused(code, HeroApi.LevelUp, new() { SlotId = slot, LevelupCount = count });

        LevelupResponse raised = await player.Send(HeroApi.LevelUp, new() { SlotId = slot, LevelupCount = 2 });

        Assert.Equal((1, 3), (raised.OriginalLevel, raised.NewLevel));
        Assert.Equal(Enumerable.Range(1, 2).Sum(level => server.Tables.HeroRepository.Get(5, default, level)!.Consumes[0].Amount), raised.Consumes![0].Amount);
        Assert.True((await player.Ask(HeroApi.GetBattlePowerTop5HeroList)).BattlePowerTopHeroes!.Sum(hero => hero.BattlePower) > power);
    }

    [Fact]
    public async Task A_hero_grows_to_the_end_of_every_road_and_back()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long slot) = await RichPlayer(server);

        await player.Refused(QvErrorCode.ECH_HERO_RANK_INVALID_PROMOTE_COUNT, HeroApi.Awake, new() { SlotId = slot });
        for (int i = 0; i < 5; i++) await player.Send(HeroApi.Promote, new() { SlotId = slot });
        await player.Refused(QvErrorCode.ECH_HERO_PROMOTE_META_NOT_FOUND, HeroApi.Promote, new() { SlotId = slot });
        HeroInventoryCostume costume = Assert.Single((await player.Send(HeroApi.Awake, new() { SlotId = slot })).NewCostumes!);
        await player.Refused(QvErrorCode.ECH_COSTUME_EQUIP_MISMATCH_UNITID, HeroApi.CostumeEquip,
            new() { CostumeSlotId = costume.Id, HeroSlotId = player.Look(inside => inside.Heroes.FindByUnit(Pepper)!.Id) });
        await player.Send(HeroApi.LevelUp, new() { SlotId = slot, LevelupCount = 109 });
        long books = player.Look(inside => inside.Bag.Item(AttackerBook));
        Assert.Equal(Enumerable.Repeat(3, 3), (await player.Send(HeroApi.SkillUp, new() { SlotId = slot, SkillUpCount = 6 })).NewSkillLevels!);
        Assert.Equal(Enumerable.Repeat(9, 3), (await player.Send(HeroApi.SkillUp, new() { SlotId = slot, SkillUpCount = 18 })).NewSkillLevels!);
        await player.Refused(QvErrorCode.ECH_HERO_SKILL_UP_INVALID_VALUE, HeroApi.SkillUp, new() { SlotId = slot, SkillUpCount = 1 });

        Assert.Equal(Enumerable.Repeat(1, 3), (await player.Send(HeroApi.HeroResetSkillLevel, new() { SlotId = slot })).Hero!.SkillLevels!);
        Assert.Equal(books, player.Look(inside => inside.Bag.Item(AttackerBook)));
        Assert.Equal(1, (await player.Send(HeroApi.HeroResetLevel, new() { SlotId = slot })).Hero!.Level);
        await player.Refused(QvErrorCode.ECH_HERO_RESET_LEVEL_INVALID_HERO_LEVEL, HeroApi.HeroResetLevel, new() { SlotId = slot });
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 150)]
    public async Task Awakening_brings_clothes_or_coins_if_they_are_there(bool hasClothes, int coins)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long slot) = await RichPlayer(server);
        int clothes = server.Tables.UnitRepository.GetOrThrow(Nyx).AwakenCostumeId;
        if (hasClothes) player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Costume(clothes)));
        for (int i = 0; i < 5; i++) await player.Send(HeroApi.Promote, new() { SlotId = slot });

        AwakeResponse awake = await player.Send(HeroApi.Awake, new() { SlotId = slot });
        Assert.Equal(clothes, Assert.Single(awake.NewCostumes!).CostumeMetaId);
        Assert.Equal(coins, awake.Acquires!.Sum(static got => got.Amount));
    }

    [Theory]
    [InlineData(1, 2, new[] { 3, 1, 1 })]
    [InlineData(1, 6, new[] { 3, 3, 3 })] // nobody else has room
    [InlineData(10, 4, new[] { 3, 3, 1 })]
    public async Task Books_teach_skills_that_work_before_those_that_sleep(int level, int books, int[] skills)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long slot) = await RichPlayer(server);
        player.Arrange(inside => inside.Heroes.FindByUnit(Nyx)!.Level = level);
        Assert.Equal(skills, (await player.Send(HeroApi.SkillUp, new() { SlotId = slot, SkillUpCount = books })).NewSkillLevels!);
    }

    /// <summary>Pip has three skills, as no other hero of three stars.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(16)]
    public async Task All_books_come_back_however_many_skills_a_hero_has(int steps)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, _) = await RichPlayer(server);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Hero(Pip)));
        long slot = player.Look(inside => inside.Heroes.FindByUnit(Pip)!.Id);
        await player.Send(HeroApi.LevelUp, new() { SlotId = slot, LevelupCount = 39 });

        SkillUpResponse raised = await player.Send(HeroApi.SkillUp, new() { SlotId = slot, SkillUpCount = steps });
        HeroResetResponse reset = await player.Send(HeroApi.HeroResetSkillLevel, new() { SlotId = slot });

        RewardItem paid = raised.Consumes!.Single(item => item.Type == TransactionItemType.Item);
        Assert.Equal(paid.Amount, reset.Acquires!.Single(item => item.MetaId == paid.MetaId).Amount);
    }

    [Fact]
    public async Task Released_equipment_gains_a_passive_that_can_be_traded_in_time()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long slot) = await RichPlayer(server);
        long ore = player.Look(inside => inside.Bag.Currency(Ore));
        await player.Refused(QvErrorCode.EC_INVALID_REQUEST, HeroApi.EquipLevelUp, new() { SlotId = slot, EquipPosition = (EquipPosition)3 });
        for (int level = 1; level <= 20; level++)
            Assert.Equal(level > 10, (await player.Send(HeroApi.EquipLevelUp, new() { SlotId = slot })).PassiveSkillId != 0);
        await player.Refused(QvErrorCode.ECH_HERO_EXCEED_MAX_LEVEL, HeroApi.EquipLevelUp, new() { SlotId = slot });

        int offered = 0;
        // Whoever pays once more does not get what they have just turned down.
        for (int draw = 0; draw < 8; draw++) Assert.NotEqual(offered, offered = (await player.Send(HeroApi.ChangeEquipPassiveSkill, new() { SlotId = slot })).NewPassiveSkillId);
        Assert.Equal(offered, (await player.Send(HeroApi.ConfirmEquipPassiveSkill, new() { SlotId = slot, SelectNew = true })).NewPassiveSkillId);
        server.Clock.MoveTo(((await player.Send(HeroApi.ChangeEquipPassiveSkill, new() { SlotId = slot })).ExpiresAtSeconds + 1) * 1000);
        await player.Refused(QvErrorCode.ECI_TRANSACTION_EXPIRED, HeroApi.ConfirmEquipPassiveSkill, new() { SlotId = slot, SelectNew = true });

        await player.Send(HeroApi.HeroResetEquipmentLevel, new() { SlotId = slot });
        Assert.Equal(ore, player.Look(inside => inside.Bag.Currency(Ore)));
    }

    [Fact]
    public async Task Gear_that_starts_afresh_gives_back_its_own_ore_and_keeps_the_passive_skill_that_was_paid_for()
    {
        const int PastRelease = 16;
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long slot) = await RichPlayer(server);
        var ores = Ores();

        int first = (await Raise(EquipPosition.Weapon))[^1];
        await Raise(EquipPosition.Armor);
        int paidFor = (await player.Send(HeroApi.ChangeEquipPassiveSkill, new() { SlotId = slot })).NewPassiveSkillId;
        await player.Send(HeroApi.ConfirmEquipPassiveSkill, new() { SlotId = slot, SelectNew = true });
        Assert.NotEqual(first, paidFor);
        await player.Send(HeroApi.HeroResetEquipmentLevel, new() { SlotId = slot });

        Assert.Equal(ores, Ores());
        Assert.All(await Raise(EquipPosition.Weapon), passive => Assert.Equal(paidFor, passive));

        (long, long) Ores() => player.Look(static inside => (inside.Bag.Currency(Ore), inside.Bag.Currency(ArmorOre)));

        async Task<List<int>> Raise(EquipPosition piece)
        {
            List<int> passives = [];
            for (int level = 1; level <= PastRelease; level++)
                passives.Add((await player.Send(HeroApi.EquipLevelUp, new() { SlotId = slot, EquipPosition = piece })).PassiveSkillId);
            return passives;
        }
    }

    [Fact]
    public async Task A_fate_strengthens_every_hero_and_pays_once()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        int power = player.Look(inside => inside.Heroes.FindByUnit(Nyx)!.BattlePower);
        await player.Refused(QvErrorCode.ECH_HERO_FATE_INVALID_CANTREWARD, HeroApi.GetReward, default, 2, 20, "early");

        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Hero(Rosa)));

        Assert.True(player.Look(inside => inside.Heroes.FindByUnit(Nyx)!.BattlePower) > power);
        Assert.Contains(20, (await player.Send(HeroApi.GetBuffList, new() { UserIdList = [player.Id] })).FateBuffs![0].FateLvDataIds!);
        Assert.NotEmpty((await player.Ask(HeroApi.GetReward, 2, 20, "first")).Acquires!);
        await player.Refused(QvErrorCode.ECH_HERO_FATE_INVALID_CANTREWARD, HeroApi.GetReward, default, 2, 20, "second");
    }

    [Fact]
    public async Task A_step_that_asks_for_heroes_and_for_promotions_waits_for_both()
    {
        const int Gus = 1016, Wick = 1025, Alone = 10, Together = 11;
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();

        player.Arrange(inside =>
        {
            inside.Grant(TransactionReason.Test, Goods.Hero(1001), Goods.Hero(Gus));
            inside.Heroes.FindByUnit(Gus)!.PromoteCount = 3;
        });
        Assert.Equal([Alone], await Reached());
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Hero(Wick)));
        Assert.Equal([Alone, Together], await Reached());

        async Task<IEnumerable<int>> Reached() =>
            (await player.Send(HeroApi.GetBuffList, new() { UserIdList = [player.Id] })).FateBuffs![0].FateLvDataIds!.Where(level => level / 10 == 1);
    }

    [Fact]
    public async Task A_boost_is_paid_from_the_bag_as_often_as_the_helper_carries_it()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Refused(QvErrorCode.ECH_HELPER_NOT_EXIST, HelperApi.UseSupplies, Use(index: 1));
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Helper(3))); // who carries two of the boost

        UseSuppliesResponse used = await player.Send(HelperApi.UseSupplies, Use(index: 1));

        Assert.Equal((1, 1), (Assert.Single(used.Consumes!).Amount, used.RemainResults![0].Count));
        await player.Refused(QvErrorCode.ECH_HELPER_WRONG_SUPPLY_COUNT, HelperApi.UseSupplies, Use(index: 3));

        static UseSuppliesRequest Use(int index) => new() { ConsumeTrace = new() { Records = [new ConsumeLog { HelperId = 3, Index = index }] } };
    }

    [Fact]
    public async Task A_collector_climbs_the_growth_ranking_and_a_reached_goal_pays_once()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        Assert.DoesNotContain((await player.Ask(HeroApi.GetRanks)).GrowthRanks!, rank => rank.UserId == player.Id);
        int farthest = server.Tables.RankingFirstAchievedRepository.FirstGrowthDic.Keys.Max();
        await player.Refused(QvErrorCode.ECH_HERO_GROWTH_RANK_NOT_EXIST, HeroApi.FirstHeroGrowthReward, new() { GrowthScore = farthest });

        player.Arrange(inside =>
        {
            foreach (var unit in server.Tables.UnitRepository.GetValues().Where(unit => unit.SpeciesType != QvMetaTable.Defines.SpeciesType.Player))
            {
                inside.Grant(TransactionReason.Test, Goods.Hero(unit.Id), Goods.Currency(Currencies.Gold, 1_000_000), Goods.Item(unit.SoulStoneId + unit.LegendPieceId, 99));
            }
        });
        foreach (HeroInventoryUnit hero in (await player.Ask(HeroApi.List)).Heroes!)
            for (int star = 0; star < (int)server.Tables.UnitRepository.GetOrThrow(hero.UnitMetaId).BirthGrade; star++) await player.Send(HeroApi.Promote, new() { SlotId = hero.Id });

        Assert.Equal(player.Id, (await player.Ask(HeroApi.GetRanks)).GrowthRanks![0].UserId);
        Assert.Equal(player.Id, (await player.Ask(HeroApi.GetFirstHeroGrowth)).FirstGrowthAchieves!.Single(first => first.GrowthScore == farthest).UserId);
        Assert.NotEmpty((await player.Send(HeroApi.FirstHeroGrowthReward, new() { GrowthScore = farthest })).ClearAcquires!);
        await player.Refused(QvErrorCode.ECH_HERO_GROWTH_RANK_REWARD_ALREADY_RECEIVE, HeroApi.FirstHeroGrowthReward, new() { GrowthScore = farthest });
    }

    /// <summary>New heroes in the tables can change who of the crowd gets there before the others: then the server's <c>Pioneer</c> is to be another.</summary>
    [Fact]
    public async Task Nobody_stands_beyond_a_goal_that_still_waits_for_its_first()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        for (int day = 0; day < 50; day++)
        {
            int best = (await player.Ask(HeroApi.GetRanks)).GrowthRanks![0].Score;
            Assert.Equal(
                server.Tables.RankingFirstAchievedRepository.FirstGrowthDic.Keys.Where(goal => goal <= best).Order(),
                (await player.Ask(HeroApi.GetFirstHeroGrowth)).FirstGrowthAchieves!.Select(first => first.GrowthScore).Order());
            server.Clock.Advance(TimeSpan.FromDays(1));
        }
    }

    private static async Task<(TestPlayer Player, long Slot)> RichPlayer(TestServer server)
    {
        TestPlayer player = await server.NewPlayer();
        int[] currencies = [Currencies.Gold, Currencies.HeroExp, Currencies.SoulDust, Currencies.FreeDiamonds, Ore, ArmorOre, PassiveStone];
        player.Arrange(inside => inside.Grant(TransactionReason.Test,
            [.. currencies.Select(id => Goods.Currency(id, 100_000_000)), Goods.Item(AttackerBook, 999), Goods.Item(server.Tables.UnitRepository.GetSoulStoneId(Nyx), 999)]));
        return (player, player.Look(inside => inside.Heroes.FindByUnit(Nyx)!.Id));
    }
}
