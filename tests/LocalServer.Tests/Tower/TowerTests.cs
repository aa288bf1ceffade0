using LocalServer.Inventory;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Missions;
using QvApiModels.ChallengeTower;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.InGameVerifier;
using QvApiModels.Inventory.Private;
using QvApiModels.Member;
using QvMetaTable.Defines;
using static LocalServer.Tests.Campaign.CampaignSteps;

namespace LocalServer.Tests.Tower;

public sealed class TowerTests
{
    private const int FirstFloor = 2100001;
    private const int Entries = 9110001;
    private const int Ore = 9100021;
    private const int Ingots = 9100022, Whetstones = 9100023;

    [Fact]
    public async Task Stars_add_up_over_wins_and_each_pays_once()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Climber(server);
        InGameVerificationLog bloody = LogOf(10);
        bloody.DeathCount = 1;

        // The stars of floor 1: nobody falls, 10 turns, 8 turns.
        StageClearResponse first = await Win(player, FirstFloor, bloody);
        Assert.Equal((false, true, false), Stars(first.CurrentClearedStage!));
        Assert.Equal([Currencies.Gold, Currencies.UserExp, Currencies.FreeDiamonds, Ingots, Whetstones], first.ClearAcquires!.Select(item => item.MetaId).Order());
        int power = player.Look(inside => inside.Heroes.Power);
        Assert.Equal(1000 + 2300 + 300 + 100 + (power / 10), (int)first.CurrentClearedStage!.MaxScore);

        // The answer tells of this win alone, the lobby of all.
        StageClearResponse second = await Win(player, FirstFloor, LogOf(30));
        Assert.Equal((true, false, false), Stars(second.CurrentClearedStage!));
        Assert.InRange(second.CurrentClearedStage!.MaxScore, 1u, first.CurrentClearedStage.MaxScore - 1);
        Assert.Contains(second.ClearAcquires!, item => item.MetaId == Ore);
        Stage best = await Best();
        Assert.Equal((true, true, false), Stars(best));
        Assert.Equal(first.CurrentClearedStage.MaxScore, best.MaxScore);

        StageClearResponse third = await Win(player, FirstFloor, LogOf(9));
        Assert.DoesNotContain(third.ClearAcquires!, item => item.MetaId is Ore or Ingots or Currencies.FreeDiamonds);
        Assert.Equal(third.CurrentClearedStage!.MaxScore, (await Best()).MaxScore);

        async Task<Stage> Best() => Assert.Single((await player.Ask(ChallengeTowerApi.GetLobby)).ClearedStage!);
        static (bool, bool, bool) Stars(Stage floor) => (floor.Condition1Cleared, floor.Condition2Cleared, floor.Condition3Cleared);
    }

    [Fact]
    public async Task Closed_floors_and_impossible_logs_are_refused()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer beginner = await server.NewPlayer(), player = await Climber(server);
        await beginner.Refused(QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, ChallengeTowerApi.Prepare, Prepare(beginner, FirstFloor));
        await player.Refused(QvErrorCode.ECC_CHALLENGE_TOWER_META_NOT_FOUND, ChallengeTowerApi.Prepare, Prepare(player, -1));
        await player.Refused(QvErrorCode.ECC_CHALLENGE_TOWER_STAGE_CORRESPOND_FAIL, ChallengeTowerApi.Prepare, Prepare(player, FirstFloor + 1));

        await player.Send(ChallengeTowerApi.Prepare, Prepare(player, FirstFloor));
        InGameVerificationLog?[] logs =
        [
            null, new(), new() { Steps = [null!] }, new() { Steps = [new InGameStep { CommandType = (InputCommandType)9 }] },
            new() { Steps = LogOf(1).Steps, DeathCount = -1 }, new() { Steps = LogOf(1).Steps, MaxCombo = 9999 },
            new() { Steps = LogOf(5).Steps, MaxCombo = 30 }, new() { Steps = LogOf(5).Steps, HealAmount = 10_000_000 },
        ];
        foreach (InGameVerificationLog? log in logs)
            await player.Refused(QvErrorCode.ECC_INVALID_STAGE_PROCESS, ChallengeTowerApi.UpdateClear, Clear(player, FirstFloor, log));
        Assert.Empty((await player.Ask(ChallengeTowerApi.GetLobby)).ClearedStage!);

        // What heroes do by themselves can fell weak foes before the first move.
        await player.Send(ChallengeTowerApi.UpdateClear, Clear(player, FirstFloor, LogOf(0)));
    }

    [Fact]
    public async Task A_retry_costs_nothing_and_another_try_costs_again()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Climber(server);
        (int entries, long diamonds) = Purse();

        await player.SendTwice(ChallengeTowerApi.Prepare, Prepare(player, FirstFloor));
        ContinueStageResponse answer = await player.SendTwice(ChallengeTowerApi.ContinueStage, new ContinueStageRequest { StageId = FirstFloor });
        Assert.Equal((1, 50), (answer.ContinueCount, answer.Consumes!.Sum(item => item.Amount)));

        // The tower allows one.
        await player.Refused(QvErrorCode.ECC_INVALID_STAGE_PROCESS, ChallengeTowerApi.ContinueStage, new ContinueStageRequest { StageId = FirstFloor });

        for (int attempt = 0; attempt < 2; attempt++) await player.Send(ChallengeTowerApi.Fail, new StageFailRequest { StageId = FirstFloor });
        Assert.Equal((entries - 1, diamonds - 50), Purse());
        await player.Send(ChallengeTowerApi.Prepare, Prepare(player, FirstFloor));
        Assert.Equal((entries - 2, diamonds - 50), Purse());

        (int, long) Purse() => player.Look(inside => (inside.Energies.Count(Entries), inside.Bag.Currency(Currencies.Diamonds)));
    }

    [Fact]
    public async Task The_first_at_the_top_rewards_everybody_and_leads_the_ranking()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer hero = await Climber(server), other = await Climber(server);
        await other.Refused(QvErrorCode.ECC_CHALLENGE_TOWER_CONQUER_NOT_FOUND, ChallengeTowerApi.ReceiveConquerReward, new ConquerRewardRequest());

        for (int floor = 0; floor < FloorsOf(server); floor++) await Win(hero, FirstFloor + floor, LogOf(5));

        LobbyResponse lobby = await hero.Ask(ChallengeTowerApi.GetLobby);
        Assert.Equal("Tester1", (await other.Ask(ChallengeTowerApi.GetLobby)).Conquer!.ConquerUserNickname);
        Assert.NotEmpty((await other.Send(ChallengeTowerApi.ReceiveConquerReward, new ConquerRewardRequest())).Acquires!);
        await other.Refused(QvErrorCode.ECC_CHALLENGE_TOWER_CONQUER_REWARD_ALREADY_RECEIVED, ChallengeTowerApi.ReceiveConquerReward, new ConquerRewardRequest());
        RankResponse ranks = await other.Ask(ChallengeTowerApi.GetRanks);
        Assert.Equal((hero.Id, lobby.ClearedStage!.Sum(floor => floor.MaxScore)), (ranks.Ranks![0].UserId, ranks.Ranks[0].Score));
        Assert.Equal((100, 0, 0), (ranks.Ranks.Count, ranks.MyRanking, ranks.MyPercentileRank));
        Assert.Contains(ranks.Ranks, rank => rank.GuildName != "");

        server.Clock.MoveTo(lobby.SeasonEndTime + (364 * Calendar.Day) - 1);
        lobby = await other.Ask(ChallengeTowerApi.GetLobby);
        Assert.False(lobby.ConquerRewarded || lobby.PrevSeasonRankReward);
        Assert.DoesNotContain("Tester", lobby.Conquer!.ConquerUserNickname);

        // Who has not taken the present in its season gets it with the reward for the place.
        SeasonRankRewardResponse late = await hero.Send(ChallengeTowerApi.ReceiveSeasonRankReward, new SeasonRankRewardRequest());
        Assert.Equal(200 + 50, late.Acquires.AmountOf(Currencies.FreeDiamonds));
    }

    [Fact]
    public async Task Made_up_climbers_have_won_the_floors_that_their_season_shows()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Climber(server);

        // The last day of a season, when the strongest have long been at the top.
        server.Clock.Advance(TimeSpan.FromDays(100));
        server.Clock.MoveTo((await player.Ask(ChallengeTowerApi.GetLobby)).SeasonEndTime - Calendar.Day);
        string first = (await player.Ask(ChallengeTowerApi.GetLobby)).Conquer!.ConquerUserNickname!;
        foreach (Rank rank in (await player.Ask(ChallengeTowerApi.GetRanks)).Ranks!)
        {
            int floor = await HighestFloor(rank.UserId);
            Assert.InRange(rank.Score, 1, floor * 10_000L);
            if (rank.Nickname == first) Assert.Equal(FloorsOf(server), floor);
        }

        async Task<int> HighestFloor(long userId)
        {
            Profile profile = (await player.Ask(MemberApi.GetUserProfile, userId)).Profile!;
            return profile.TypeToUserLog![nameof(UserLogType.ChallengeTower)].NumVal1!.Value - FirstFloor + 1;
        }
    }

    [Fact]
    public async Task A_season_ends_with_its_last_battle_and_pays_the_place_that_it_ended_with()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Climber(server);
        long end = (await player.Ask(ChallengeTowerApi.GetLobby)).SeasonEndTime;
        Assert.Equal(DayOfWeek.Monday, Calendar.DateOf(end).DayOfWeek);
        server.Clock.MoveTo(end - (2 * Calendar.Minute));
        await Win(player, FirstFloor, LogOf(20));
        int placeBefore = (await player.Ask(ChallengeTowerApi.GetRanks)).MyRanking;
        await player.Send(ChallengeTowerApi.Prepare, Prepare(player, FirstFloor + 1));
        server.Clock.MoveTo(end + Calendar.Minute);
        await player.Send(ChallengeTowerApi.UpdateClear, Clear(player, FirstFloor + 1, LogOf(5)));

        server.Clock.Advance(TimeSpan.FromDays(70));
        LobbyResponse lobby = await player.Ask(ChallengeTowerApi.GetLobby);
        Assert.True(lobby.PrevSeasonRankReward);
        Assert.Empty(lobby.ClearedStage!);
        SeasonRankRewardResponse reward = await player.Send(ChallengeTowerApi.ReceiveSeasonRankReward, new SeasonRankRewardRequest());
        Assert.InRange(reward.MyRanking, 100, placeBefore - 1);
        Assert.InRange(reward.MyPercentileRank, 50.01f, 100);
        // 60 for the place, and 50 for everybody, since somebody has reached the top.
        Assert.Equal(110, reward.Acquires!.Single(item => item.MetaId == Currencies.FreeDiamonds).Amount);
        await player.Refused(QvErrorCode.ECC_CHALLENGE_TOWER_SEASON_RANK_REWARD_NOT_FOUND, ChallengeTowerApi.ReceiveSeasonRankReward, new SeasonRankRewardRequest());
    }

    private static int FloorsOf(TestServer server) => server.Tables.TowerRepository.GetTowerDatas().Count;

    private static async Task<TestPlayer> Climber(TestServer server)
    {
        TestPlayer player = (await server.NewPlayer()).SkipTo(LastStage);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Energy(Entries, FloorsOf(server))));
        return player;
    }

    private static async Task<StageClearResponse> Win(TestPlayer player, int floorId, InGameVerificationLog log)
    {
        await player.Send(ChallengeTowerApi.Prepare, Prepare(player, floorId));
        player.FightOn();
        return await player.Send(ChallengeTowerApi.UpdateClear, Clear(player, floorId, log));
    }

    private static StagePrepareRequest Prepare(TestPlayer player, int floorId) => new() { StageId = floorId, Deck = new Deck { HeroIds = player.Troop() } };

    private static StageClearRequest Clear(TestPlayer player, int floorId, InGameVerificationLog? log) =>
        new() { StageId = floorId, Deck = new Deck { HeroIds = player.Troop() }, InGameVerificationLog = log };
}
