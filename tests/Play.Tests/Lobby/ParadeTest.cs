using Game.Data;
using Game.Features.Advent;
using Game.Features.Advent.Rankings;
using Game.Features.Advent.Shops;
using Game.Features.Decks;
using Game.Requests;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Advent;
using LocalServer.Inventory;
using Play.Tests.Data;
using QvApiModels.Advent;
using QvApiModels.ErrorCodes;
using QvEngine.Drawing;
using QvEngine.Input;
using QvMetaTable.Defines;
using Tests.Shared.Play;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Play.Tests.Lobby;

/// <summary>A whole season of the parade with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ParadeTest : IDisposable
{
    private const int Invitations = 9100025, Tokens = 9100007, Hour = 3_600_000;

    /// <summary>Places among four seasons: of the one that comes after a week of rest and is visited by the next, and of one that is alone in town.</summary>
    private const int Late = 0, OnTime = 2;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Outing _outing;

    public ParadeTest() => _outing = new Outing(_game, _player);

    private static GameService Game => GameService.Instance;

    private static DataManager Data => SignedInGame.Data;

    private static AdventContent Parade => ContentBase.OfScene<AdventContent>();

    private static PageId Page => Outing.Page;

    private static long Owned(int currency) => Data.Inventory.GetCurrencyAmount(currency);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_parade_is_followed_from_the_first_clue_to_the_last_reward()
    {
        Arrive();
        Game.SetLocalizeType(LocalizeType.ENG, true);
        MoveTo(OnTime, static season => season.Scouting.Start);
        Go();

        // The season's story, then the scouting day's own.
        _player.SkipStory();
        _player.SkipStory();
        Assert.Equal((PageType.Prepare, AdventContent.PrepareQuestState.None), (Parade.CurPageType, Parade.PrepareData!.QuestState));

        // The back key closes the notes, not the street behind them, even when it is tapped twice.
        _player.Tap("All Notes");
        _player.Until(static () => ScreenSearch.Find("_goDiaryClose", out _) != null);
        _player.Tap("back");
        Assert.True(_player.TapIfThere("back"));

        // The notebook sends the player on an errand, and knows of it when they are back.
        _player.Tap("_goShortCut");
        _player.Until(static () => Page != PageId.Advent);
        _game.Arrange(static player => player.Did(QuestObject.ExpeditionStart));
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Page == PageId.Advent && Parade.PrepareData!.QuestState == AdventContent.PrepareQuestState.Reward);
        long invitations = Owned(Invitations);
        Parade.OnReqPrepareRewarded(Parade.PrepareData.CurData.Id, null);
        Parade.OnReqPrepareRewarded(Parade.PrepareData.CurData.Id, null);
        _player.Until(static () => Parade.PrepareData!.QuestState == AdventContent.PrepareQuestState.Confirm);
        Assert.Equal(invitations + 1, Owned(Invitations));

        // The next one comes at midnight, and whoever does it a day late still hears how it ends.
        WatchUntil(Data.Advent.CurrentAdventLobby!.ScoutingQuest!.QuestAvailableAt);
        _player.Until(static () => Parade.PrepareData!.CurData.DayOrder == 2);
        _player.SkipStory();
        _game.Clock.Ahead += TimeSpan.FromDays(1);
        _game.Arrange(static player => player.Did(QuestObject.ChallengeTowerStageEnter, 2));
        _ = Parade.RefreshQuest();
        _player.Tap("_goRewardGet");
        _player.SkipStory();
        _player.SkipStory();
        Assert.Equal((3, 2), (Parade.PrepareData.CurData.DayOrder, Data.Advent.GetSaveData().QuestEndStory[^1]));

        // It comes to town while the player keeps watch.
        EndPhase();
        Data.Ap.RefreshData();
        _player.Until(static () => Parade.CurPageType == PageType.Lobby);
        _player.Tap("_goEnter");
        _player.Tap("_operations");
        invitations = Owned(Invitations);
        _player.Tap("March");
        _player.SkipStory();
        _player.Until(static () => Parade.CurPageType == PageType.Field);
        Assert.Equal(invitations - 1, Owned(Invitations));

        var floats = Parade.FieldData!.FieldDatas;
        Win(floats[0].Id);
        Win(floats[1].Id);
        Game.PageManager.CurrentPage!.Close();
        Go();
        _player.Tap("_monsters#3");
        _player.Tap("AdventFieldInfoPopup/_btnEnter");
        _outing.Fight();
        _player.Until(static () => Page == PageId.Advent && Parade.FieldData is { IsAllClear: true });

        // A word about it, then the door opens, and behind it waits the leader.
        _player.Tap("_goArrow");
        _player.Tap("_goDoor");
        _player.Tap("_boss");
        _player.Tap("AdventFieldBossInfoPopup/_btnEnter");
        _outing.Fight(_player.SkipStory);
        _player.Until(static () => Page == PageId.Advent);

        // Whoever fought the leader rests, so a second troop ends it. An early win has its story.
        if (Parade.CurPageType == PageType.Field) BeatLeader();
        else _player.SkipStory();
        Assert.Equal(PageType.Lobby, Parade.CurPageType);

        // The points of the win are worth something, once.
        Parade.OnRankPopup();
        var ranking = ContentBase.OfScene<AdventRankingContent>();
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.AdventRanking));
        Assert.False(ranking.Data!.MyRank.IsNone);
        int goals = ranking.Data.AccrueRewardDatas.Count(static goal => goal.Reward);
        Assert.True(goals > 0);
        ranking.OnReqGetAllSeasonReward(static () => { });
        _player.Until(() => ranking.Data!.AccrueRewardDatas.Count(static goal => goal.Complete) == goals);
        Assert.False(ranking.Data.IsAccrueRewardGetAll || Data.Advent.CurrentAdventLobby!.SeasonReward);

        // The parade leaves while the player reads, and the next one is announced while they watch the clock.
        WatchUntil(Data.Advent.CurrentAdventLobby.EndAt);
        _player.Until(static () => Parade.CurPageType != PageType.Lobby && Game.PopupManager.GetTopPopup() == null);
        Assert.Equal(PageType.Reward, Parade.CurPageType);
        Assert.False(Parade.RewardData!.MyRank.IsNone);
        EndPhase();
        Data.Ap.RefreshData();
        _player.Until(static () => Parade.CurPageType == PageType.Wait);
        WatchUntil(Data.Advent.GetStartAdventLobbies()[0].StartAt);
        _player.Until(static () => Parade.CurPageType == PageType.Prepare);
        _player.SkipStory();
        _player.SkipStory();
        _outing.Leave();
    }

    [Fact]
    public void Whoever_comes_too_late_for_the_leader_is_told_so_after_the_story_and_is_back_at_their_troop()
    {
        ArriveAtFields();
        foreach (var field in Parade.FieldData!.FieldDatas) Win(field.Id);
        Parade.OnRaidEnter(Data.Advent.GetCurrentAdventBossRaid()!.BossListId);
        _player.ChooseTroop();
        _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(Data.Advent.CurrentAdventLobby!.EndAt) - _game.Clock.GetUtcNow() - TimeSpan.FromMinutes(20);
        ContentBase.OfScene<DeckSetupContent>().StartBattle();
        _player.SkipStory();
        string refusal = LocalText.GetString(UIUtils.GetErrorCodeString((int)QvErrorCode.ECA_ADVENT_BATTLE_TIME_OVER));
        _player.Until(() => Player.Texts().Contains(refusal));
        _player.Tap("MessagePopup/_btnConfirm");
        Assert.Equal((PageId.DeckSetup, null), (Page, Player.Story));
    }

    [Fact]
    public void A_season_that_ends_during_a_battle_leads_to_its_ranking_and_pays_once()
    {
        ArriveAtFields();
        Parade.OnEnter(Parade.FieldData!.FieldDatas[0].Id);
        _outing.Fight(meanwhile: EndPhase);
        _player.Until(static () => Page == PageId.Advent && Parade.CurPageType == PageType.Reward);
        _outing.Leave();
        Assert.Equal(GameMode.Campaign, Data.GameMode.GameMode);
    }

    /// <summary>The same page opens again.</summary>
    [Fact]
    public void A_street_that_closes_while_something_is_under_way_can_be_left_the_next_time()
    {
        Arrive();
        Go();
        Parade.OnShop();
        Game.PageManager.CurrentPage!.Close();
        _player.Until(static () => Page == PageId.AdventShop);
        Go();
        Assert.True(Game.PageManager.CurrentPage!.OnClick_Escape());
    }

    [Fact]
    public void Whoever_loses_to_a_float_reads_that_a_new_try_is_free_and_takes_it()
    {
        ArriveAtFields();
        var purse = Purse();
        for (int battle = 0; battle < 2; battle++)
        {
            Parade.OnEnter(Parade.FieldData!.FieldDatas[0].Id);
            _outing.Lose();
            _player.Until(static () => Player.Texts().Contains(LocalText.GetString("Contents_Fail_Float_Body")));
            _player.Tap("_giveupBtn");
            _player.Until(static () => Page == PageId.Advent && Parade.CurPageType == PageType.Field);
        }

        Assert.Equal(purse, Purse());

        static (long, long, int?) Purse() =>
            (Owned(Invitations), Owned(InventoryDataManager.CommonDiaId), Data.Ap.GetApItem(ApDataManager.DefaultApId)?.ApCount);
    }

    [Fact]
    public void The_shop_sells_until_the_season_is_over_and_takes_its_price_once()
    {
        Arrive();
        MoveTo(OnTime, static season => season.Battles.Start);
        var shop = ContentBase.OfScene<AdventShopContent>();
        _outing.Go("AdventShop", PageId.AdventShop);
        var season = shop.Seasons.Single();
        ((AdventShopPage)Game.PageManager.CurrentPage!).SetView(season.ViewId);
        var goods = season.Goods.First(static goods => goods.BuyLimitCount > 0 && goods.Price <= 300);
        long tokens = Owned(Tokens);
        shop.OnShopBuyPopup(season.ViewId, goods);
        _player.Tap("BuyThis");
        _player.Until(() => goods.BuyCount == 1);
        Assert.Equal(tokens - goods.Price, Owned(Tokens));

        _game.Clock.Ahead += TimeSpan.FromDays(14);
        Data.Ap.RefreshData();
        _player.Until(() => shop.GetStall(season.ViewId) == null);
        Assert.Equal(PageId.AdventShop, Page);
    }

    [Fact]
    public void Two_parades_in_town_leave_the_choice_and_then_the_street_rests()
    {
        Arrive();
        MoveTo(Late, static season => season.Battles.End - (26 * Hour));
        Go();
        Assert.Equal(PageType.Select, Parade.CurPageType);

        // Each goes its own way, and the back key leads from one to the other.
        _player.Tap("AdventSelectListItem#2");
        _player.Until(static () => Parade.CurPageType == PageType.Lobby);
        _player.Tap("_goEnter");
        _player.Tap("_operations");
        _player.Tap("March");
        _player.SkipStory();
        _player.Until(static () => Parade.CurPageType == PageType.Field);
        Parade.OnBack();
        _player.Tap("AdventSelectListItem#1");
        _player.Until(static () => Parade.CurPageType == PageType.Lobby);
        Assert.Equal((1, 0), (Data.Advent.CurrentAdventLobbyId, Data.Advent.CurrentAdventLobby!.SelectOperationId));

        // The plans that went off the table with the march are back on it.
        _player.Tap("_goEnter");
        string plan = LocalText.GetString(Parade.OperationListItemDatas[0].MetaData!.StrOpTitle);
        _player.Until(() => ScreenSearch.Find(plan, out _) is { } name && name.GetInParents<CanvasGroup>()!.Alpha == 1);
        _player.Tap("back");
        Assert.True(_player.TapIfThere("back"));

        // Both have a stall.
        Parade.OnShop();
        _player.Until(static () => Page == PageId.AdventShop);
        var shop = ContentBase.OfScene<AdventShopContent>();
        Assert.Equal([1, 2], shop.Seasons.Select(static stall => stall.ViewId));
        Game.PageManager.CurrentPage!.OnClick_Escape();
        _player.Until(static () => Page == PageId.Advent);
        Parade.OnBack();
        Assert.Equal(PageType.Select, Parade.CurPageType);

        // She is celebrated, and he marches on alone.
        WatchUntil(Data.Advent.GetAdventLobby(1)!.EndAt);
        _player.Until(static () => Data.Advent.GetAdventLobby(1) is { AdventState: AdventState.Reward } && Parade.CurPageType == PageType.Select);
        WatchUntil(Data.Advent.GetAdventLobby(1)!.EndAt);
        _player.Until(static () => Parade.CurPageType == PageType.Field);
        Assert.Equal(2, Data.Advent.CurrentAdventLobbyId);
        _outing.Leave();

        // Nobody is announced for some days, and the tabs of the seasons are gone with their goods.
        MoveTo(Late, static season => season.Scouting.Start - (6 * 24 * Hour));
        Go();
        Assert.Equal(PageType.Rest, Parade.CurPageType);
        Parade.OnShop();
        _player.Until(static () => Page == PageId.AdventShop);
        Assert.Empty(shop.Seasons);
        _outing.Leave();
    }

    /// <summary>Without the battle.</summary>
    private void Win(int field)
    {
        var (network, lobby) = (Game.NetworkHandler.Advent, Data.Advent.CurrentAdventLobbyId);
        var troop = new Deck { HeroIds = [.. Data.Hero.GetHighestPowers(5).Powers.Keys] };
        _game.Ask<AdventFieldPrepareResponse>(done => network.PrepareFieldAsync(lobby, field, NetworkHandler.TransactionId, troop, done));
        _game.Clock.Pass(TimeSpan.FromMinutes(1));
        _game.Ask<AdventFieldResultResponse>(done => network.ResultFieldAsync(true, lobby, field, troop, done));
    }

    private void BeatLeader()
    {
        var (network, lobby, raid) = (Game.NetworkHandler.Advent, Data.Advent.CurrentAdventLobbyId, Data.Advent.GetCurrentAdventBossRaid()!);
        var tired = _game.Ask<AdventRaidDeckResponse>(done => network.GetRaidDecksAsync(lobby, done)).HeroLocks!.ConvertAll(static hero => hero.HeroSlotId);
        Assert.Equal(5, tired.Count);
        var troop = new Deck { HeroIds = [.. Data.Hero.GetHeroInventoryUnits().Select(static hero => hero.Id).Except(tired).Take(5)] };
        _game.Ask<AdventRaidPrepareResponse>(done => network.PrepareRaidAsync(lobby, raid.BossListId, NetworkHandler.TransactionId, troop, done));
        _game.Clock.Pass(TimeSpan.FromMinutes(1));
        _game.Ask<AdventRaidResultResponse>(done =>
            network.ResultRaidAsync(NetworkHandler.TransactionId, true, lobby, raid.BossListId, raid.BossId, raid.Level, raid.CurrentHp, 0, 0, 0, 0, done));
        Game.PageManager.CurrentPage!.Close();
        Go();
    }

    private void Go() => _outing.Go("AdventLobby", PageId.Advent);

    private void Arrive() => _outing.Arrive([Goods.Currency(Invitations, 3), Goods.Currency(Tokens, 1000), .. Enumerable.Range(1006, 5).Select(static id => Goods.Hero(id))]);

    /// <summary>On the first day of battles, with the first operation chosen.</summary>
    private void ArriveAtFields()
    {
        Arrive();
        MoveTo(OnTime, static season => season.Battles.Start);
        Go();
        Parade.OnOperationView();
        Parade.OnReqSelectOperation(Parade.OperationListItemDatas[0].MetaData!.Id, Parade.OnFieldView);
        _player.Until(static () => Parade.CurPageType == PageType.Field);
    }

    /// <summary>The last second passes by itself.</summary>
    private void WatchUntil(long time)
    {
        _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(time) - _game.Clock.GetUtcNow() - TimeSpan.FromSeconds(1);
        Data.Ap.RefreshData();
    }

    /// <summary>Scouting gives way to the parade, and the parade to its ranking.</summary>
    private void EndPhase() =>
        _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(Data.Advent.CurrentAdventLobby!.EndAt) - _game.Clock.GetUtcNow() + TimeSpan.FromMinutes(1);

    /// <summary>To an hour after a moment of the next season that has this place among four.</summary>
    private void MoveTo(int place, Func<AdventSeason, long> moment)
    {
        _game.Arrange(player =>
        {
            var season = Enumerable.Range(AdventSeason.Next(player.Call).Number, 5).Select(number => new AdventSeason(player.Call, number)).First(season =>
                season.Number % 4 == place && moment(season) > player.Call.NowMs);
            _game.Clock.Ahead += TimeSpan.FromMilliseconds(moment(season) + Hour - player.Call.NowMs);
        });
        Data.Ap.RefreshData();
    }
}
