using System.Security.Cryptography;
using System.Text;
using LocalServer.Campaign;
using LocalServer.Inventory;
using LocalServer.People;
using LocalServer.Tests.Events;
using LocalServer.Tests.Missions;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event.Enums;
using QvApiModels.Member;
using QvApiModels.Mission.MiniGame;
using ContentsType = QvMetaTable.Defines.ContentsType;

namespace LocalServer.Tests.MiniGame;

public sealed class MiniGameTests
{
    private const int Group = 23;
    private const int EventCoins = 9100015;

    private static FindWayPrepareRequest Start => new() { EventType = EventType.FindWay, GroupNum = Group };

    private static MiniGameRankRewardRequest RankPrize => new() { EventType = EventType.FindWay, GroupNum = Group };

    private static MiniGameAccumulateRewardRequest TotalPrize => new() { EventType = EventType.FindWay, GroupNum = Group, RewardTableId = 2301 };

    [Fact]
    public async Task A_sealed_score_counts_once_and_three_times_a_day()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewPlayer();
        string key = (await player.Send(MissionApi.GetPrepare, Start)).PublicKey!;
        Assert.DoesNotContain("<D>", key, StringComparison.Ordinal);
        foreach (string impossible in new[] { "-10", "12.5", "15", "NaN", "1E+09", "many" })
            await player.Refused(QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID, MissionApi.GetResult, Result(Seal(key, impossible)));
        foreach (string? unsealed in new[] { null, "4500", "?" })
            await player.Refused(QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID, MissionApi.GetResult, Result(unsealed));

        // The clock has not run out yet.
        server.Clock.Advance(TimeSpan.FromSeconds(44));
        await player.Refused(QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID, MissionApi.GetResult, Result(Seal(key, "4500")));
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(4, (await player.Send(MissionApi.GetResult, Result(Seal(key, "4500")))).ClearAcquires.AmountOf(EventCoins));
        await player.Refused(QvErrorCode.ECM_MISSION_MINIGAME_DUPLICATED_RESULT_REQUEST, MissionApi.GetResult, Result(Seal(key, "4500")));
        Assert.Equal(10, (await Play(server, player, "50000")).ClearAcquires.AmountOf(EventCoins));
        Assert.Equal(50000, (await Play(server, player, "0")).MaxPoint);
        await player.Refused(QvErrorCode.ECM_MISSION_MINIGAME_OVER_DAILY_CLEAR, MissionApi.GetPrepare, Start);

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.True(await Lobby(player) is { ClearCount: 0, Point: 50000, AccumulatePoint: 54500 });

        // A game over midnight is one of the evening's three.
        server.Clock.MoveTo(Calendar.StartOfDay(Calendar.DayOf(server.Clock.NowMs) + 1) - (30 * Calendar.Second));
        await Play(server, player, "1000");
        Assert.True(await Lobby(player) is { ClearCount: 0, AccumulatePoint: 55500 });
    }

    [Fact]
    public async Task The_ranking_closes_and_pays_once_on_the_screen_or_by_mail()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer winner = await server.NewPlayer(), absent = await server.NewPlayer(), idle = await server.NewPlayer();
        await winner.Refused(QvErrorCode.ECM_MISSION_MINIGAME_REWARD_POINT_NOT_ENOUGH, MissionApi.GetAccumulateReward, TotalPrize);
        await Play(server, winner, "200000");
        await Play(server, absent, "150000");
        Assert.Equal([2301], (await winner.Send(MissionApi.GetAccumulateReward, TotalPrize)).CumulativeRewards);
        await winner.Refused(QvErrorCode.ECM_MISSION_MINIGAME_REWARD_ALREADY_RECEIVED, MissionApi.GetAccumulateReward, TotalPrize);
        await winner.Refused(QvErrorCode.ECM_MISSION_MINIGAME_NOT_REWARD_TIME, MissionApi.GetRankReward, RankPrize);

        MiniGameLobbyResponse early = await Lobby(winner);
        Assert.DoesNotContain(Group, (await winner.Ask(MissionApi.GetMissionLobby)).EventIdHasReward!);
        server.Clock.MoveTo(early.RewardAt - Calendar.Minute);
        await idle.Refused(QvErrorCode.ECM_MISSION_MINIGAME_INVALID_ENTERANCE_TIME, MissionApi.GetPrepare, Start);
        server.Clock.MoveTo(early.RewardAt);
        MiniGameLobbyResponse closed = await Lobby(winner);
        Assert.True(closed.TotalUser > early.TotalUser && closed.TopRankList![2].Score > early.TopRankList![2].Score);
        Assert.Equal([winner.Id, absent.Id], closed.TopRankList.Take(2).Select(row => row.UserId));

        // Without the town there are no events.
        int toTown = server.Tables.ContentsUnlockRepository.GetValues().Single(static row => row.ContentsType == ContentsType.Territory).CampaignStageId;
        Assert.All(closed.TopRankList.Where(row => Crowd.Has(row.UserId)), row =>
            Assert.True(server.Inside(call => CampaignProgress.ClearedStageId(call, call.People.Get(row.UserId))) >= toTown));

        Assert.Contains(Group, (await winner.Ask(MissionApi.GetMissionLobby)).EventIdHasReward!);
        Assert.Equal(300, (await winner.Send(MissionApi.GetRankReward, RankPrize)).ClearAcquires.AmountOf(Currencies.FreeDiamonds));
        await winner.Refused(QvErrorCode.ECM_MISSION_MINIGAME_ALREADY_RANK_REWARDED, MissionApi.GetRankReward, RankPrize);
        await idle.Refused(QvErrorCode.ECM_MISSION_MINIGAME_NOT_RANK_REGIST, MissionApi.GetRankReward, RankPrize);

        server.Clock.MoveTo(early.EndAt);
        Assert.Equal(0, (await winner.EmptyPostbox()).AmountOf(Currencies.FreeDiamonds));
        Assert.True(await Lobby(absent) is { Point: 0, RankOrder: 0 });
        Assert.Equal(200, (await absent.EmptyPostbox()).AmountOf(Currencies.FreeDiamonds));
    }

    [Fact]
    public async Task An_erased_account_leaves_the_ranking_and_loses_its_name()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer leaver = await server.Login("leaver"), other = await server.NewPlayer();
        await leaver.Send(MemberApi.Register, new() { Nickname = "Leaver" });
        await Play(server, leaver, "200000");
        await leaver.Ask(MemberApi.Unregister);
        Assert.Equal(leaver.Id, (await Lobby(other)).TopRankList![0].UserId);

        leaver.Arrange(inside => inside.Account.DeleteAt = server.Clock.NowMs);
        await server.Login("leaver");

        Assert.DoesNotContain((await Lobby(other)).TopRankList!, row => row.UserId == leaver.Id);
        Assert.Equal(User.NoName, (await other.Ask(MemberApi.GetChatProfile, leaver.Id)).ChatProfile!.Nickname);
    }

    private static Task<MiniGameLobbyResponse> Lobby(TestPlayer player) =>
        player.Send(MissionApi.GetRank, new MiniGameLobbyRequest { EventType = EventType.FindWay, GroupNum = Group });

    private static async Task<FindWayResultResponse> Play(TestServer server, TestPlayer player, string score)
    {
        string key = (await player.Send(MissionApi.GetPrepare, Start)).PublicKey!;
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        return await player.Send(MissionApi.GetResult, Result(Seal(key, score)));
    }

    private static FindWayResultRequest Result(string? sealedScore) => new() { EventType = EventType.FindWay, GroupNum = Group, RsaPoint = sealedScore };

    private static string Seal(string publicKey, string score)
    {
        using var rsa = RSA.Create();
        rsa.FromXmlString(publicKey);
        return Convert.ToBase64String(rsa.Encrypt(Encoding.UTF8.GetBytes(score), RSAEncryptionPadding.Pkcs1));
    }
}
