using Game.Data;
using Game.Features.Decks;
using Game.Features.Decks.Modes;
using Game.Features.Heroes;
using Game.Features.Tower;
using Game.Tests.Ui;
using Game.Ui;
using Game.Ui.Rows.Heroes;
using Game.Ui.Tooltips;
using QvApiModels.Advent;
using QvApiModels.SkyIsland;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using CampaignApi = QvApiModels.Campaign;
using Sort = Game.Data.SortDropdownDataManager.HeroSortType;
using TowerLobby = QvApiModels.ChallengeTower.LobbyResponse;

namespace Game.Tests.Decks;

/// <summary>How a troop is put together, whatever the mode.</summary>
public sealed class DeckSetupTests : InterfaceTest
{
    private const long Gone = 9999;
    private const int FirstClownStage = 2300201;
    private const long Hour = 3_600_000;

    private static DataManager Data => Game.DataManager;

    [Fact]
    public void Whoever_left_leaves_an_empty_place_which_the_next_hero_takes()
    {
        Data.Campaign.UsedDecksResponse = new CampaignApi.DecksResponse { Decks = [new CampaignApi.Deck { HeroIds = [4, Gone, 5], HelperId = 77 }] };
        var deck = Start(GameMode.Campaign);
        var troop = deck.Processor.CurrentDeck;
        Assert.Equal([4, 0, 5, 0, 0], troop.HeroIds);
        Assert.Equal(0, troop.HelperId);
        Assert.False(deck.Processor.IsReadyForBattle(out var fail));
        Assert.NotNull(fail);

        var others = Data.Hero.GetHeroInventoryUnits().Where(static hero => hero.Id is not (4 or 5)).Select(static hero => hero.Id).ToList();
        foreach (long hero in others[..3]) Assert.True(deck.ToggleHero(hero));
        Assert.Equal([4, others[0], 5, others[1], others[2]], troop.HeroIds);
        Assert.False(deck.ToggleHero(others[3]));

        // What was changed here has not changed the troop that fought before, and it goes without the helper of this one.
        deck.SetSelectedHelper(Data.Helper.Helpers.Keys.First());
        deck.SetSelectedDeck(0);
        Assert.Equal([4, 0, 5, 0, 0], deck.Processor.CurrentDeck.HeroIds);
        Assert.Equal(0, Data.Campaign.CurrentHelperId);
    }

    [Theory]
    [InlineData(Sort.Power, true)]
    [InlineData(Sort.Level, false)]
    [InlineData(Sort.Grade, true)]
    [InlineData(Sort.Element, true)]
    [InlineData(Sort.Class, false)]
    public void Heroes_are_sorted_and_equal_ones_stand_by_their_number(Sort type, bool isDescending)
    {
        var deck = Start(GameMode.Campaign);
        deck.UpdateHeroSort((int)type, isDescending);
        Func<DeckHeroListItem.DeckHeroListItemData, int> key = type switch
        {
            Sort.Power => hero => -hero.HeroListItemData.Power,
            Sort.Level => hero => -hero.HeroListItemData.Lv,
            Sort.Grade => hero => -hero.HeroListItemData.Grade,
            // Downwards these begin with red, and with attackers.
            Sort.Element => hero => (int)hero.HeroListItemData.ColorType,
            _ => hero => (int)hero.HeroListItemData.ClassType,
        };
        int way = isDescending ? 1 : -1;
        Assert.Equal(deck.HeroListItemDatas.OrderBy(hero => way * key(hero)).ThenBy(hero => -hero.UnitMetaId), deck.HeroListItemDatas);
    }

    [Fact]
    public void A_hero_whom_the_clowns_have_cursed_too_often_stays_at_home()
    {
        var tables = Game.MetaTableManager;
        var circus = tables.SkyIslandStageCustomRepository.Get(FirstClownStage).Data;
        Assert.Equal(IslandType.Circus, circus.IslandType);
        int most = tables.ConstantRepository.GetInt(ConstantKeys.Clown_Curse_Max);
        var heroes = Data.Hero.GetHeroInventoryUnits();
        Data.SkyIsland.SetSkyIslandStageData(circus);
        Data.SkyIsland.OnStageRes(new StageResponse
        {
            CursedHeroes = [new CursedHero { HeroMetaId = heroes[0].UnitMetaId, Amount = most }, new CursedHero { HeroMetaId = heroes[1].UnitMetaId, Amount = most - 1 }],
        });
        var deck = Start(GameMode.Sky_Island);
        Assert.Equal([heroes[0].Id], deck.HeroListItemDatas.Where(static hero => hero.IsGrayScale()).Select(static hero => hero.HeroId));
        Assert.False(deck.IsHeroInDeck(heroes[0].Id));
    }

    [Fact]
    public void A_hero_stands_at_full_size_where_a_boss_stood_before()
    {
        var tables = Game.MetaTableManager;
        var place = LayoutLibrary.Load("Parts/Deck/Enemy").Create<EnemyView>(Stage.GameObject);
        var boss = tables.MonsterRepository.GetValues().First(monster => tables.UnitSpineViewRepository.Get(monster.SpineId)?.DeckSetupScale < 1);
        place.Show(new EnemyData(boss, true, new MonsterInfoData(0, boss.Id, 1, boss.StatId)));
        var figure = place.GameObject.GetInChildren<SkeletonGraphic>()!;
        Assert.True(figure.Transform.Scale.X < 1);
        var unit = tables.UnitRepository.GetValues()[0];
        place.Show(new EnemyHeroAdapter(unit, 0, false, new UnitInfoData(0, unit.Id, 1, unit.StatId, [1], [0, 0, 0], false, 0, null), false));
        Assert.Equal(1, figure.Transform.Scale.X);
    }

    [Fact]
    public void Whoever_rests_after_the_boss_is_not_sent_again()
    {
        List<long> tired = [.. Data.Hero.GetHighestPowers(5).Powers.Keys];
        Data.Advent.AttType = AdventDataManager.AttackType.Raid;
        Data.Advent.RaidUsedDecksResponse = new AdventRaidDeckResponse
        {
            Decks = [new QvApiModels.Advent.Deck { HeroIds = tired }],
            HeroLocks = tired.ConvertAll(static id => new HeroLock { HeroSlotId = id, ReleaseAt = global::Game.Services.Util.GetCurrentTimeStampMilliseconds() + Hour }),
        };
        var deck = Start(GameMode.Advent);

        // Whom to send against the boss is chosen anew each time, and the troop of last time is not marked as if it stood there.
        Assert.All(deck.Processor.CurrentDeck.HeroIds, static hero => Assert.Equal(0, hero));
        Assert.True(deck.SelectedUsedDeckIndex < 0);

        deck.SetSelectedDeck(0);
        Assert.False(deck.Processor.IsReadyForBattle(out var fail));
        Assert.NotNull(fail);
    }

    [Fact]
    public void Whoever_joined_while_the_player_was_away_can_be_chosen()
    {
        var (deck, pages) = (Start(GameMode.Campaign), Game.PageManager);
        deck.OnHeroDetailMove(deck.HeroListItemDatas[0]);
        while (pages.CurrentPage is not HeroDetailPage) Step(1);
        var stranger = Game.MetaTableManager.UnitRepository.GetUnitDatas().First(static unit => unit.SpeciesType != SpeciesType.Player && !Data.Hero.ContainsUnitMetaId(unit.Id));
        Data.Hero.AddHeroData(Gone, stranger.Id, 0, 0, false);
        pages.CurrentPage.Close();
        Assert.Contains(deck.HeroListItemDatas, static hero => hero.HeroId == Gone);
        Assert.Equal(deck.HeroListItemDatas.Count, pages.CurrentPage.GameObject.GetInChildren<DeckSetupHeroListView>()!.GameObject.GetInChildren<ListView>()!.Count);
    }

    [Fact]
    public void When_the_troops_time_is_over_the_page_of_its_helpers_closes_too()
    {
        var (deck, pages) = (Start(GameMode.Campaign), Game.PageManager);
        var troop = pages.CurrentPage!;
        deck.StartHelperSetup();
        var helpers = pages.CurrentPage;
        Assert.IsType<HelperSetupPage>(helpers);
        troop.Close();
        Assert.False(helpers.IsOpened);
    }

    /// <summary>The tower has a mode, a floor and a price of its own. It may close below the troop when its season ends, or lie over it: gear leads there.</summary>
    [Theory]
    [InlineData(GameMode.Campaign)]
    [InlineData(GameMode.Challenge_Tower)]
    [InlineData(GameMode.Advent)]
    [InlineData(GameMode.GuildRaid)]
    [InlineData(GameMode.Sky_Island)]
    [InlineData(GameMode.GuildWar)]
    [InlineData(GameMode.GuildDuel)]
    [InlineData(GameMode.TopHonorLeague)]
    [InlineData(GameMode.TopHonorTournament)]
    public void A_troop_keeps_its_battle_whatever_page_closes_meanwhile(GameMode mode)
    {
        const int Price = 77;

        // Once the page has been read, no time passes in which the troop's own could run out.
        Start(GameMode.Campaign);
        var (tower, pages) = (ContentBase.OfScene<ChallengeTowerContent>(), Game.PageManager);
        tower.Open(new TowerLobby());
        var towerPage = pages.CurrentPage!;
        int floor = Game.MetaTableManager.TowerRepository.GetTowerDatas()[2].Id;
        Data.ChallengeTower.SetTowerDataToPlay(floor);
        Data.GameMode.SetCurrencyInfo(ApDataManager.AirTicketId, Price);
        Start(mode);
        towerPage.Close();
        AssertKept();
        tower.Open(new TowerLobby());
        Assert.Equal(GameMode.Challenge_Tower, Data.GameMode.GameMode);
        towerPage.Close();
        AssertKept();
        if (mode == GameMode.Challenge_Tower) Assert.Equal(floor, Data.ChallengeTower.CurrentPlayingStageId);

        void AssertKept() => Assert.Equal((mode, ApDataManager.AirTicketId, Price), (Data.GameMode.GameMode, Data.GameMode.NeedCurrencyId, Data.GameMode.NeedCurrencyCost));
    }

    [Theory]
    [InlineData(GameMode.Undefined)]
    [InlineData(GameMode.Prologue)]
    public void What_is_no_mode_has_no_troop(GameMode mode) => Assert.Null(GameModeProcessorFactory.Create(mode));

    private static DeckSetupContent Start(GameMode mode)
    {
        Data.GameMode.SetGameMode(mode);
        var deck = ContentBase.OfScene<DeckSetupContent>();
        var opening = deck.OnStartContentAsync();
        while (!opening.IsCompleted) FrameLoop.Step();
        return deck;
    }
}
