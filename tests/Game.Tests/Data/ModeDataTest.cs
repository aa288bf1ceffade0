using Game.Data;
using Game.Services;
using Game.Settings;
using QvApiModels.Auth;
using QvApiModels.Common;
using QvApiModels.FleaMarket;
using QvApiModels.Notice;
using QvApiModels.SkyIsland;
using QvMetaTable.Defines;

namespace Game.Tests.Data;

/// <summary>The smaller modes of the game.</summary>
public sealed class ModeDataTest : DataTest
{
    [Fact]
    public void A_season_of_the_tower_is_new_until_the_player_enters()
    {
        var tower = Managers.ChallengeTower;
        tower.OnLobbyResponse(new() { SeasonEndTime = Now + Day });
        Assert.Equal(Tables.TowerRepository.GetFirstData()!.Id, tower.NextStageId);
        Assert.True(tower.IsSeasonChanged());
        tower.SetLastEnter();
        Assert.False(tower.IsSeasonChanged());
        tower.OnLobbyResponse(new() { SeasonEndTime = Now + (2 * Day), ClearedStage = [new() { StageId = 1, NextStageId = 2 }, new() { StageId = 2, NextStageId = 3 }], Conquer = new() });
        tower.AddClearedStage(3);
        Assert.Equal((true, 3, 3, true), (tower.IsSeasonChanged(), tower.NextStageId, tower.GetClearedData(3)!.StageId, tower.CanConquerReward()));
    }

    [Fact]
    public void An_island_is_new_until_the_player_has_looked_at_it_since_it_opened()
    {
        var islands = Managers.SkyIsland;
        Assert.True(islands.ChangedResetTicket());
        islands.SetLastLobbyEnter();
        Assert.False(islands.ChangedResetTicket());
        islands.SetLobbyResponse(new() { SkyIslandResetAt = Now + Minute, SkyIslandOpens = [Island(1, -Day), Island(2, -Day)] });
        Assert.True(islands.ChangedResetTicket());
        islands.SetLastStageListEnter(1);
        Assert.Equal((false, true, false), (islands.HasNewIsland(1), islands.HasNewIsland(2), islands.HasNewIsland(3)));
        islands.SetLobbyResponse(new() { SkyIslandOpens = [Island(1, Minute)] });
        Assert.True(islands.HasNewIsland());

        // One that has come while the player was among the islands.
        islands.OnStageRes(new() { SkyIslandOpens = [Island(3, 0)] });
        Assert.Equal((false, true), (islands.HasNewIsland(1), islands.HasNewIsland(3)));

        // The player looked at it on a date that never was.
        Util.SetTimeGap(Now + Day);
        islands.SetLastStageListEnter(3);
        Assert.False(islands.HasNewIsland(3));
        Util.SetTimeGap(Now - Day);
        Assert.True(islands.HasNewIsland(3));

        static SkyIslandOpen Island(int id, long start) => new() { Id = id, StartAt = Now + start, EndAt = Now + Day };
    }

    [Fact]
    public void Each_kind_of_battle_keeps_its_own_speed()
    {
        Managers.GameMode.SetGameMode(GameMode.GuildWar);
        GameConfig.GameSpeed = 2;
        Managers.GameMode.SetGameMode(GameMode.GuildDuel);
        Assert.Equal(1, GameConfig.GameSpeed);
        Managers.GameMode.SetGameMode(GameMode.GuildWar);
        Assert.Equal(2, GameConfig.GameSpeed);
    }

    [Fact]
    public void Everybody_on_an_expedition_is_away()
    {
        var expedition = Managers.Expedition;
        expedition.SetListResponse([new() { HeroMetaIds = [1, 2] }, new() { HeroMetaIds = [3], Helpers = [9] }], 0);
        Assert.Equal(([1, 2, 3], [9]), (expedition.HeroMetaIds, expedition.Helpers), (one, other) => one.Item1.SequenceEqual(other.Item1) && one.Item2.SequenceEqual(other.Item2));
        expedition.SetListResponse(null, 0);
        Assert.Empty(expedition.HeroMetaIds);
        var rewards = ExpeditionDataManager.GetRewardList(
        [
            new() { Type = TransactionItemType.HeroCostume }, new() { Type = TransactionItemType.None, RewardId = 4, RewardAmount = 5_000_000_000 },
        ]);
        Assert.Equal((1, TransactionItemType.Item, int.MaxValue), (rewards.Single().Index, rewards[0].Reward.Type, rewards[0].Reward.Amount));
    }

    [Fact]
    public void Customers_come_for_the_heroes_that_the_player_has()
    {
        var market = Managers.FleaMarket;
        var row = Tables.FleaMarketStallRepository.GetValues().First(stall => stall.VisitCustomers.Any(visit => HeroOf(visit.Id) > 0));
        market.SetStallResponse(new() { MainStall = new() { Id = row.Id }, Stalls = new() { [row.Id] = new() { Id = row.Id } } });
        int before = market.GetCustomerDatas().Count, hero = row.VisitCustomers.Select(visit => HeroOf(visit.Id)).First(id => id > 0);
        Assert.DoesNotContain(market.GetCustomerDatas(), customer => customer.ReferenceHeroId > 0);
        market.SetCustomerData(hero);
        Assert.True(market.GetCustomerDatas().Count > before);
        Assert.All(market.GetCustomerDatas(), customer => Assert.Contains(market.GetRandomCustomerScript(customer.Id), market.GetCustomerScripts(customer.Id)!));
        Assert.Equal("", market.GetRandomCustomerScript(-1));

        long now = Now;
        market.UpdateAutoCollectionInfo(new AutoCollection { StartedAt = now - Minute, CompletedAt = now - 1 });
        Assert.False(market.CanReceiveFastCollect());
        market.AutoCollection!.StartedAt -= 2;
        Assert.True(market.CanReceiveFastCollect());

        static int HeroOf(int customer) => Tables.FleaMarketCustomerRepository.Get(customer)?.ReferenceHeroId ?? 0;
    }

    [Fact]
    public void News_is_unread_while_it_counts()
    {
        var news = Managers.Notice;
        news.SetTypeNotices(new() { Event = [News(1, -Hour, Hour), News(2, Hour, Day)], System = [News(3, -Day, 0)] });
        Assert.Equal([2, 1], news.EventNotices.Select(notice => notice.Id));
        Assert.Equal((true, true, false), Unread());
        NoticeDataManager.SetReadHistory(1);
        Assert.Equal((false, false, false), Unread());
        news.SetTypeNotices(new() { System = [News(4, -Hour, Hour)] });
        Assert.Equal((true, false, true), Unread());
        news.SetBanners([new() { Id = 1, BannerType = BannerType.Sns, Order = 2 }, new() { Id = 2, BannerType = BannerType.Sns, Order = 1 }]);
        Assert.Equal((2L, 0), (news.SNSBanner!.Id, news.Banners[BannerType.Main].Count));

        static TypeNotice News(long id, long start, long end) => new() { Id = id, Order = (int)id, StartAt = Now + start, EndAt = Now + end };

        (bool All, bool Event, bool System) Unread() => (
            news.HasNotReadItem(NoticeDataManager.ReadNoticeType.ALL), news.HasNotReadItem(NoticeDataManager.ReadNoticeType.EVENT), news.HasNotReadItem(NoticeDataManager.ReadNoticeType.SYSTEM));
    }

    [Fact]
    public void A_mode_under_maintenance_stays_closed()
    {
        ServiceMaintenance closed = new() { ServiceName = ServiceMaintenanceEnums.Advent, IsMaintenance = true };
        Managers.Maintenance.Initialize([closed, closed, new() { ServiceName = ServiceMaintenanceEnums.Campaign }]);
        var opened = new List<ServiceMaintenanceEnums>();
        foreach (var mode in Enum.GetValues<ServiceMaintenanceEnums>()) Managers.Maintenance.CheckMaintenance(mode, () => opened.Add(mode));
        Assert.Equal(Enum.GetValues<ServiceMaintenanceEnums>().Except([ServiceMaintenanceEnums.Advent]), opened);
    }
}
