using LocalServer.Inventory;
using LocalServer.Postbox;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using ApResponse = QvApiModels.Inventory.ApResponse;

namespace LocalServer.Tests.Inventory;

public sealed class InventoryTests
{
    private const int Pepper = 1018, Leo = 1010, SkillBookByChance = 9200505, SkillBookByChoice = 9200601, RaidEnergy = 9110004;

    [Fact]
    public async Task Free_diamonds_pay_before_bought_ones()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long free = player.Look(inside => inside.Bag.Currency(Currencies.FreeDiamonds));
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.BoughtDiamonds, 30)));

        Assert.Throws<Refusal>(() => player.Arrange(inside => inside.Pay(TransactionReason.Test, Goods.Currency(Currencies.Diamonds, free + 31))));
        List<RewardItem> paid = player.Look(inside => inside.Pay(TransactionReason.Test, Goods.Currency(Currencies.Diamonds, free + 10)));

        Assert.Equal([(Currencies.FreeDiamonds, free), (Currencies.BoughtDiamonds, 10)], paid.Select(entry => (entry.MetaId, entry.Amount)));
    }

    [Fact]
    public async Task Further_copies_of_a_hero_become_stones_then_mileage_and_legends_become_pieces()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        int most = server.Tables.ConstantRepository.GetInt(ConstantKeys.MaxSoulStoneCount_Star(1));

        Receipt got = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Hero(Pepper, most + 2), Goods.Hero(Leo), Goods.Hero(Leo)));

        int stone = server.Tables.UnitRepository.GetSoulStoneId(Pepper), piece = server.Tables.UnitRepository.GetLegendPieceId(Leo);
        Assert.Equal(
            [
                (stone, most, Pepper), (Currencies.Mileage, 2 * server.Tables.ItemRepository.GetOrThrow(stone).Value, Pepper),
                (Leo, 1, 0), (server.Tables.UnitRepository.GetOrThrow(Leo).NormalCostumeId, 1, 0), (piece, server.Tables.ItemRepository.GetOrThrow(piece).LegendPieceCount, Leo),
            ],
            got.Acquires.Select(entry => (entry.MetaId, (int)entry.Amount, entry.ReasonMetaId)));
    }

    /// <summary>Also what lay in the bag before that rule: it is turned in at the next sign-in, once.</summary>
    [Theory]
    [InlineData(Pepper)]
    [InlineData(Leo)]
    public async Task Stones_and_pieces_that_no_promotion_needs_become_guest_coins(int hero)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        UnitData unit = server.Tables.UnitRepository.GetOrThrow(hero);
        ItemData stone = server.Tables.ItemRepository.GetOrThrow(Logics.Growth.GetPromotionItemId(unit));
        long needed = Logics.Growth.GetPromotionStones(server.Tables, unit, 0);

        if (player.Look(inside => inside.Heroes.FindByUnit(hero)) == null) player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Hero(hero)));
        Receipt got = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Item(stone.Id, needed + 3)));
        Assert.Equal([(stone.Id, needed, 0), (Currencies.Mileage, 3 * stone.Value, stone.Id)], got.Acquires.Select(entry => (entry.MetaId, entry.Amount, entry.ReasonMetaId)));

        // Older saves hold what is of no use: as if the hero had been promoted without paying.
        player.Arrange(inside => inside.Heroes.FindByUnit(hero)!.PromoteCount = 1);
        long left = Logics.Growth.GetPromotionStones(server.Tables, unit, 1);
        for (int i = 0; i < 2; i++) await server.Login("token of player 1");
        Assert.Equal(left, player.Look(inside => inside.Bag.Item(stone.Id)));
        Assert.Equal([Goods.Currency(Currencies.Mileage, (needed - left) * stone.Value)], Assert.Single(player.Look(inside => inside.State<MailState>().Letters)).Goods);
    }

    [Fact]
    public async Task A_costume_that_one_has_pays_its_worth()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        foreach (UnitCostumeData costume in server.Tables.UnitCostumeRepository.GetValues())
        {
            player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Costume(costume.Id)));
            RewardItem second = Assert.Single(player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Costume(costume.Id))).Acquires);
            Assert.True(second.Amount > 0 && second.MetaId == Currencies.Mileage && second.ReasonMetaId == costume.Id, $"Costume {costume.Id} is worth nothing.");
        }
    }

    [Fact]
    public async Task Costumes_chosen_from_several_boxes_at_once_are_each_given_or_paid()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        UnitCostumeData costume = player.Look(inside => server.Tables.UnitCostumeRepository.GetValues().First(row => inside.Heroes.FindCostume(row.Id) == null));
        int worth = server.Tables.ItemRepository.GetOrThrow(costume.ItemId).Value;
        Receipt got = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Of(ConsumableSelectType.HeroCostume, costume.Id, 3)));
        Assert.Equal([(costume.Id, 1), (Currencies.Mileage, 2 * worth)], got.Acquires.Select(entry => (entry.MetaId, entry.Amount)));
    }

    [Fact]
    public async Task Energy_returns_point_by_point_and_keeps_the_time_begun()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromHours(5));
        player.Arrange(inside => inside.Pay(TransactionReason.Test, Goods.Energy(Currencies.CampaignEnergy, 10), Goods.Energy(RaidEnergy, 2)));
        ApResponse.ApItem spent = await Energy(Currencies.CampaignEnergy);

        server.Clock.Advance(TimeSpan.FromSeconds(spent.CurrentInterval * 2.5));
        Assert.Equal(spent.Count + 2, (await Energy(Currencies.CampaignEnergy)).Count);
        server.Clock.Advance(TimeSpan.FromSeconds(spent.CurrentInterval * 0.5));
        Assert.Equal(spent.Count + 3, (await Energy(Currencies.CampaignEnergy)).Count);
        Assert.Equal(1, (await Energy(RaidEnergy)).Count);

        server.Clock.Advance(TimeSpan.FromDays(3));
        Assert.All((await player.Ask(InventoryApi.CurrentAp)).ApItems!, energy => Assert.Equal(energy.MaxCount, energy.Count));

        async Task<ApResponse.ApItem> Energy(int id) => (await player.Ask(InventoryApi.CurrentMonoAp, id)).ApItem!;
    }

    /// <summary>The file knows the time by the minute, so the game goes on from before the moment at which the energy was spent.</summary>
    [Fact]
    public async Task Energy_that_was_spent_just_before_the_clock_was_set_back_returns()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromSeconds(50));
        player.Arrange(inside => inside.Pay(TransactionReason.Test, Goods.Energy(Currencies.CampaignEnergy, 10)));
        server.Clock.Advance(TimeSpan.FromHours(-1));
        await server.Restart();

        ApResponse now = await player.Ask(InventoryApi.CurrentAp);
        Assert.All(now.ApItems!, energy => Assert.True(energy.LastReplenishedTime <= now.CurrentTime));
    }

    [Fact]
    public async Task Energy_that_was_hoarded_arrives_whole()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        int before = player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy));
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Energy(Currencies.CampaignEnergy, 2_000_000)));
        Assert.Equal(before + 2_000_000, player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy)));
    }

    [Fact]
    public async Task Experience_brings_each_levels_reward_and_a_larger_full_energy()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long twoLevels = server.Tables.UserLevelRepository.GetValues().Take(2).Sum(row => row.ExpAmount);

        Receipt got = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.UserExp(twoLevels + 1)));

        Assert.Equal((1, 3, 1), (got.ExpReward.PrevLevel, got.ExpReward.CurrentLevel, got.ExpReward.RemainAmount));
        List<Goods> due = Goods.Sorted(server.Tables, server.Tables.UserLevelRepository.GetValues().Take(1..3).SelectMany(row => Goods.OfReward(server.Tables, row.RewardId)));
        Assert.All(due, goods => Assert.Contains(got.LevelUpAcquires, entry => entry.MetaId == goods.Id && entry.Amount >= goods.Count));
        ItemCapacity capacity = Assert.Single(got.LevelUpItemCapacities);
        Assert.True(capacity.PrevCapacity < capacity.CurrentCapacity && capacity.CurrentCapacity <= player.Look(inside => inside.Energies.Count(capacity.MetaId)));
    }

    [Fact]
    public async Task Boxes_give_what_they_hold_and_only_to_who_has_them()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long[] slots = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Item(SkillBookByChance, 100), Goods.Item(SkillBookByChoice, 3)).Acquires.Select(entry => entry.SlotId).ToArray());

        await player.Refused(QvErrorCode.ECI_INVALID_COUNT, InventoryApi.UseConsumableBox, new() { SlotId = slots[0], Count = -1 });
        await player.Refused(QvErrorCode.ECI_ITEM_TYPE_MISMATCH, InventoryApi.UseConsumableBox, new() { SlotId = slots[1], Count = 1 });
        await player.Refused(QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT, InventoryApi.UseConsumableSelectBox, new() { SlotId = slots[1], Count = 4, SelectionList = [2] });
        foreach (List<int> wishes in (List<int>[])[[], [1, 2], [2, 2], [9]])
            await player.Refused(QvErrorCode.EC_INVALID_REQUEST, InventoryApi.UseConsumableSelectBox, new() { SlotId = slots[1], Count = 1, SelectionList = wishes });

        List<RewardItem> drawn = (await player.Send(InventoryApi.UseConsumableBox, new() { SlotId = slots[0], Count = 100 })).Acquires!;
        Assert.Equal((4, 100), (drawn.Count, drawn.Sum(entry => entry.Amount)));
        RewardItem chosen = Assert.Single((await player.Send(InventoryApi.UseConsumableSelectBox, new() { SlotId = slots[1], Count = 3, SelectionList = [2] })).Acquires!);
        Assert.Equal((9200002, 3), (chosen.MetaId, chosen.Amount));
    }

    [Fact]
    public async Task An_advert_pays_only_after_its_start_and_only_so_often_a_day()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Refused(QvErrorCode.ECI_ADVERTISEMENT_INVALID, InventoryApi.Reward, new());
        AdvertisementResponse fresh = await player.Ask(InventoryApi.Get);

        for (int watch = 0; watch < fresh.RemainCount; watch++)
        {
            await player.Send(InventoryApi.Prepare, new() { TransactionId = $"watch {watch}" });
            Assert.Equal([TransactionItemType.Currency, TransactionItemType.Item], (await player.Send(InventoryApi.Reward, new() { TransactionId = $"watch {watch}" })).RewardItems!.Select(static gift => gift.Type));
        }

        server.Clock.MoveTo((fresh.NextTime * 1000) - 1);
        await player.Refused(QvErrorCode.ECI_ADVERTISEMENT_COUNT_OVER, InventoryApi.Prepare, new());
        server.Clock.MoveTo(fresh.NextTime * 1000);
        Assert.Equal(fresh.RemainCount, (await player.Ask(InventoryApi.Get)).RemainCount);
    }
}
