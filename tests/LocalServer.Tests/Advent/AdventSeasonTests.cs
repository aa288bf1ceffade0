using LocalServer.Advent;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;

namespace LocalServer.Tests.Advent;

public sealed class AdventSeasonTests
{
    private const int TierMail = 7001;
    private const int ChallengerMail = 7002;
    private const int LeftoverMail = 7003;
    private const int DailyMail = 7004;
    private const int DailyMailOfHush = 7005;

    [Fact]
    public async Task A_season_runs_through_its_states_and_a_day_of_rest_into_the_next()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Scouting.Start);
        Assert.Equal(DayOfWeek.Saturday, Calendar.DateOf(marcher.Season.Battles.Start).DayOfWeek);
        foreach (AdventState state in new[] { AdventState.Prepare, AdventState.Season, AdventState.Reward })
        {
            AdventLobby lobby = await marcher.Lobby();
            Assert.Equal((1, state), (lobby.Id, lobby.AdventState));
            Assert.InRange(server.Clock.NowMs, lobby.StartAt, lobby.EndAt - 1);
            server.Clock.MoveTo(lobby.EndAt);
        }

        AdventLobby coming = Assert.Single(await marcher.Lobbies());
        Assert.Equal((2, server.Clock.NowMs + Calendar.Day), (coming.Id, coming.StartAt));
        Assert.Equal(1, marcher.Player.Look(inside => inside.Tally(QuestObject.AdventRestDayLobbyEnter)));
        server.Clock.MoveTo(coming.StartAt);
        AdventLobby next = (await marcher.Lobbies())[0];
        Assert.Equal((coming.SeasonId, AdventState.Prepare, 201), (next.SeasonId, next.AdventState, next.ScoutingQuest!.QuestId));
        await marcher.Player.Refused(QvErrorCode.ECA_ADVENT_SCHEDULE_NOT_FOUND, HelperApi.GetRank, new AdventRankRequest { AdventLobbyId = 1 });
    }

    [Fact]
    public async Task A_year_has_weeks_of_rest_and_of_two_parades_and_as_many_seasons_as_ever()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        server.Clock.MoveTo(Calendar.TimeOf(new DateTime(2028, 1, 5)));
        var weeks = new List<string>();
        int battleDays = 0;
        for (int day = 0; day < 48 * 7; day++, server.Clock.Advance(TimeSpan.FromDays(1)))
        {
            List<AdventLobby> lobbies = (await player.Send(HelperApi.GetLobby, new AdventLobbyRequest())).Lobbies!;
            List<AdventLobby> inTown = lobbies.FindAll(lobby => lobby.StartAt <= server.Clock.NowMs);
            Assert.Distinct(inTown.Select(lobby => lobby.Id));
            battleDays += inTown.Count(lobby => lobby.AdventState == AdventState.Season);

            // M and H are the leaders. A small letter is one who is only announced.
            string today = string.Concat(lobbies.Select(lobby => (lobby.StartAt <= server.Clock.NowMs ? "MH" : "mh")[lobby.Id - 1]));
            if (day % 7 == 0) weeks.Add("");
            weeks[^1] += $" {(today == "" ? "-" : today)}";
        }

        string[] eightWeeks =
        [
            " H H H H Hm Hm m",
            " M M M M M M M",
            " M M M M Mh Mh h",
            " H H H H H H H",
            " H H H H H H -",
            " - - - - m m m",
            " M M M M Mh Mh Mh",
            " MH MH MH MH MH MH H",
        ];
        Assert.Equal(Enumerable.Repeat(eightWeeks, 6).SelectMany(week => week), weeks);
        Assert.Equal(48 / 2 * 9, battleDays);
    }

    [Fact]
    public async Task Two_parades_in_town_keep_everything_apart()
    {
        await using TestServer server = await TestServer.Start();
        Marcher moth = await Marcher.At(server, season => season.Battles.End - Calendar.Day, isVisited: true);
        TestPlayer player = moth.Player;
        var hush = new Marcher(player, server.Inside(call => new AdventSeason(call, moth.Season.Number + 1)));
        Assert.Equal([1, 2], (await moth.Lobbies()).Select(lobby => lobby.Id));
        Assert.Equal([DailyMail, DailyMailOfHush], moth.Mails.Order());

        // A battle that was left open does not count once one in the other parade has begun.
        List<int> floats = (await moth.Select()).Field!.SelectedFieldIds!, others = (await hush.Select()).Field!.SelectedFieldIds!;
        await player.Send(HelperApi.PrepareField, moth.Entry(floats[0]));
        await player.Send(HelperApi.PrepareField, hush.Entry(others[0]));
        player.FightOn();
        Assert.False((await moth.ClaimWin(floats[0])).IsClear);
        Assert.True((await hush.ClaimWin(others[0])).IsClear);
        await player.Ask(HelperApi.AbandonOperation, hush.LobbyId);
        Assert.Equal([true, false], (await moth.Lobbies()).Select(lobby => lobby.SelectOperationId > 0));

        await player.Ask(HelperApi.AbandonOperation, moth.LobbyId);
        AdventRaidResultResponse won = await moth.WinMarch(difficulty: 0);
        Assert.Equal([won.TotalPoint, 0], new[] { await PointsOf(moth), await PointsOf(hush) });
        Assert.Equal([true, false], (await moth.Lobbies()).Select(lobby => lobby.SeasonReward));

        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Marcher.Tokens, 200)));
        await player.Send(HelperApi.AdventShopPurchase, new AdventShopPurchaseReqeust { AdventLobbyId = 2, ProductId = 306 });
        await player.Refused(QvErrorCode.ECA_ADVENT_STORE_PRODUCT_NOT_FOUND, HelperApi.AdventShopPurchase, new AdventShopPurchaseReqeust { AdventLobbyId = 1, ProductId = 306 });
        List<AdventShop> stalls = (await player.Ask(HelperApi.ShopList)).AdventShops!;
        Assert.Equal([(1, 0), (2, 1)], stalls.Select(stall => (stall.AdventLobbyId, stall.Count!.Count)));

        // One leaves, and pays, while the other goes on.
        server.Clock.MoveTo(moth.Season.Ceremony.End);
        Assert.Equal((2, AdventState.Season), ((await hush.Lobby()).Id, (await hush.Lobby()).AdventState));
        Assert.Equal([TierMail, LeftoverMail], moth.Mails.Where(mail => mail is not DailyMail and not DailyMailOfHush and not ChallengerMail));
        server.Clock.MoveTo(moth.Season.Stall.End);
        Assert.Equal(2, Assert.Single((await player.Ask(HelperApi.ShopList)).AdventShops!).AdventLobbyId);

        async Task<long> PointsOf(Marcher marcher) => (await player.Send(HelperApi.GetRank, new AdventRankRequest { AdventLobbyId = marcher.LobbyId })).SeasonPoint;
    }

    [Fact]
    public async Task A_season_that_an_update_lets_come_later_goes_on_then()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Scouting.Start - (3 * Calendar.Day), isVisited: true);
        marcher.Player.Arrange(inside => inside.State<AdventProgress>().Seasons.Add(new SeasonProgress { Number = marcher.Season.Number, BeatenBosses = [11] }));
        Assert.Equal(1, Assert.Single(await marcher.Lobbies()).Id);
        server.Clock.MoveTo(marcher.Season.Battles.Start);
        await marcher.Select();
        Assert.True((await marcher.Boss()).IsFirstClear);
    }

    [Fact]
    public async Task The_post_invites_once_a_day_and_only_those_who_may_come()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        var beginner = new Marcher(await server.NewPlayer(), marcher.Season);
        await marcher.Lobby();
        await marcher.Lobby();
        Assert.Equal([DailyMail], marcher.Mails);
        server.Clock.Advance(TimeSpan.FromDays(2));
        await marcher.Lobby();
        await beginner.Lobby();
        Assert.Equal([DailyMail, DailyMail], marcher.Mails);

        // Whoever leaves the game open over midnight does not sign in again, but looks into the post.
        server.Clock.Advance(TimeSpan.FromDays(1));
        await marcher.Player.Ask(PostboxApi.List);
        Assert.Equal([DailyMail, DailyMail, DailyMail], marcher.Mails);
        Assert.Empty(beginner.Mails);
        await beginner.Player.Refused(QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, HelperApi.SearchOperation, new SearchOperationRequest { AdventLobbyId = 1 });
    }

    [Fact]
    public async Task A_quest_counts_from_its_day_and_is_paid_once_by_hand_or_by_mail()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Scouting.Start);
        TestPlayer player = marcher.Player;
        await player.Refused(QvErrorCode.ECA_ADVENT_QUEST_INSUFFICIENT_PROGRESS, HelperApi.GetScoutingQuestReward, Claim(101));
        await player.Refused(QvErrorCode.ECA_ADVENT_SCOUTING_QUEST_NOT_FOUND, HelperApi.GetScoutingQuestReward, Claim(201));
        player.Arrange(inside => inside.Did(QuestObject.ExpeditionStart));
        player.Arrange(inside => inside.Did(QuestObject.ChallengeTowerStageEnter, 2));

        AdventScoutingQuestRewardResponse claimed = await player.Send(HelperApi.GetScoutingQuestReward, Claim(101));
        ScoutingQuest next = claimed.NextScoutingQuest!;
        Assert.Equal((102, 0, marcher.Season.Scouting.Start + Calendar.Day), (next.QuestId, next.QuestScore, next.QuestAvailableAt));
        Assert.True(Assert.Single(claimed.ClearScoutingQuests!).QuestRewarded);
        Assert.Equal(4, marcher.Has(Marcher.Invitations));
        await player.Refused(QvErrorCode.ECA_ADVENT_REWARD_ALREADY_REWARDED, HelperApi.GetScoutingQuestReward, Claim(101));

        // The second day is missed, and made up for on the third.
        server.Clock.Advance(TimeSpan.FromDays(2));
        player.Arrange(inside => inside.Did(QuestObject.ChallengeTowerStageEnter, 5));
        ScoutingQuest late = (await marcher.Lobby()).ScoutingQuest!;
        Assert.Equal((102, 2, Calendar.DayOf(server.Clock.NowMs)), (late.QuestId, late.QuestScore, Calendar.DayOf(late.QuestAvailableAt)));

        server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Ask(PostboxApi.List);
        await player.Ask(PostboxApi.List);
        Assert.Equal([LeftoverMail, DailyMail], marcher.Mails);
        await player.Refused(QvErrorCode.ECA_ADVENT_REWARD_ALREADY_REWARDED, HelperApi.GetScoutingQuestReward, Claim(102));

        static AdventScoutingQuestRewardRequest Claim(int questId) => new() { AdventLobbyId = 1, QuestId = questId };
    }

    [Fact]
    public async Task The_ranking_fills_over_the_days_and_shows_whole_troops()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        long early = (await marcher.Lobby()).TotalUser;
        server.Clock.Advance(TimeSpan.FromDays(6));
        AdventRaidResultResponse won = await marcher.WinMarch(difficulty: 0);

        AdventRankResponse ranks = await marcher.Player.Send(HelperApi.GetRank, new AdventRankRequest { AdventLobbyId = 1 });
        List<AdventRankingList> top = ranks.RankerList!;
        Assert.InRange(early, 1, ranks.TotalUser - 50);
        Assert.Equal(Enumerable.Range(1, 100), top.Select(row => (int)row.RankingOrder));
        Assert.Equal(top.Select(row => row.Point).OrderDescending(), top.Select(row => row.Point));
        Assert.Equal(won.TotalPoint, ranks.UserRank!.Point);
        AdventLobby lobby = await marcher.Lobby();
        Assert.Equal((ranks.UserRank.RankingOrder, ranks.TotalUser, top[0].UserId), (lobby.Order, lobby.TotalUser, lobby.First!.UserId));

        foreach (AdventRankingList row in new[] { top[0], top[99], ranks.UserRank })
        {
            AdventRankingDetail detail = (await marcher.Player.Send(HelperApi.GetDetail, new AdventRankDetailRequest { AdventLobbyId = 1, UserId = row.UserId })).RankingDetail!;
            Assert.Equal((row.Point, row.RankingOrder), (detail.Point, detail.RankingOrder));
            Assert.True(detail.TotalDamage > 0 && detail.SeasonPoint >= detail.Point);
            Assert.All(detail.Decks!, deck => Assert.Equal(5, deck.Heroes!.Count));
        }

        await marcher.Player.Refused(QvErrorCode.ECA_ADVENT_RANK_PROFILE_NOT_FOUND, HelperApi.GetDetail, new AdventRankDetailRequest { AdventLobbyId = 1, UserId = -1 });
        await marcher.Player.Refused(QvErrorCode.ECA_ADVENT_SCHEDULE_NOT_FOUND, HelperApi.GetEndRank, new AdventEndRankRequest { AdventLobbyId = 1 });
    }

    [Fact]
    public async Task Points_add_up_to_rewards_that_are_taken_once()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        await player.Refused(QvErrorCode.ECA_ADVENT_REWARD_LACK_POINT, HelperApi.GetSeasonReward, One(1));
        AdventRaidResultResponse hard = await marcher.WinMarch(difficulty: 2), easy = await marcher.WinMarch(difficulty: 0);
        Assert.Equal((0, hard.TotalPoint), (hard.RankPoint, easy.RankPoint));
        Assert.True((await marcher.Lobby()).SeasonReward);

        long tokens = marcher.Has(Marcher.Tokens);
        Assert.True((await player.Send(HelperApi.GetSeasonReward, One(1))).SeasonReward);
        Assert.Equal(tokens + 40, marcher.Has(Marcher.Tokens));
        await player.Refused(QvErrorCode.ECA_ADVENT_REWARD_ALREADY_REWARDED, HelperApi.GetSeasonReward, One(1));
        await player.Refused(QvErrorCode.ECA_ADVENT_REWARD_META_DATA_NOT_EXIST, HelperApi.GetSeasonReward, One(99));
        Assert.Equal([2, 3], (await player.Send(HelperApi.GetSeasonRewards, new AdventSeasonRewardsRequest { AdventLobbyId = 1 })).AdventPointRewardIds!.Take(2));
        await player.Refused(QvErrorCode.ECA_ADVENT_REWARD_LACK_POINT, HelperApi.GetSeasonRewards, new AdventSeasonRewardsRequest { AdventLobbyId = 1 });

        AdventRankResponse ranks = await player.Send(HelperApi.GetRank, new AdventRankRequest { AdventLobbyId = 1 });
        Assert.Equal((hard.TotalPoint, hard.TotalPoint + easy.TotalPoint), (ranks.UserRank!.Point, ranks.SeasonPoint));
        Assert.Equal([1, 2, 3], ranks.RewardDataIds!.Take(3));

        static AdventSeasonRewardRequest One(int id) => new() { AdventLobbyId = 1, AdventPointRewardId = id };
    }

    [Theory]
    [InlineData(0)]
    [InlineData(40)] // Away for several seasons.
    public async Task The_end_of_a_season_pays_the_rank_and_what_was_left_once(int daysAway)
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        await marcher.WinMarch(difficulty: 2);
        if (daysAway == 0)
        {
            server.Clock.MoveTo(marcher.Season.Battles.End);
            AdventEndRankResponse end = await marcher.Player.Send(HelperApi.GetEndRank, new AdventEndRankRequest { AdventLobbyId = 1 });
            Assert.Equal(marcher.Player.Id, end.RankerList![(int)end.UserRank!.RankingOrder - 1].UserId);
            Assert.Equal([DailyMail, TierMail, ChallengerMail], marcher.Mails);
        }

        server.Clock.MoveTo(marcher.Season.Ceremony.End + (daysAway * Calendar.Day));
        await marcher.Player.Ask(PostboxApi.List);
        await marcher.Player.Ask(PostboxApi.List);
        Assert.Equal([TierMail, ChallengerMail, LeftoverMail], marcher.Mails.Where(mail => mail is not DailyMail and not DailyMailOfHush));
    }

    [Fact]
    public async Task The_shops_keep_their_limits_until_the_next_season()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Ceremony.End);
        TestPlayer player = marcher.Player;
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Marcher.AncientCoins, 600), Goods.Currency(Marcher.Tokens, 5400)));

        Assert.Equal(KeyValuePair.Create(101, 1), (await player.Send(HelperApi.AncientShopPurchase, Ancient(101))).Count);
        await player.Refused(QvErrorCode.ECA_ADVENT_PURCHASE_OVER_AMOUNT, HelperApi.AncientShopPurchase, Ancient(101));
        await player.Refused(QvErrorCode.ECA_ADVENT_STORE_PRODUCT_NOT_FOUND, HelperApi.AncientShopPurchase, Ancient(201));
        await player.Refused(QvErrorCode.ECA_ADVENT_STORE_PRODUCT_NOT_FOUND, HelperApi.AdventShopPurchase, Seasonal(301));
        await player.Send(HelperApi.AdventShopPurchase, Seasonal(201));
        Assert.NotNull(player.Look(inside => inside.Heroes.FindByUnit(1025)));
        Assert.NotEqual(0, (await player.Try(HelperApi.AdventShopPurchase, Seasonal(203))).ResultCode);
        Assert.Equal((300, 0), (marcher.Has(Marcher.AncientCoins), marcher.Has(Marcher.Tokens)));

        AdventShopResponse shops = await player.Ask(HelperApi.ShopList);
        Assert.Equal([KeyValuePair.Create(101, 1)], shops.AncientCoinShopCount);
        Assert.Equal([KeyValuePair.Create(201, 1)], shops.AdventShops![0].Count);
        server.Clock.MoveTo(shops.AdventShops[0].EndAt);
        await player.Refused(QvErrorCode.ECA_ADVENT_STORE_END_AT, HelperApi.AdventShopPurchase, Seasonal(204));
        await player.Send(HelperApi.AncientShopPurchase, Ancient(101));

        static AncientShopPurchaseRequest Ancient(int id) => new() { ProductId = id };
        static AdventShopPurchaseReqeust Seasonal(int id) => new() { AdventLobbyId = 1, ProductId = id };
    }
}
