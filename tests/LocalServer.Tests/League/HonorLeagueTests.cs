using LocalServer.Inventory;
using LocalServer.League.Honor;
using LocalServer.People;
using LocalServer.Postbox;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.League.TopHonor;

namespace LocalServer.Tests.League;

/// <summary>The top honor's seasons and its league, over HTTP.</summary>
public sealed class HonorLeagueTests
{
    private const int HonorKeys = 9110007;

    [Fact]
    public async Task The_phases_follow_one_another_and_the_hall_always_has_a_winner()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewContender();
        var states = new List<int>();
        for (int phase = 0; phase < 8; phase++)
        {
            SelectResponse select = await player.Ask(LeagueApi.GetLeagueSelectInfo, Guid.NewGuid());
            TopHonorLobby door = await player.Ask(LeagueApi.GetTopHonorLobby);
            Assert.InRange(server.Clock.NowMs, select.TopHonor!.StartAt, door.EndAt - 1);
            Assert.Equal((phase < 5 ? 3 : 4, false), (door.SeasonNumber, select.TopHonorRewardAble));
            Assert.NotEmpty(select.TopHonorHistoryHall!.WinnerNickname!);
            states.Add((int)door.TopHonorState);
            server.Clock.MoveTo(door.EndAt);
        }

        Assert.Equal([5, 6, 7, 8, 9, 2, 3, 5], states);
        server.Clock.Now = TestServer.UsualStart.AddYears(9);
        Assert.Equal(12, (await player.Ask(LeagueApi.GetMatchHistory)).TournamentHistoryRecords!.Count);
    }

    [Fact]
    public async Task An_application_needs_its_time_and_a_deck_without_banned_heroes()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewCollector();
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_INVALID_LEAGUE_PREPARE_TIME, LeagueApi.TopHonorPrepare, new() { DefenceDeck = (await player.Troops())[0] });
        await server.WaitFor(player, TopHonorState.Prepare);
        int ban = (await player.Ask(LeagueApi.GetTopHonorLeaguePrepareInfo)).BanHeroMetaId![0];
        long banned = player.Look(inside => inside.Heroes.FindByUnit(ban)!.Id);

        await Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_CAN_NOT_USE_BAN_HERO, [banned, 0, 0, 0, 0]);
        await Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_GET_HERO_FAIL, [0, 0, 0, 0, 0]);
        await Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_GET_HERO_FAIL, [987654, 0, 0, 0, 0]);
        await Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_GET_HERO_FAIL, null);
        await player.Apply();
        await player.Apply();

        await server.WaitFor(player, TopHonorState.League);
        List<long> defence = (await player.Ask(LeagueApi.GetTopHonorLeaguePrepareDeckInfo)).DefDeck!.HeroIds!;
        Assert.Equal(defence, (await player.Ask(LeagueApi.TopHonorLeagueDefenceDeck)).Heroes!.Select(hero => hero.Id));
        Assert.Equal(defence, (await player.Ask(LeagueApi.UnAvailableHeroResetList)).DefenderHeroIds);
        await player.Refused(QvErrorCode.ECH_HERO_RESET_FAIL_TOP_HONOR_USED, HeroApi.HeroResetLevel, new HeroResetLevelRequest { SlotId = defence[0] });
        TopHonorLeagueResponse league = await player.Ask(LeagueApi.TopHonorLeague);
        Assert.Equal((151, 151), (league.Rank, league.TotalUser));

        Task Refused(int code, List<long>? heroIds) => player.Refused(code, LeagueApi.TopHonorPrepare, new() { DefenceDeck = new Deck { HeroIds = heroIds } });
    }

    [Fact]
    public async Task An_attack_on_a_real_player_counts_once_for_both()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, TestPlayer rival) = await TwoInTheLeague(server);
        List<Deck> troops = await player.Troops();
        long otherId = (await player.Ask(LeagueApi.TopHonorLeague)).Opponents!.First(opponent => opponent.UserId != rival.Id).UserId;
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_PREPARATION_NOT_EXIST, LeagueApi.TopHonorLeagueFinish, HonorSteps.Report(rival.Id, isWon: true));

        var attack = new TopHonorLeagueBattlePrepareRequest { OpponentUserId = rival.Id, AttackDeck = troops[0] };
        await player.SendTwice(LeagueApi.TopHonorLeaguePrepare, attack);
        player.FightOn();
        int won = (await player.Send(LeagueApi.TopHonorLeagueFinish, HonorSteps.Report(rival.Id, isWon: true))).Point;
        Assert.Equal(won, (await player.Send(LeagueApi.TopHonorLeagueFinish, HonorSteps.Report(rival.Id, isWon: false))).Point);

        Assert.InRange(won, 41, 80);
        Assert.Equal(2, player.Look(inside => inside.Energies.Count(HonorKeys)));
        TopHonorLeagueResponse league = await player.Ask(LeagueApi.TopHonorLeague);
        TopHonorLeagueOpponent beaten = league.Opponents!.Single(opponent => opponent.UserId == rival.Id);
        Assert.Equal((1000 + won, 1, false, won, 992), (league.Point, league.Rank, beaten.Attack, beaten.ResultPoint, beaten.Point));
        TopHonorLeagueRecord suffered = Assert.Single((await rival.Ask(LeagueApi.TopHonorLeagueHistory)).TopHonorLeagueRecords!);
        Assert.Equal((false, false, -8), (suffered.Attack, suffered.Victory, suffered.ResultPoint));

        Assert.Equal(troops[0].HeroIds, (await player.Ask(LeagueApi.TopHonorLeagueAttackDeck)).UsedHeroes);
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_ALREADY_USED_HERO, LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = otherId, AttackDeck = troops[0] });
        await player.Refused(QvErrorCode.ECL_LEAGUE_OPPONENT_NOT_FOUND, LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = rival.Id, AttackDeck = troops[1] });
        await player.Refused(QvErrorCode.ECL_LEAGUE_OPPONENT_NOT_FOUND, LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = player.Id, AttackDeck = troops[1] });
    }

    [Fact]
    public async Task An_attack_that_was_left_is_lost_once_the_next_begins()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, TestPlayer rival) = await TwoInTheLeague(server);
        List<Deck> troops = await player.Troops();
        long otherId = (await player.Ask(LeagueApi.TopHonorLeague)).Opponents!.First(opponent => opponent.UserId != rival.Id).UserId;
        await player.Send(LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = rival.Id, AttackDeck = troops[0] });
        Assert.Empty((await rival.Ask(LeagueApi.TopHonorLeagueHistory)).TopHonorLeagueRecords!);

        await player.Send(LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = otherId, AttackDeck = troops[1] });
        player.FightOn();
        Assert.Equal(-10, (await player.Send(LeagueApi.TopHonorLeagueFinish, HonorSteps.Report(rival.Id, isWon: true))).Point);
        Assert.True(Assert.Single((await rival.Ask(LeagueApi.TopHonorLeagueHistory)).TopHonorLeagueRecords!) is { Victory: true, ResultPoint: 8 });
        Assert.Equal(1008, (await rival.Ask(LeagueApi.TopHonorLeague)).Point);
    }

    [Fact]
    public async Task Second_and_third_troops_find_their_match_too()
    {
        await using TestServer server = await TestServer.Start();
        (_, TestPlayer player) = await TwoInTheLeague(server);
        int power = player.Look(inside => inside.Heroes.Power);

        long weakest = (await player.Ask(LeagueApi.TopHonorLeague)).Opponents!.Min(opponent => opponent.Power);
        Assert.True(power < 8000 && weakest < power * 0.4, $"{weakest} for {power}");
    }

    [Fact]
    public async Task An_opponent_whom_an_older_version_offered_stays_in_the_league()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, _) = await TwoInTheLeague(server);
        long beginner = Crowd.IdOf(Crowd.Size - 1);
        player.Arrange(inside => HonorSeason.Now(inside.Call).League.Find(inside.Id)!.Offers = [beginner]);

        Assert.NotEqual(0, Assert.Single((await player.Ask(LeagueApi.TopHonorLeague)).Opponents!).Rank);
    }

    [Fact]
    public async Task A_repeated_renewal_is_paid_once_and_each_brings_five_others()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, _) = await TwoInTheLeague(server);
        long gold = player.Look(inside => inside.Bag.Currency(Currencies.Gold));

        List<long> before = Ids((await player.Ask(LeagueApi.TopHonorLeague)).Opponents), offered = before;
        foreach (int number in new[] { 1, 2, 2, 3, 4 })
        {
            List<long> now = Ids((await player.Send(LeagueApi.TopHonorLeagueSearchOpponent, new() { RenewCount = number })).Opponents);
            if (!now.SequenceEqual(offered)) before = offered;
            offered = now;
            Assert.Empty(offered.Intersect(before));
        }

        await player.Refused(QvErrorCode.EC_INVALID_REQUEST, LeagueApi.TopHonorLeagueSearchOpponent, new() { RenewCount = 1 });
        Assert.Equal(gold - 1000 - 3000 - 6000 - 6000, player.Look(inside => inside.Bag.Currency(Currencies.Gold)));

        static List<long> Ids(List<TopHonorLeagueOpponent>? opponents) => opponents!.ConvertAll(opponent => opponent.UserId);
    }

    [Fact]
    public async Task A_battle_that_outlasts_the_league_is_lost_and_an_unclaimed_reward_comes_by_mail()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, TestPlayer rival) = await TwoInTheLeague(server);
        await player.Ask(LeagueApi.TopHonorLeague);
        await player.Send(LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = rival.Id, AttackDeck = (await player.Troops())[0] });
        long end = (await player.Standing()).EndAt;
        server.Clock.MoveTo(end - Calendar.Minute);
        await rival.Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_INVALID_LEAGUE_LEAGUE_TIME, LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = player.Id });

        server.Clock.MoveTo(end);
        await player.Refused(QvErrorCode.ECL_LEAGUE_TOP_HONOR_LEAGUE_INVALID_BATTLE_TIME, LeagueApi.TopHonorLeagueFinish, HonorSteps.Report(rival.Id, isWon: true));
        List<TopHonorLeagueRecord> records = (await player.Ask(LeagueApi.TopHonorLeagueHistory)).TopHonorLeagueRecords!;
        Assert.Equal((4, -10), (records.Count, records.Single(record => record.Attack).ResultPoint));
        Assert.Equal(1000 + records.Sum(record => record.ResultPoint), (await player.Ask(LeagueApi.TopHonorRank)).UserRank!.Point);
        Assert.Equal(8, (await rival.Ask(LeagueApi.TopHonorLeagueHistory)).TopHonorLeagueRecords!.Single(record => record.OpponentNickname == "Tester1").ResultPoint);

        server.Clock.Advance(TimeSpan.FromDays(60));
        Assert.False((await player.Ask(LeagueApi.GetRewardInfo)).LeagueRewardAble);
        Assert.Single(player.Look(inside => inside.State<MailState>().Letters), letter => letter.TemplateId == 6002);
    }

    private static async Task<(TestPlayer, TestPlayer)> TwoInTheLeague(TestServer server)
    {
        TestPlayer player = await server.NewCollector(), rival = await server.NewCollector(level: 30);
        await server.WaitFor(player, TopHonorState.Prepare);
        await player.Apply();
        await rival.Apply();
        await server.WaitFor(player, TopHonorState.League);
        return (player, rival);
    }
}
