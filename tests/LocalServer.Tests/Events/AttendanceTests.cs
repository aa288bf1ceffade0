using LocalServer.Inventory;
using LocalServer.Tests.Missions;
using LocalServer.Tests.Store;
using QvApiModels.Attendance;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvApiModels.Event.Enums;

namespace LocalServer.Tests.Events;

public sealed class AttendanceTests
{
    private const int Welcome = 1;
    private const int Tales = 2;
    private const int Pantry = 3;
    private const int TeaTime = 41;
    private const int ThirdDay = 9200506;

    [Fact]
    public async Task The_calendar_counts_the_days_on_which_the_player_came_and_turns_with_the_month()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Ask(HelperApi.AttendanceInfo);
        await player.Refused(QvErrorCode.ECA_ATTENDANCE_INVALID_ATTENDANCE_CNT, HelperApi.AttendanceRewardRecv, Days(101, 102));
        await player.Refused(QvErrorCode.ECA_ATTENDANCE_REWARD_NOT_FOUND_DATA, HelperApi.AttendanceRewardRecv, Days(201));
        await player.Refused(QvErrorCode.ECA_ATTENDANCE_INVALID_RECV_REWARD_ID, HelperApi.AttendanceRewardRecv, Days(101, 101));

        server.Clock.Advance(TimeSpan.FromDays(5));
        AttendanceRewardRecvResponse paid = await player.Send(HelperApi.AttendanceRewardRecv, Days(101, 102));
        await player.Refused(QvErrorCode.ECA_ATTENDANCE_INVALID_RECV_REWARD_ID, HelperApi.AttendanceRewardRecv, Days(102));
        Assert.Equal((3, 2, 5000), (paid.AttendanceId, paid.AttendanceCnt, paid.RewardItems.AmountOf(Currencies.Gold)));

        server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Ask(HelperApi.AttendanceInfo);
        server.Clock.MoveTo(paid.AttendanceExpireTime * 1000);
        Assert.True(await player.Ask(HelperApi.AttendanceInfo) is { AttendanceId: 4, AttendanceCnt: 1, AttendanceRewardIds: [] });
        Assert.Equal(1, (await player.EmptyPostbox()).AmountOf(ThirdDay));

        static AttendanceRewardRecvRequest Days(params int[] ids) => new() { RecvIds = [.. ids] };
    }

    [Fact]
    public async Task The_welcome_week_goes_on_after_a_gap()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Claim(EventType.WeeklyAttendance, Welcome, 101);
        await player.ClaimRefused(QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED, EventType.WeeklyAttendance, Welcome, 102);

        server.Clock.Advance(TimeSpan.FromDays(20));

        Assert.Contains(Welcome, (await player.Ask(MissionApi.GetMissionLobby)).EventIdHasReward!);
        Assert.Equal(2, (await player.Claim(EventType.WeeklyAttendance, Welcome, 102)).Event![^1].QuestScore);
        Assert.DoesNotContain(Welcome, (await player.Ask(MissionApi.GetMissionLobby)).EventIdHasReward!);
    }

    [Theory]
    [InlineData(0, 1, 15)]
    [InlineData(8, 9, 23)]
    [InlineData(12, 13, 27)]
    [InlineData(13, 28, 42)] // The first day on which events at the door come is already past this run.
    public async Task Whoever_begins_in_the_middle_of_the_tales_has_two_weeks_for_them_all_the_same(int begins, int first, int end)
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart.AddDays(begins));
        TestPlayer player = await server.NewPlayer();

        List<int> open = [];
        for (int day = begins; day < 42 && open.Count < 14; day++, server.Clock.Advance(TimeSpan.FromDays(1)))
        {
            if (await player.Event(Tales) is not { } tales) continue;
            open.Add(day);
            if (open.Count <= 7) await player.Claim(EventType.WeeklyAttendanceStory, Tales, 200 + open.Count);
            Assert.Equal(end, (DateTimeOffset.FromUnixTimeMilliseconds(tales.EndAt!.Value).Date - EventSteps.CycleStart.Date).Days);
        }

        Assert.Equal(Enumerable.Range(first, 14), open);
    }

    [Fact]
    public async Task So_has_whoever_comes_back_in_their_middle()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromDays(28 + 9));
        for (int day = 0; day < 14; day++, server.Clock.Advance(TimeSpan.FromDays(1)))
            Assert.Equal(EventSteps.CycleStart.Date.AddDays(28 + 23), DateTimeOffset.FromUnixTimeMilliseconds((await player.Event(Tales))!.EndAt!.Value).Date);
        Assert.Null(await player.Event(Tales));
    }

    [Fact]
    public async Task A_tale_that_was_left_in_its_middle_goes_on_there_and_one_that_was_heard_begins_anew()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewPlayer();
        int day = 0;
        foreach ((int next, int evening) in new[] { (1, 1), (2, 2), (3, 3), (30, 4), (31, 5), (32, 6), (33, 7), (57, 1) })
        {
            server.Clock.Advance(TimeSpan.FromDays(next - day));
            day = next;
            EventInfo tales = (await player.Event(Tales))!;
            Assert.Equal(evening, tales.UserEventMission![^1].QuestScore);
            await player.Claim(EventType.WeeklyAttendanceStory, Tales, 200 + evening);
        }
    }

    [Fact]
    public async Task Paid_days_begin_with_the_purchase_and_outlast_the_offer()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer buyer = await server.NewShopper(), other = await server.NewShopper();
        Assert.Null(await buyer.Event(Pantry));
        server.Clock.Advance(TimeSpan.FromDays(2));
        EventInfo offer = (await buyer.Event(Pantry))!;
        Assert.Empty(offer.UserEventMission!);

        await buyer.BuyForMoney(1001);
        server.Clock.MoveTo(offer.UserEndDate!.Value);

        Assert.Null(await other.Event(Pantry));
        Assert.Equal(2, (await buyer.Claim(EventType.PaymentAttendance, Pantry, 301, 302)).Event!.Count);
    }

    [Fact]
    public async Task Play_time_counts_only_while_the_player_is_there_and_starts_over_each_day()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await Touch(seconds: 0, reset: true);
        await Touch(seconds: 90, reset: false);
        await Touch(seconds: 120, reset: true);
        await Touch(seconds: 3600, reset: false);
        await Touch(seconds: 60, reset: false);
        Assert.Equal(2, (await player.MissionsOf(TeaTime))[0].QuestScore);

        // Who often looks at another window says so each time before they go.
        for (int i = 0; i < 3; i++)
        {
            await Touch(seconds: 2, reset: true);
            await Touch(seconds: 20, reset: false);
        }

        Assert.Equal(3, (await player.MissionsOf(TeaTime))[0].QuestScore);

        // The screen's own countdown runs out between two touches.
        server.Clock.Advance(TimeSpan.FromSeconds(30));
        await player.Claim(EventType.AccessTime, TeaTime, 4101);

        // The fifth minute also ends a mission.
        server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(1, (await player.Ask(MissionApi.GetMissionLobby)).SeasonPassRewardUnreceivedCount);

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.True((await player.MissionsOf(TeaTime))[0] is { QuestScore: 0, Rewarded: false });

        Task Touch(int seconds, bool reset)
        {
            server.Clock.Advance(TimeSpan.FromSeconds(seconds));
            return player.Ask(MissionApi.EventAccessTimeTouch, reset);
        }
    }
}
