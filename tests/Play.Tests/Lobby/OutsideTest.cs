using Game.Battle.Repeat;
using Game.Data;
using Game.Features.FleaMarkets;
using Game.Features.Heroes;
using Game.Features.Islands;
using Game.Features.Tower;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Levelups;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using LocalServer.Inventory;
using Play.Tests.Data;
using QvApiModels.ChallengeTower;
using QvApiModels.Common;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>The tower and the islands with a real server behind them: fought from the lobby, and still there, or not, when the player comes back.</summary>
[Collection(nameof(SignedInGame))]
public sealed class OutsideTest : IDisposable
{
    private const int EnergyForMore = 100, FirstStageWithSoulDust = 2000041, Ore = 9100021, FourStarInvitation = 9200605, SmithyGoodsOfChoice = 9200608;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Outing _outing;

    public OutsideTest() => _outing = new Outing(_game, _player);

    private static GameService Game => GameService.Instance;

    private static DataManager Data => SignedInGame.Data;

    private static PageId Page => Outing.Page;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_league_calls_on_the_day_it_opens_and_when_its_rest_is_over()
    {
        _outing.Arrive();
        PassTo(DayOfWeek.Monday, hour: 9);
        LookOutside();
        _player.Until(Data.League.IsSeasonEnter);

        PassTo(DayOfWeek.Sunday, hour: 23);
        Data.League.OnReqLobbyAsync();
        _player.Until(static () => Data.League.Season is { IsSeasonRestPeriod: true });
        PassTo(DayOfWeek.Monday, hour: 9);
        LookOutside();
        _player.Until(Data.League.IsSeasonEnter);
    }

    [Fact]
    public void A_try_out_of_the_bag_stands_on_the_leagues_sign()
    {
        _outing.Arrive();
        var lobby = Game.SceneController.LobbyScene!;
        lobby.OnSelectOutside(true);
        _player.Until(static () => Data.League.LobbyResponse is { RemainChallengeCount: > 0 });
        int before = Data.League.LobbyResponse!.RemainChallengeCount;
        List<RewardItem> got = [];
        _game.Arrange(player => got = player.Grant(TransactionReason.Test, Goods.Energy(ApDataManager.LeagueApId, 1)).All);
        Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, got);
        lobby.OnSelectCampaign(false);
        lobby.OnSelectOutside(true);
        _player.Until(() => Data.League.LobbyResponse.RemainChallengeCount == before + 1);
    }

    [Fact]
    public void The_tower_is_climbed_until_its_season_ends_and_then_pays_once()
    {
        _outing.Arrive();
        _outing.Go("TowerLobby", PageId.ChallengeTower);
        _player.Tap("_txtFoorCurrentStage");
        _player.Tap("ChallengeTowerStageInfoPopup/_btnChallenge");
        _outing.Fight();
        _player.Until(static () => Page == PageId.ChallengeTower && Player.IsInTown);
        var tower = ContentBase.OfScene<ChallengeTowerContent>();
        var floors = tower.ChallengeTowerListItemDatas.FindAll(static row => row.IsOn);
        Assert.Equal([2, 1], floors.ConvertAll(static floor => floor.Stage));
        Assert.True(floors[1] is { IsCleared: true, MaxScore: > 0 });
        Assert.Equal(floors[0].TowerId, tower.CurrentStageId);

        // The season ends while the player reads about the next floor.
        _player.Tap("_txtFoorCurrentStage");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.ChallengetowerStageInfo));
        _game.Clock.Ahead += TimeSpan.FromDays(28);
        Data.Ap.RefreshData();
        _player.Until(static () => Page == PageId.Outside);
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.ChallengetowerStageInfo));
        Assert.Equal(GameMode.Campaign, Data.GameMode.GameMode);

        long diamonds = Data.Inventory.GetCurrencyAmount(InventoryDataManager.FreeDiaId);
        _outing.Go("TowerLobby", PageId.ChallengeTower);
        Assert.Equal(1, Assert.Single(tower.ChallengeTowerListItemDatas, static row => row.IsOn).Stage);
        _player.Until(() =>
        {
            // Somebody may have reached the top already, which is told first.
            if (Game.PopupManager.IsOpenPopup(PopupId.CommonHighReward)) Game.PopupManager.GetTopPopup()!.OnClick_Escape();
            return Game.PopupManager.IsOpenPopup(PopupId.ChallengetowerSeasonReward);
        });
        Assert.True(Data.Inventory.GetCurrencyAmount(InventoryDataManager.FreeDiaId) > diamonds);
        Assert.False(Data.ChallengeTower.CanSeasonReward() || Data.ChallengeTower.CanConquerReward());
    }

    [Fact]
    public void An_island_that_comes_at_midnight_appears_on_the_open_map()
    {
        _outing.Arrive();
        PassTo(DayOfWeek.Wednesday, hour: 23);
        _outing.Go("SkyIslandLobby", PageId.SkyIsland);
        int before = SkyIslandContent.SkyIslandOpens.Count;
        PassTo(DayOfWeek.Thursday, hour: 0);
        _player.Until(() => SkyIslandContent.SkyIslandOpens.Count > before);
    }

    [Fact]
    public void Stages_of_an_island_follow_each_other_until_it_drifts_on()
    {
        _outing.Arrive();
        _outing.Go("SkyIslandLobby", PageId.SkyIsland);
        var island = Game.MetaTableManager.SkyIslandRepository.GetOrThrow(SkyIslandContent.SkyIslandOpens[0].Id);
        _player.Tap("SkyIslandPage/_areas");
        _player.Until(static () => Page == PageId.SkyIslandDetail);
        var stages = ContentBase.OfScene<SkyIslandContent>().Get<SkyIslandDetailContent>()!;
        Assert.Equal([island.MinStageId], stages.StageListData.FindAll(static stage => stage.CanPlay).ConvertAll(static stage => stage.Id));
        stages.OnSelectStage(island.MinStageId);
        _outing.Fight(next: "_buttonNextStage");

        // On to the next one, and back to the island.
        _player.Until(static () => Player.IsInTown && Page == PageId.DeckSetup);
        Assert.Equal(island.MinStageId + 1, Data.SkyIsland.SkyIslandStageData!.Id);
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Page == PageId.SkyIslandDetail);

        // It begins anew at midnight, when the day's tickets come back. The last seconds pass by themselves.
        long end = SkyIslandContent.SkyIslandOpens[0].EndAt;
        _game.Clock.Ahead += TimeSpan.FromMilliseconds(end - 3000) - TimeSpan.FromMilliseconds(_game.Clock.GetUtcNow().ToUnixTimeMilliseconds());
        _game.Arrange(static player => player.Energies.Change(ApDataManager.AirTicketId, -player.Energies.Count(ApDataManager.AirTicketId)));
        _game.Ask(Data.Ap.RequestInventoryAp);
        var tickets = Data.Ap.GetApItem(ApDataManager.AirTicketId)!;
        _player.Until(() => Page == PageId.SkyIsland && !SkyIslandContent.SkyIslandOpens.Exists(open => open.EndAt == end));
        _player.Until(() => tickets.IsMaxAp);
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Page == PageId.Outside);
    }

    /// <summary>The battle's mode ends with it, whatever way the player takes.</summary>
    [Theory]
    [InlineData(NextActionInLobby.ToTarvern, PageId.Tavern)]
    [InlineData(NextActionInLobby.ToLobby, PageId.Outside)]
    public void Who_does_not_go_back_to_the_tower_pays_for_the_road_again(NextActionInLobby way, PageId leads)
    {
        _outing.Arrive();
        Data.GameMode.SetGameMode(GameMode.Challenge_Tower);
        Data.GameMode.SetCurrencyInfo();
        Game.SceneController.OpenScene(SceneId.Lobby, (int)way);
        _player.Until(() => Page == leads);
        Assert.Equal((GameMode.Campaign, ApDataManager.DefaultApId), (Data.GameMode.GameMode, Data.GameMode.NeedCurrencyId));
    }

    [Fact]
    public void A_lost_battle_of_an_island_that_takes_the_roads_energy_has_cost_it()
    {
        _outing.Arrive();
        var energy = Data.Ap.GetApItem(ApDataManager.DefaultApId)!;
        int before = energy.ApCount;
        _game.Arrange(static player => player.Energies.Change(ApDataManager.DefaultApId, -40));
        Data.GameMode.SetGameMode(GameMode.Sky_Island);
        Game.SceneController.OpenScene(SceneId.Lobby, (int)NextActionInLobby.ToContent);
        _player.Until(() => energy.ApCount == before - 40);
    }

    [Fact]
    public void Who_leaves_the_road_before_the_next_stage_is_shown_is_left_alone()
    {
        _outing.Arrive();
        var lobby = Game.SceneController.LobbyScene!;
        var goingOn = lobby.Campaign.OnChallengeAsync();
        lobby.OnSelectTerritory(true, null);
        _player.Until(() => goingOn.IsCompleted);
        Assert.Equal((PageId.Territory, false), (Page, Game.PopupManager.IsOpenPopup(PopupId.CampaignStageInfo)));
    }

    /// <summary>The foes' level weakens the blows on most floors, but who has the level that its card suggests is not told to be too weak.</summary>
    [Theory]
    [InlineData(0, "Contents_Fail_Body")]
    [InlineData(-1, "Contents_Fail_Level_Body")]
    public void A_floor_is_lost_for_want_of_levels_only_below_the_suggested_one(int gap, string told)
    {
        _outing.Arrive();
        _outing.Go("TowerLobby", PageId.ChallengeTower);
        ContentBase.OfScene<ChallengeTowerContent>().OnStartBattle();
        _player.Tap("ChallengeTowerStageInfoPopup/_btnChallenge");
        foreach (var hero in Data.Hero.GetHeroInventoryUnits()) hero.Level = Data.ChallengeTower.TowerData!.RecommendLevel + gap;
        _outing.Lose();
        _player.Until(() => Player.Texts().Contains(LocalText.GetString(told)));
    }

    /// <summary>What was won by hand can be repeated, and each round begins in the lobby.</summary>
    [Theory]
    [InlineData("TowerLobby")]
    [InlineData("SkyIslandLobby")]
    public void A_stage_is_won_again_and_again(string place)
    {
        WinAndComeAgain(place);

        // Each win brings a new level. They are celebrated together when the troop is done, and before the sum is told.
        BeNearLevel();
        SendOut(battles: 2);
        _player.Until(static () => Game.RepeatBattleService.CurrentCount == 1 && Player.IsInTown);
        BeNearLevel();
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning);
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonUserLevelup));
        Assert.Distinct(Game.UserLevelupNotify.Get<UserLevelupContent>()!.RewardItemDatas.Select(static reward => reward.MetaId));
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        _player.Tap("_btnCancel");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        _player.Until(Fighter.Leave);
    }

    [Fact]
    public void A_run_that_a_failing_server_ends_does_not_blame_the_season()
    {
        WinAndComeAgain("TowerLobby");
        SendOut(battles: 3);
        _player.Until(static () => Fighter.Battle != null);
        var client = Game.NetworkHandler.Client!.Impl;
        string host = client.Host;
        using var line = new FaultyLine(host);
        line.Decide = static path => path == "/challenge-tower/lobby/" ? Trouble.Breakdown : null;
        client.Host = line.Address;
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning);
        client.Host = host;
        _player.Tap("UserLevelupPopup/_btnCancel");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        _player.Pass(60);
        Assert.DoesNotContain(LocalText.GetString("RepeatBattle_Popup_Close_Repeat_Body_Tower"), Player.Texts());
    }

    [Fact]
    public void Goals_and_banners_lead_to_the_houses_of_the_town()
    {
        (string ShortCut, PageId Leads)[] cases =
        [
            ("SummonLobby", PageId.Tavern), ("ShopNormal", PageId.Shop), ("ShopGuild", PageId.Shop), ("GuildLobby", PageId.GuildCreateJoin),
            ("ExpeditionLobby", PageId.Expedition), ("UserInfoLobby", PageId.UserSetup), ("EnergyLobby", PageId.Campaign),
        ];
        _outing.Arrive();

        // What waits in the houses marks the town's key before anybody has been there.
        _player.Until(static () => Data.Ranking.HaveNewReward() && Data.Hero.CanFateReward());
        foreach (var (shortCut, leads) in cases)
        {
            _outing.Go(shortCut, leads);
            Game.PopupManager.CloseAll();
        }

        _outing.Go("MarketLobby", PageId.Campaign);
        Assert.True(Game.PageManager.CurrentPage!.GameObject.GetInChildren<FleaMarketView>()!.IsOpen);

        // Whoever lacks soul dust is led there too, as soon as the market pays it.
        var soulDust = new CurrencyListItem.CurrencyListItemData(0, Currencies.SoulDust, 1, TransactionItemType.None, 0);
        Assert.Equal("Contents_Title_Campaign", Game.SceneController.LobbyScene!.FindSource(soulDust)?.StrPlace);
        Data.Campaign.ClearedStage!.StageId = FirstStageWithSoulDust;
        Assert.Equal("Fleamarket_Title", Game.SceneController.LobbyScene!.FindSource(soulDust)?.StrPlace);

        Data.Campaign.IsClearedMaxChapterStage = true;
        _outing.Go("EnergyLobby", PageId.SkyIsland);

        // Then ore comes from there, too. Nobody is sent away for what a box in the bag holds.
        var ore = new CurrencyListItem.CurrencyListItemData(0, Ore, 1, TransactionItemType.None, 0);
        Assert.Equal("Contents_Title_Sky_Island", Game.SceneController.LobbyScene!.FindSource(ore)?.StrPlace);
        Data.Inventory.SetInventoryItems([new() { Id = 1, ItemMetaId = SmithyGoodsOfChoice, Count = 1 }]);
        Game.SceneController.LobbyScene!.FindSource(ore)!.Value.Go();
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.InventoryItemSelect));

        // Nor to the tavern for a hero whom an invitation in the bag brings.
        Game.PopupManager.CloseAll();
        Data.Inventory.SetInventoryItems([new() { Id = 1, ItemMetaId = FourStarInvitation, Count = 1 }]);
        _outing.Go("HeroList", PageId.Heroes);
        var heroes = ContentBase.OfScene<HeroesContent>();
        var invited = Game.MetaTableManager.ConsumableSelectRepository.Find(FourStarInvitation)!;
        _ = heroes.ShowHeroDetail(heroes.HeroDatas.FindIndex(hero => !hero.ListItemData.IsAcquiredHero && invited.Any(choice => choice.RewardId == hero.ListItemData.UnitData!.Id)));
        _player.Tap("MeetHeroes");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.InventoryItemSelect));
    }

    [Fact]
    public void A_league_that_went_on_while_nobody_looked_is_asked_for_at_the_next_visit()
    {
        _outing.Arrive();
        var lobby = Game.SceneController.LobbyScene!;
        lobby.OnSelectOutside(true);
        _player.Until(static () => Data.League.LobbyResponse?.Season != null);
        lobby.OnSelectCampaign(true);
        _player.Until(static () => Page == PageId.Campaign);

        long round = Data.League.LobbyResponse!.Season!.NextLeagueStartedAt;
        _game.Clock.Ahead += TimeSpan.FromDays(1);
        Data.Ap.RefreshData();
        _player.Until(() => LeagueDataManager.GetTime(round) == TimeSpan.Zero);
        lobby.OnSelectOutside(true);
        _player.Until(() => Data.League.LobbyResponse!.Season!.NextLeagueStartedAt > round);
    }

    [Fact]
    public void Floors_are_lit_up_to_the_next_one_and_the_first_fitting_band_of_places_pays()
    {
        _game.Arrive();
        _game.OpenStage();
        var tower = ContentBase.OfScene<ChallengeTowerContent>();
        var floors = Game.MetaTableManager.TowerRepository.GetTowerDatas();
        foreach (int won in new[] { 0, 4, floors.Count })
        {
            tower.Open(new LobbyResponse
            {
                ClearedStage = [.. floors.Take(won).Select(static floor => new Stage { StageId = floor.Id, StageNum = floor.StageNum, NextStageId = floor.NextStageId })],
                SeasonEndTime = _game.Clock.GetUtcNow().AddDays(3).ToUnixTimeMilliseconds(),
            });
            int next = Math.Min(won + 1, floors.Count);
            var rows = tower.ChallengeTowerListItemDatas;
            Assert.Equal(next, rows.Count(static row => row.IsOn));
            Assert.Equal(won, rows.Count(static row => row.IsCleared));
            Assert.Equal(floors[next - 1].Id, tower.CurrentStageId);
            Assert.Equal(next, rows[tower.GetListItemIndexByStageId(tower.CurrentStageId)].Stage);
        }

        (int Rank, float Percent, int? Band)[] places = [(0, 0, null), (1, 0.1f, 1), (3, 0.1f, 3), (4, 0.1f, 4), (11, 5, 5), (11, 20, 5), (11, 20.5f, 6), (0, 100.5f, null)];
        foreach (var (rank, percent, band) in places) Assert.Equal((rank, band), (rank, TowerRankingContent.GetTowerRankingRewardData(rank, percent)?.Id));
    }

    /// <summary>Wins the stage that comes next by hand, and stands before it with the troop again.</summary>
    private void WinAndComeAgain(string place)
    {
        _outing.Arrive();
        _game.Arrange(static player => player.Energies.Change(Currencies.CampaignEnergy, EnergyForMore));
        bool isTower = place == "TowerLobby";
        _outing.Go(place, isTower ? PageId.ChallengeTower : PageId.SkyIsland);
        if (isTower) ContentBase.OfScene<ChallengeTowerContent>().OnStartBattle();
        else _player.Tap("SkyIslandPage/_areas");
        _player.Tap(isTower ? "ChallengeTowerStageInfoPopup/_btnChallenge" : "SkyIslandStageListItem/_txtNeedCount");
        _outing.Fight(next: "_btnSameStage");
        _player.Until(static () => Player.IsInTown);
        if (isTower) _player.Tap("ChallengeTowerStageInfoPopup/_btnChallenge");
        _player.Until(static () => Page == PageId.DeckSetup);
    }

    private void BeNearLevel() =>
        _game.Arrange(static player => player.Account.Exp = Game.MetaTableManager.UserLevelRepository.GetOrThrow(player.Level).ExpAmount - 1);

    private static void SendOut(int battles)
    {
        Game.RepeatBattleService.OpenSettingPopupOnDeckSetup();
        var settings = Game.Get<RepeatBattleSettingContent>()!;
        settings.Add(battles);
        settings.OnClickApply();
        Assert.True(Game.RepeatBattleService.IsRepeatRunning);
    }

    private void LookOutside()
    {
        var lobby = Game.SceneController.LobbyScene!;
        lobby.OnSelectCampaign(false);
        _player.Until(static () => Page == PageId.Campaign);
        lobby.OnSelectOutside(false);
        _player.Until(static () => Page == PageId.Outside);
    }

    private void PassTo(DayOfWeek day, int hour)
    {
        var now = _game.Clock.GetUtcNow().UtcDateTime;
        var next = now.Date.AddDays(((int)day - (int)now.DayOfWeek + 7) % 7).AddHours(hour);
        _game.PassTo(next > now ? next : next.AddDays(7));
    }
}
