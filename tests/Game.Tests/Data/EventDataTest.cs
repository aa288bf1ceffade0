/*
 * Feeds hand-made server responses to Managers.Event and Managers.Mission and checks what they
 * then report as running, new or ready to collect. Receive is the short way in for a single event;
 * the attendance and season pass tests call the setters directly. The managers keep their state
 * between calls, so the order of calls within a test matters: a second response meets what the
 * first one left behind. Times are in milliseconds, except where a value is divided by 1000 for a
 * field that counts seconds.
 */
using Game.Data;
using Game.Services;
using QvApiModels.Attendance;
using QvApiModels.Event;
using QvApiModels.Mission;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Game.Tests.Data;

public sealed class EventDataTest : DataTest
{
    /// <summary>
    /// An end 400 days ahead cannot be reached while a test runs.
    /// </summary>
    private const long Long = 400 * Day;

    /// <summary>
    /// EndAt and UserEndDate are offsets here, since the data is built before the test knows its
    /// Now; the test turns them into points in time. An offset of 1 therefore means an end one
    /// millisecond ahead. The text names the rule behind the row and is shown when that row fails.
    /// </summary>
    public static TheoryData<string, EventType, EventInfo, bool> Ends => new()
    {
        { "a trade counts its own end only", EventType.Trade, new() { EndAt = 1, UserEndDate = Long }, false },
        { "a trade does not end by its missions", EventType.Trade, new() { EndAt = Long, UserEndDate = 1, UserEventMission = [] }, true },
        { "the player's own end comes first", EventType.Achievement, new() { EndAt = Long, UserEndDate = 1 }, false },
        { "without missions it runs on", EventType.Achievement, new() { EndAt = Long }, true },
        { "too few missions are no proof", EventType.Achievement, new() { EndAt = Long, UserEventMission = [new() { RewardMetaId = 1, Rewarded = true }] }, true },
        { "a choice that nobody made has no missions", EventType.ChoiceGroup, new() { EndAt = Long, UserEventMission = [] }, false },
        { "a reward waits", EventType.FindWay, new() { EndAt = Long, UserEventMission = [new() { RewardMetaId = 1 }] }, true },
        { "a mission without a reward holds nothing open", EventType.FindWay, new() { EndAt = Long, UserEventMission = [new() { RewardMetaId = 0 }] }, false },
    };

    /// <summary>
    /// Takes the table row of the given kind, gives its id to the event, and compares the popup
    /// list with the expectation after the event has been received.
    /// </summary>
    [Theory]
    [MemberData(nameof(Ends))]
    public void An_event_runs_while_there_is_time_and_something_to_collect(string why, EventType type, EventInfo info, bool runs)
    {
        var row = Tables.EventRepository.GetEventData(type)!;
        info.MetaId = row.Id;
        (info.EndAt, info.UserEndDate) = (Now + info.EndAt, Now + info.UserEndDate);
        // An end at Now + 1 may still lie ahead at this point. Waiting first makes sure that it is
        // over when the event arrives, while rows with only distant ends need no delay.
        Pass(info.EndAt < Now + Minute || info.UserEndDate < Now + Minute);
        Receive(info);
        Assert.True(runs == Managers.Event.HasEventId(row.EventPopupType, row.Id), why);
        // Only an event that has stopped is asked for its end; for a running one the first operand
        // settles the check.
        Assert.True(runs || Managers.Event.IsEndEvent(row.Id, 0));
    }

    /// <summary>
    /// The cast carries only the number over to the server's enum, so the texts match when that
    /// number has the same name there. A number unknown to the server would print as digits and
    /// fail.
    /// </summary>
    [Fact]
    public void Client_and_server_name_and_number_the_kinds_of_events_alike() =>
        Assert.All(Enum.GetValues<EventType>(), type => Assert.Equal($"{type} {type:D}", $"{(QvApiModels.Event.Enums.EventType)type} {type:D}"));

    /// <summary>
    /// Receives the same event twice, first with the free track collected and then with the paid
    /// one as well. Only the second response may take the event away.
    /// </summary>
    [Fact]
    public void A_season_pass_stays_until_both_of_its_tracks_are_collected()
    {
        var row = Tables.EventRepository.GetEventData(EventType.EventSeasonPass)!;
        List<int> all = [.. Tables.EventSeasonPassRewardRepository.GetGroupDatas(row.GroupNum)!.Select(step => step.Id)];
        // There must be as many finished missions as the table has for the group, because a
        // shorter list does not prove the event finished. The list repeats one and the same
        // object, so a change to one entry would change them all.
        var done = Enumerable.Repeat(new EventMission { Rewarded = true, RewardMetaId = 1 }, Tables.EventSeasonPassRepository.GetGroupDataCount(row.GroupNum)).ToList();
        var info = new EventInfo { MetaId = row.Id, EndAt = Now + Long, UserEventMission = done, EventSeasonPasses = new() { FreeRewarded = all } };
        Receive(info);
        Assert.True(Managers.Event.HasEventType(EventType.EventSeasonPass));
        // Both tracks share the list of step ids, which is enough because only its contents
        // matter. The changed event has to be received again before the manager is asked.
        info.EventSeasonPasses.PaidRewarded = all;
        Receive(info);
        Assert.False(Managers.Event.HasEventType(EventType.EventSeasonPass));
    }

    /// <summary>
    /// Follows the two marks of a trade event through a restart: the one for a new event stays away
    /// once removed, and the daily reminder returns after a day.
    /// </summary>
    [Fact]
    public void An_event_is_new_once_and_a_trade_reminds_once_a_day()
    {
        var trade = new EventInfo { MetaId = Tables.EventRepository.GetEventData(EventType.Trade)!.Id, EndAt = Now + Long };
        Receive(trade);
        // The same event arriving again must not be listed twice, which the count of 2 below
        // proves.
        Receive(trade);
        Assert.Equal(2, Managers.Event.GetEventInfos(EventPopupType.List)!.Count); // with the attendance, which always runs
        Assert.True(Managers.Event.HasNewEvent(trade.MetaId) && Managers.Event.IsEventTradeBadge());

        Managers.Event.RemoveNewEventData(trade.MetaId);
        Managers.Event.UpdateEventTradeBadge(trade.MetaId);
        // After the restart the marks can only come from what was stored, so both are loaded
        // before the event is received again. Receiving it first would test the marks without
        // their history.
        Restart();
        Managers.Event.OnInitialize();
        Managers.Event.LoadEventTradeBadge();
        Receive(trade);
        Assert.False(Managers.Event.HasNewEvent(trade.MetaId) || Managers.Event.IsEventTradeBadge());

        // UnixTime counts seconds, hence the division. The mark is moved back by one day, then
        // saved and loaded, so that the check works on the stored value.
        Managers.Event.GetEventTradeBadge(trade.MetaId)!.UnixTime -= Day / 1000;
        Managers.Event.SaveEventTradeBadge();
        Managers.Event.LoadEventTradeBadge();
        Assert.True(Managers.Event.CheckEventTradeBadge(trade.MetaId));
    }

    /// <summary>
    /// With goals of 25 and 30 minutes and no score, 30 - 25 = 5 minutes are left. With a score of
    /// 10 the score itself is taken off the goal: 30 - 10 = 20.
    /// </summary>
    [Theory]
    [InlineData(0, 5)] // counted only from the present before it on
    [InlineData(10, 20)]
    public void Staying_counts_towards_the_next_present(int score, int minutes)
    {
        EventMission passed = new() { QuestGoal = 25, QuestScore = 25 }, next = new() { QuestGoal = 30, QuestScore = score }, last = new() { QuestGoal = 60 };
        var info = new EventInfoData(new EventInfo { MetaId = Tables.EventRepository.GetEventData(EventType.AccessTime)!.Id, UserEventMission = [passed, next, last] });
        // Rounding hides the moments that pass while the test itself runs.
        Assert.Equal(minutes, Math.Round(info.LeftFor(next, passed).TotalMinutes));

        // The computer has slept, which is no staying.
        Util.SetTimeGap(Now + Hour);
        Assert.Equal(minutes, Math.Round(info.LeftFor(next, passed).TotalMinutes));
        // The minutes not yet stayed for this present are carried on to the next. The last goal
        // lies 60 - 30 = 30 minutes further, so 5 left become 35, and 20 left become 50.
        info.Finish(next, passed);
        Assert.Equal(minutes + 30, Math.Round(info.LeftFor(last, next).TotalMinutes));
    }

    /// <summary>
    /// The events arrive in the order 3, 2, 1 and must be listed by OrderNum, with the monthly
    /// attendance last.
    /// </summary>
    [Fact]
    public void Events_stand_as_the_server_orders_them_and_keep_their_places()
    {
        EventInfo Running(EventType type, int order) => new() { MetaId = Tables.EventRepository.GetEventData(type)!.Id, EndAt = Now + Long, OrderNum = order };
        var trade = Running(EventType.Trade, 1);
        Managers.Event.OnResEventInfo(new EventInfoResponse { EventInfo = [Running(EventType.TradeEpisode, 3), Running(EventType.Achievement, 2), trade] });
        // A later response with just one event must neither drop the others nor move this one to
        // another place.
        Receive(trade);
        Assert.Equal(
            [EventType.Trade, EventType.Achievement, EventType.TradeEpisode, EventType.MonthlyAttendance],
            Managers.Event.GetEventInfos(EventPopupType.List)!.Select(static info => info.MetaData!.EventType));
    }

    /// <summary>
    /// The three texts fail in different ways: the first is not valid JSON, the second is an object
    /// without content, the third is a list holding a bare number.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("{}")]
    [InlineData("[3]")]
    public void Damaged_marks_do_not_stop_the_start(string stored)
    {
        // Both texts must be in place before the two loading calls below. Getting past those calls
        // without an exception is the main point; the last check adds that no badge comes from the
        // damage.
        Preferences.SetString($"NewEventLabel_{PlayerId}", stored);
        Preferences.SetString($"EventTradeBadge_2_{PlayerId}", stored);
        Managers.Event.OnInitialize();
        Managers.Event.LoadEventTradeBadge();
        Assert.False(Managers.Event.IsEventTradeBadge());
    }

    /// <summary>
    /// A week has seven rewards, and the first one not fully collected is shown. With 7 received,
    /// week 1 is full and week 2 appears, where days 8 and 9 wait. With 28 received the week stays
    /// at 4, although 31 days were attended.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, true)]
    [InlineData(6, 6, 1, false)] // everything up to today is collected
    [InlineData(7, 9, 2, true)]
    [InlineData(28, 31, 4, false)] // the month has no more rewards
    public void Attendance_shows_the_first_week_that_is_not_collected(int received, int attended, int week, bool waits)
    {
        var month = Tables.EventMonthlyAttendanceRepository.GetValues()[0];
        var rewards = Tables.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(month.RewardGroupNum);
        Managers.Event.SetAttendanceInfoResponse(new AttendanceRewardRecvResponse { AttendanceCnt = 3 }); // nothing to add to yet
        Assert.True(Managers.Event.IsAttendanceEnd());
        // The collected ids are passed in reverse, so the result must not depend on their order.
        // The expiry is given in seconds.
        Managers.Event.SetAttendanceInfoResponse(new AttendanceInfoResponse
        {
            AttendanceId = month.Id,
            AttendanceCnt = attended,
            AttendanceExpireTime = (Now + Day) / 1000,
            AttendanceRewardIds = [.. rewards.Take(received).Select(reward => reward.Id).Reverse()],
        });
        Assert.Equal((week, waits), (Managers.Event.GetAttendanceWeek(), Managers.Event.IsCheckedReward()));
    }

    /// <summary>
    /// Walks through the ways a step becomes ready or stops being so. At first only step 2 waits:
    /// step 1 is collected, step 3 lies beyond the SeasonStep of 2, and the repeating step 4 still
    /// lacks its points.
    /// </summary>
    [Fact]
    public void The_season_pass_knows_what_can_be_collected()
    {
        var pass = new GetSeasonPassResponse
        {
            AvailSeasonPass = true,
            SeasonStep = 2,
            EndAt = Now + Day,
            SeasonPointRewards = new()
            {
                [1] = new() { SeasonStep = 1, HasRewarded = true },
                [2] = new() { SeasonStep = 2 },
                [3] = new() { SeasonStep = 3 },
                [4] = new() { SeasonStep = 4, IsMaxPointRepeatReward = true, RepeatRewardPoint = 50 },
            },
        };
        Managers.Mission.SetSeasonPassInfo(pass);
        Assert.Equal([2], Claimable());
        Managers.Mission.SetSeaonPassActive(); // its own track of the first step opens
        // Reaching the 50 points of RepeatRewardPoint makes the repeating step 4 ready, although
        // the season has only come to step 2.
        Managers.Mission.SetSeasonPassPoint(50, -1, -1);
        Assert.Equal([1, 2, 4], Claimable());
        Managers.Mission.SetSeasonPassPointRewards([1, 2]);
        Assert.Equal([4], Claimable());
        // Without points step 4 is no longer ready either, so nothing is left to collect.
        Managers.Mission.SetSeasonPassPoint(0, -1, -1);
        Assert.False(Managers.Mission.HasSeasonPassReward(Game.Data.MissionDataManager.SeasonPassType.None));
        // The first mission has reached its goal with 3 of 3, the second stands at 2 of 3. One
        // finished mission is enough, so None covers missions as well as steps.
        Managers.Mission.SetSeasonPassDailyMissions([new() { AccCount = 3, ObjectValue = 3 }, new() { AccCount = 2, ObjectValue = 3 }]);
        Assert.True(Managers.Mission.HasSeasonPassReward(Game.Data.MissionDataManager.SeasonPassType.None));

        // Despite its name, RewardCounts holds the numbers of the steps that are ready. It is read
        // anew at each call because the setters change it in between.
        static List<int> Claimable() => Managers.Mission.RewardCounts[Game.Data.MissionDataManager.SeasonPassType.Reward];
    }

    private static void Receive(EventInfo info) => Managers.Event.OnResEventInfo(new EventInfoResponse { EventInfo = [info] });

    /// <summary>Waits until a time that is all but over has passed.</summary>
    private static void Pass(bool isNeeded)
    {
        // The condition never comes true, so the wait runs for its full 5 milliseconds.
        if (isNeeded) SpinWait.SpinUntil(static () => false, 5);
    }
}
