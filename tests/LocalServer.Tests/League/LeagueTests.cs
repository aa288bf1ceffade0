/*
 * Plays the league through its endpoints and compares the answers with what the player then owns.
 * Most tests start a server, bring a contender to the league, fight with the helpers of
 * LeagueSteps and move the server's clock to reach the next day or season. Where playing would
 * take too long, Arrange sets the tier, rating or number of wins directly in the player's state.
 * Each test has its own server, so they share no state.
 */
using LocalServer.Inventory;
using LocalServer.League.Tiers;
using LocalServer.Postbox;
using LocalServer.Tests.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.League;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Tests.League;

/// <summary>The league over HTTP: days, tiers, seasons and the ranking.</summary>
public sealed class LeagueTests
{
    private const int LeagueCoins = 9100008;
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    /// <summary>
    /// Starts on a Monday, so that four promotions, two days in the highest tier and the end of the
    /// season all fall into one week.
    /// </summary>
    [Fact]
    public async Task A_week_of_wins_leads_from_bronze_to_the_championship_and_its_reward()
    {
        await using TestServer server = await TestServer.Start(LeagueSteps.Monday);
        TestPlayer player = await server.NewContender();
        // The clock advances after each tier, because a promotion takes effect on the next day.
        // The loop therefore ends on the first day in Master, with no match fought there yet.
        for (LeagueType tier = LeagueType.BRONZE; tier < LeagueType.MASTER; tier++, server.Clock.Advance(Day))
        {
            Assert.False((await player.Fight(true, false, true)).HasPromotion);
            // Taken before the third win, while there is still an opponent to challenge. It is
            // sent only after the promotion.
            LeaguePrepareRequest oneMore = await player.Challenge();
            ChallengeResultResponse third = await player.Fight(true);
            Assert.Equal((tier, true), (third.LeagueType, third.HasPromotion));
            Assert.NotEmpty(third.PromotionReward!.Acquires!);
            // Only four of the five free matches are used, but the promotion ends the day's
            // challenges.
            await player.Refused(QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE, LeagueApi.LeaguePrepare, oneMore);
        }

        // Three wins were enough for a promotion in the lower tiers, but do not make a champion in
        // Master.
        Assert.False((await player.Fight(true, false, true, false, true)).IsChampion);
        // In the order of the matches, 2 marks a win and 3 a defeat.
        Assert.Equal([2, 3, 2, 3, 2], (await player.Lobby()).Opponents!.Select(opponent => (int)opponent.MatchResult));
        server.Clock.Advance(Day);
        // The fourth win of one day brings the championship. The three wins of the day before do
        // not count towards it.
        Assert.NotEmpty((await player.Fight(true, true, true, true)).ChampionReward!.Acquires!);
        ChallengeResultResponse fifth = await player.Fight(true);
        // A win after the championship still earns the usual two items, but neither the title nor
        // its reward a second time.
        Assert.Equal((false, 0, 2), (fifth.IsChampion, fifth.ChampionReward!.Acquires!.Count, fifth.WinnerReward!.Acquires!.Count));
        // Four tiers with 3 wins each, then 3 and 5 wins on the two days in Master: 12 + 3 + 5 =
        // 20.
        Assert.Equal((20, 5), player.Look(inside => (inside.Tally(QuestObject.LeagueWarWin), inside.Tally(QuestObject.LeagueWarTier))));

        // The end of the season opens a rest period, in which the lobby still shows the old tier
        // and wins and hands out the season's reward.
        server.Clock.MoveTo((await player.Lobby()).Season!.SeasonEndedAt);
        LeagueLobby rest = await player.Lobby();
        Assert.Equal((true, LeagueType.MASTER, 20), (rest.Season!.IsSeasonRestPeriod, rest.SeasonRewards!.LeagueType, rest.LeagueUser!.WinCount));
        RewardByTypeResponse promised = await player.Ask(LeagueApi.GetRewardByTypeV2, Reward.RewardType.SEASON);
        // What the reward screen announces for the tier has to be what the lobby has paid.
        Assert.Equal(promised.LeagueTypeToRewards!["MASTER"].Select(item => item.Amount), rest.SeasonRewards.Acquires!.Select(item => item.Amount));
        await player.Refused(QvErrorCode.ECL_LEAGUE_NO_RUNNING_SEASON, LeagueApi.LeaguePrepare, new LeaguePrepareRequest { OpponentId = 1 });

        server.Clock.MoveTo(rest.Season.RestEndedAt);
        LeagueLobby next = await player.Lobby();
        Assert.Null(next.SeasonRewards);
        // The new season starts in the tier that the rest period announced and with no wins, while
        // the count of championships stays.
        Assert.Equal((rest.LeagueUser.NextSeasonLeagueType, false, 1, 0), (next.LeagueUser!.LeagueType, next.LeagueUser.IsChampion, next.LeagueUser.ChampionCount, next.LeagueUser.WinCount));
        Assert.Equal(SeasonRecordType.CHAMPION, Assert.Single(next.LeagueUser.SeasonRecord!).RecordType);
    }

    [Fact]
    public async Task A_result_counts_once_and_for_the_day_on_which_its_battle_began()
    {
        await using TestServer server = await TestServer.Start(LeagueSteps.Monday);
        TestPlayer player = await server.NewContender();
        await player.Fight(true, true);
        long match = await player.BeginMatch();
        // Neither an unknown match nor a result without a battle log uses up the match that was
        // begun, so the valid report below still counts.
        await player.Refused(QvErrorCode.ECL_LEAGUE_NEED_CHALLENGE, LeagueApi.LeagueResult, LeagueSteps.Report(match + 1, isWon: true));
        await player.Refused(QvErrorCode.ECC_INVALID_STAGE_PROCESS, LeagueApi.LeagueResult, new LeagueResultRequest { OpponentId = match, HasWin = true });

        // Midnight passes between the start and the report. The win is still the third of the
        // first day, and so brings the promotion.
        server.Clock.Advance(Day);
        Assert.True((await player.Send(LeagueApi.LeagueResult, LeagueSteps.Report(match, isWon: true))).HasPromotion);
        long coins = player.Look(inside => inside.Bag.Currency(LeagueCoins));
        // The same match in a new request gets the same answer, but the coins counted before it
        // must not change.
        Assert.True((await player.Send(LeagueApi.LeagueResult, LeagueSteps.Report(match, isWon: true))).HasPromotion);

        Assert.Equal(coins, player.Look(inside => inside.Bag.Currency(LeagueCoins)));
        LobbyResponse today = await player.Ask(LeagueApi.GetLeagueLobby);
        // The late win belongs to the day before, so the new day in Silver begins with no wins and
        // all five challenges.
        Assert.Equal((LeagueType.SILVER, 0, 5), (today.LeagueType, today.WinCount, today.RemainChallengeCount));
    }

    /// <summary>
    /// Before any report, a battle that was left shows as entered in Bronze and as lost in Master.
    /// The report of the defeat must lead both to the same count.
    /// </summary>
    [Theory]
    [InlineData(LeagueType.BRONZE, MatchResult.ENTER)]      // the client reports it
    [InlineData(LeagueType.MASTER, MatchResult.LOSE)]
    public async Task A_battle_that_was_left_is_lost(LeagueType tier, MatchResult shown)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewContender();
        player.Arrange(inside => Contender.Today(inside).Career.Tier = tier);
        long match = await player.BeginMatch();

        Assert.Equal(shown, (await player.Lobby()).Opponents![0].MatchResult);
        await player.Send(LeagueApi.LeagueResult, LeagueSteps.Report(match, isWon: false));

        LeagueUser user = (await player.Lobby()).LeagueUser!;
        // One defeat and one of five challenges used: in Master, where the battle already showed
        // as lost, the report must not count it again.
        Assert.Equal((1, 4), (user.LoseCount, user.RemainChallengeCount));
        Assert.Equal(match + 1, (await player.Challenge()).OpponentId);
    }

    [Fact]
    public async Task Challenges_and_new_opponents_have_their_price()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        // The league is still locked for a player who has not played the stages before it.
        await player.Refused(QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, LeagueApi.MatchMake, new MatchMakeRequest());
        // The gold pays for one new draw of opponents, and the diamonds for the four extra
        // challenges below: 20 + 30 + 50 + 50 = 150.
        player.SkipTo(CampaignSteps.LastStage).Arrange(inside =>
            inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.Gold, 500), Goods.Currency(Currencies.FreeDiamonds, 150)));

        Opponent first = (await player.Lobby()).Opponents![0];
        MatchMakeResponse again = await player.Send(LeagueApi.MatchMake, new MatchMakeRequest());
        Assert.NotEqual(first.UniqueId, again.Opponents![0].UniqueId);
        Assert.Equal(500, Assert.Single(again.Consumes!).Amount);
        await player.Refused(QvErrorCode.ECL_LEAGUE_OPPONENT_NOT_FOUND, LeagueApi.LeaguePrepare, new LeaguePrepareRequest { OpponentId = 99 });
        await player.Refused(QvErrorCode.ECL_LEAGUE_DECK_NOT_FOUND, LeagueApi.LeaguePrepare, new LeaguePrepareRequest { OpponentId = again.Opponents[0].Id });

        // Uses up the five free challenges. Defeats keep the player from a promotion, which would
        // end the day early.
        await player.Fight(false, false, false, false, false);
        foreach (int price in new[] { 20, 30, 50, 50 })
        {
            LeaguePrepareRequest more = await player.Challenge();
            // Without consent to pay, the challenge is refused. The same request then passes with
            // UseCurrency set, and the price is read from the difference in diamonds.
            await player.Refused(QvErrorCode.ECL_LEAGUE_NO_REMAIN_FREE_CHALLENGE, LeagueApi.LeaguePrepare, more);
            long diamonds = Diamonds();
            more.UseCurrency = true;
            await player.Send(LeagueApi.LeaguePrepare, more);
            Assert.Equal(price, diamonds - Diamonds());
            await player.Send(LeagueApi.LeagueResult, LeagueSteps.Report(more.OpponentId, isWon: false));
        }

        long Diamonds() => player.Look(inside => inside.Bag.Currency(Currencies.FreeDiamonds));
    }

    /// <summary>
    /// Both tiers expect 80 to 120 percent of the trained power: 4000 to 6000 around 5000.
    /// </summary>
    [Theory]
    [InlineData(LeagueType.BRONZE, 4000, 6000)]
    [InlineData(LeagueType.MASTER, 4000, 6000)]             // its own limit is far above a newcomer, who still meets nobody out of reach
    public async Task Opponents_suit_the_player_and_the_tier(LeagueType tier, int least, int most)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewContender();
        player.TrainTo(5000);
        player.Arrange(inside => Contender.Today(inside).Career.Tier = tier);

        List<Opponent> opponents = (await player.Lobby()).Opponents!;

        Assert.All(opponents, opponent => Assert.InRange(opponent.Deck!.CostumedHeroes!.Sum(hero => hero.BattlePower), least, most));
        Assert.Distinct(opponents.Select(opponent => opponent.UniqueId));
    }

    [Fact]
    public async Task A_real_player_of_the_same_tier_and_strength_is_among_the_opponents()
    {
        await using TestServer server = await TestServer.Start();
        // The same heroes at the same level make the two equally strong, so that their power does
        // not keep them apart.
        TestPlayer player = await server.NewCollector(level: 10), rival = await server.NewCollector(level: 10);
        await rival.Fight(false);

        List<long> met = player.Look(inside =>
        {
            Contender contender = Contender.Today(inside);
            contender.Career.Rating = 1000;
            // A single draw need not contain the rival, so the first opponents of 200 draws are
            // collected. None of them may be the player himself.
            return Enumerable.Range(0, 200).Select(_ =>
            {
                contender.DrawAnew();
                return contender.NextMatch().UserId;
            }).ToList();
        });

        Assert.Contains(rival.Id, met);
        Assert.DoesNotContain(player.Id, met);
    }

    [Fact]
    public async Task A_season_reward_that_was_never_fetched_comes_by_mail()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewContender();
        await player.Fight(true, true, true);
        // Fight does not open the lobby, so the reward of the first season is still waiting when
        // the next match is fought ten weeks later.
        server.Clock.Advance(70 * Day);
        await player.Fight(false);
        server.Clock.Advance(7 * Day);

        Assert.Equal(LeagueType.BRONZE, (await player.Lobby()).SeasonRewards!.LeagueType);
        // The lobby pays the season of the last match, and the letter the one that was missed. The
        // seasons in between, without a match, bring no letter.
        Assert.Single(player.Look(inside => inside.State<MailState>().Letters), letter => letter.TemplateId == 6001);
    }

    [Fact]
    public async Task A_season_that_an_earlier_version_has_paid_is_not_paid_again()
    {
        await using TestServer server = await TestServer.Start(LeagueSteps.Monday);
        TestPlayer player = await server.NewContender();
        await player.Fight(true);
        // Leaves a career that has a win in this season but no mark that it was fought. Another
        // win in the same season must not bring the reward back.
        player.Arrange(inside => inside.State<LeagueCareer>().HasFought = false);
        await player.Fight(true);
        server.Clock.MoveTo((await player.Lobby()).Season!.SeasonEndedAt);

        Assert.Null((await player.Lobby()).SeasonRewards);
    }

    [Fact]
    public async Task The_first_to_reach_a_goal_leads_the_ranking_and_earns_everybody_a_reward()
    {
        const int hundredWins = 304;
        await using TestServer server = await TestServer.Start();
        TestPlayer first = await server.NewContender(), second = await server.NewContender();
        var claim = new FirstAchievedRewardReceiveRequest { FirstAchievedDataId = hundredWins };
        // Nobody has reached the goal yet, so there is nothing to claim.
        await second.Refused(QvErrorCode.EC_INVALID_REQUEST, LeagueApi.ReceiveFirstAchievedWinReward, claim);
        // Each player goes from 99 to 100 wins with one match. The order of the array decides who
        // is first, and with equal wins that order also decides the ranking.
        foreach (TestPlayer player in new[] { first, second })
        {
            player.Arrange(inside => inside.State<LeagueCareer>().TotalWins = 99);
            await player.Fight(true);
        }

        Assert.Equal([first.Id, second.Id], (await second.Ask(LeagueApi.GetRankingUsers)).RankingUsers!.Take(2).Select(row => row.UserId));
        Assert.NotEmpty((await second.Send(LeagueApi.ReceiveFirstAchievedWinReward, claim)).RewardAcquires!);
        // Without the old id the claim goes out as a new transaction, so the refusal is about the
        // reward and not about a repeated request.
        claim.TransactionId = null;
        await second.Refused(QvErrorCode.ECL_LEAGUE_TOURNAMENT_REWARD_ALREADY_GET, LeagueApi.ReceiveFirstAchievedWinReward, claim);

        server.Clock.Advance(100 * Day);
        FirstAchievedResponse goals = await second.Ask(LeagueApi.GetFirstAchievedWin);
        // Seasons have passed, but the goal still names the player who reached it first, and the
        // claimed reward stays marked.
        Assert.Equal(first.Id, goals.FirstAchievedList!.Single(goal => goal.FirstAchievedDataId == hundredWins).UserId);
        Assert.Equal([hundredWins], goals.RewardedFirstAchievedDataIds!);
    }
}
