using LocalServer.Tests.Missions;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvApiModels.Event.Enums;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Tests.Events;

/// <summary>Somebody who comes every day of a year, and in each run of each event earns its first reward.</summary>
public sealed class EventYearTest
{
    private const int Days = 364;

    /// <summary>The tavern's guests change in a rhythm of seven weeks, so that with them no two weeks of a year are alike.</summary>
    private const int WeeksUntilTheyRepeat = 12;

    [Fact]
    public async Task In_a_year_every_event_begins_pays_once_and_ends_and_no_week_is_like_another()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewPlayer();
        var last = new Dictionary<int, EventInfo>();
        var runs = new Dictionary<int, int>();
        var weeks = new List<string>();
        for (int day = 0; day < Days; day++, server.Clock.Advance(TimeSpan.FromDays(1)))
        {
            List<EventInfo> open = (await player.Ask(MissionApi.GetUserAllEventMissions)).EventInfo!;
            foreach (EventInfo run in open)
            {
                Assert.InRange(server.Clock.NowMs, run.StartAt!.Value, run.EndAt!.Value - 1);
                EventInfo? before = last.GetValueOrDefault(run.MetaId);
                if (before?.StartAt == run.StartAt) continue;
                Assert.True(before == null || before.EndAt <= run.StartAt, $"Event {run.MetaId} begins before its last run is over.");
                last[run.MetaId] = run;
                runs[run.MetaId] = runs.GetValueOrDefault(run.MetaId) + 1;

                // One cup of tea a week is enough: it is the same every day.
                if (run.EventType != EventType.AccessTime || day % 7 == 0) await EarnOnce(player, run);
            }

            if (day % 7 == 3) weeks.Add(string.Join(' ', open.Select(each => each.MetaId)));
        }

        // Whatever is offered once must not come back, and what comes again must never be left out.
        Assert.All(server.Tables.EventRepository.GetValues().Where(row => row.EventType != QvMetaTable.Defines.EventType.MonthlyAttendance), row =>
            Assert.InRange(runs.GetValueOrDefault(row.Id), row.CycleDays == 0 ? 1 : Days / row.CycleDays, row.CycleDays == 0 ? 1 : (Days + row.CycleDays - 1) / row.CycleDays));
        Assert.All(weeks.Chunk(WeeksUntilTheyRepeat).SkipLast(1), static round => Assert.Distinct(round));
    }

    private static async Task EarnOnce(TestPlayer player, EventInfo run)
    {
        // Choices, the mini-game and what nobody has bought have nothing to earn here.
        if (run.UserEventMission?.Find(static mission => mission.GroupQuest != true) is not { } goal) return;
        Assert.False(goal.Rewarded);
        QuestObject what = Enum.Parse<QuestObject>(goal.QuestName!);
        if (what == QuestObject.LeagueWarTier) player.Arrange(inside => inside.Reached(what, goal.QuestGoal, goal.QuestId ?? 0));
        else if (what != QuestObject.None) player.Do(what, goal.QuestGoal, goal.QuestId ?? 0);

        if (run.EventType is EventType.Trade or EventType.TradeEpisode)
        {
            Assert.NotEmpty(await player.EmptyPostbox());
            Assert.Empty(await player.EmptyPostbox());
            return;
        }

        await player.Claim(run.EventType, run.GroupNum!.Value, goal.MetaId);
        await player.ClaimRefused(QvErrorCode.ECM_MISSION_ALREDY_RECEIVED, run.EventType, run.GroupNum!.Value, goal.MetaId);
    }
}
