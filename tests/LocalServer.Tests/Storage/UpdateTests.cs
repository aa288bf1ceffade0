using LocalServer.Campaign;
using LocalServer.FleaMarket;
using LocalServer.Inventory;
using LocalServer.Postbox;
using LocalServer.Tests.Advent;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Guild;
using LocalServer.Tests.Missions;
using LocalServer.Tests.Store;
using QvApiModels.ContentsUnlock;
using QvApiModels.Endpoints;
using QvApiModels.FleaMarket;
using QvApiModels.Guild.Raid;
using QvApiModels.Inventory.Private;
using QvMetaTable;

namespace LocalServer.Tests.Storage;

public sealed class UpdateTests
{
    private const int Hero = 1018, Stage = 2000030, Item = 9200501;

    /// <summary>A player who owns what the new tables no longer know can go on playing, and has it back when it returns.</summary>
    [Fact]
    public async Task What_an_update_takes_away_is_passed_over_until_it_comes_back()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = (await server.NewPlayer()).SkipTo(Stage);
        player.GiveAllHeroes();
        player.Give(Goods.Helper(server.Tables.HelperRepository.GetValues()[0].Id), Goods.Item(Item, 3));
        player.Arrange(inside => inside.Mail.Send(1, Goods.Item(Item, 1), Goods.Currency(Currencies.Gold, 7)));
        int errand = (await player.Ask(ExpeditionApi.List)).ExpeditionSlots![0].ExpeditionMetaId, helper = server.Tables.HelperRepository.GetValues()[0].Id;
        int heroes = player.Look(inside => inside.Heroes.All.Count);
        MetaTableService whole = server.Tables;

        await server.Restart(update: await ThinnedTables.Without(
            ("unit_data", Hero), ("helper_data", helper), ("campaign_data", Stage), ("item_data", Item), ("expedition_data", errand)));
        player = await server.Login("token of player 1");
        Assert.Equal((heroes - 1, Stage + 1), player.Look(inside => (inside.Heroes.All.Count, CampaignProgress.Next(inside)!.Id)));
        Assert.Equal(Stage - 1, (await player.Ask(CampaignApi.GetCurrentClearedStage)).CurrentClearedStage!.StageId);
        foreach (Endpoint endpoint in EndpointTable.All.Where(endpoint => endpoint.Verb == "GET" && endpoint != AuthApi.Logout))
            await player.Raw(endpoint, null, 1, 1, 1, 1);
        long gold = player.Holds(Currencies.Gold);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, inside.State<MailState>().Letters[0].Goods));
        Assert.Equal(gold + 7, player.Holds(Currencies.Gold));
        Assert.DoesNotContain(server.Faults, fault => fault.Contains("failed, trace"));
        Assert.NotEmpty(server.Faults);
        server.Faults.Clear();

        await server.Restart(update: whole);
        Assert.Equal((heroes, 1), player.Look(inside => (inside.Heroes.All.Count, inside.Heroes.Helpers.Count(id => id == helper))));
    }

    /// <summary>The other one can still be fetched day by day, and what is left of the removed one comes by mail.</summary>
    [Fact]
    public async Task Who_pays_for_thirty_days_gets_them_though_an_update_takes_the_package_out_of_the_shop()
    {
        const int Letters = 1014, Basket = 1015;
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        foreach (int package in new[] { Letters, Basket })
        {
            await player.BuyForMoney(package);
            await player.Send(StoreApi.PeriodPackageReceive, new() { ShopId = package });
        }

        server.Clock.Advance(TimeSpan.FromDays(1));
        await server.Restart(update: await ThinnedTables.Without(("package_shop_data", Letters)));
        Assert.Equal(Basket, Assert.Single((await player.Ask(StoreApi.PackageExpiries)).PackageExpiries!).ShopId);
        Assert.Equal(130, (await player.Send(StoreApi.PeriodPackageReceive, new() { ShopId = Basket })).Acquires.AmountOf(Currencies.FreeDiamonds));
        Assert.Equal(29 * 60, (await player.EmptyPostbox()).AmountOf(Currencies.FreeDiamonds));
        Assert.Empty(await player.EmptyPostbox());
    }

    /// <summary>Else the parade, the guild and the whole postbox would stay closed. What was done against the raid's boss counts on, and the lost march is made up for.</summary>
    [Fact]
    public async Task What_an_update_takes_from_a_march_a_raid_and_the_guilds_ranking_stops_nobody()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        await player.Join(GuildSteps.Beginners);
        server.Clock.Advance(TimeSpan.FromDays(1));
        int operation = (await marcher.Select()).Field!.OperationId;
        Raid raid = (await player.Ask(GuildApi.GetGuildRaid)).Raid!;
        await player.Send(GuildApi.PrepareRaidBattle, new RaidPrepareRequest { RaidBossId = raid.RaidBossId, MonsterId = raid.MonsterId, Deck = player.Deck() });
        int band = (await player.Ask(GuildApi.GetGuild, default(long?))).Guild!.RankRewardDataId, letters = marcher.Mails.Count;

        await server.Restart(update: await ThinnedTables.Without(
            ("advent_operation_data", operation), ("guild_raid_boss_list_data", raid.RaidBossId), ("guild_rank_reward_data", band)));
        Assert.Equal(0, (await marcher.Lobby()).SelectOperationId);
        Assert.Equal(letters + 1, marcher.Mails.Count);
        await marcher.Select();

        player.FightOn();
        Assert.Equal(3000, (await player.Send(GuildApi.ResultRaidBattle, new RaidResultRequest { RaidBossId = raid.RaidBossId, SkillDamage = 3000 })).Contribution);
        Assert.NotEqual(raid.RaidBossId, (await player.Ask(GuildApi.GetGuildRaid)).Raid!.RaidBossId);
        server.Clock.Advance(TimeSpan.FromDays(7));
        await player.Ask(PostboxApi.List);
        Assert.NotEmpty((await player.Lobby()).GuildRaid!.Acquires!);
    }

    /// <summary>Else no energy could be counted, and the till of the flea market never be emptied.</summary>
    [Fact]
    public async Task Whose_level_and_gifts_an_update_takes_away_plays_on()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Give(Goods.UserExp(100_000_000));
        await player.Ask(FleaMarketApi.PurchaseStall, 1);
        await player.Ask(FleaMarketApi.SetMainStall, 1);
        await player.Ask(FleaMarketApi.StartCollect);
        server.Clock.Advance(TimeSpan.FromHours(8));
        await player.Ask(FleaMarketApi.StartCollect);
        (int level, int gift) = player.Look(inside => (inside.Level, inside.State<MarketState>().Sale!.Gifts.First().Value[0]));

        await server.Restart(update: await ThinnedTables.Without(("user_level_data", level), ("reward_data", gift)));
        await player.Ask(InventoryApi.CurrentAp);
        player.Give(Goods.UserExp(5));
        Assert.Equal(level, player.Look(inside => inside.Level));
        Assert.NotEmpty((await player.Send(FleaMarketApi.FinishCollect, new AutoCollectFinishRequest())).ChangedItems!);
    }

    /// <summary>To the server it is the same whether the stage that opens something moves on or the player moves back.</summary>
    [Fact]
    public async Task Who_uses_what_an_update_opens_later_keeps_it()
    {
        await using TestServer server = await TestServer.Start();
        (_, long guildId) = await server.NewGuild();
        TestPlayer member = (await server.NewPlayer()).SkipTo(Stage), newcomer = await server.NewPlayer();
        await member.Join(guildId);
        member.SkipTo(CampaignSteps.FirstStage);
        newcomer.SkipTo(CampaignSteps.FirstStage);
        Assert.Equal([ContentsType.Chat, ContentsType.Guild], (await Open(member)).Except(await Open(newcomer)).Order());

        static async Task<IEnumerable<ContentsType>> Open(TestPlayer player) =>
            (await player.Ask(HelperApi.ContentsInfo)).contentsUnlockInfos!.Where(info => info.UnlockType == UnlockType.Unlock).Select(info => info.ContentsType);
    }
}
