/*
 * Opens event screens with player progress computed from the game's own tables. Attendance events
 * and the season pass get a hand-built EventInfoData, shown as the only entry of the banner
 * content, without going through the event manager. The other entries go to
 * PopupExamples.OpenEvent or open the event content directly. The tables must be loaded first,
 * since a missing row or group is not handled.
 */
using Game.Data;
using Game.Features.Events;
using Game.Shell;
using Game.Ui;
using QvApiModels.Event;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <summary>Events at the door, after two days, and those of the page.</summary>
internal static class EventExamples
{
    /// <summary>
    /// PantryShut passes zero days and so gets an empty mission list; the other attendance entries
    /// keep the default of three.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["WelcomeWeek"] = static _ => Show(EventType.WeeklyAttendance),
        ["EveningTales"] = static _ => Show(EventType.WeeklyAttendanceStory),
        ["Pantry"] = static _ => Show(EventType.PaymentAttendance),
        ["PantryShut"] = static _ => Show(EventType.PaymentAttendance, days: 0),
        ["KiteFestival"] = static _ => ShowPass(isBought: true),
        ["LanternRoad"] = static _ => PopupExamples.OpenEvent(EventType.Achievement),
        ["TeaTime"] = static _ => PopupExamples.OpenEvent(EventType.AccessTime),
        ["LeagueLadder"] = static _ => PopupExamples.OpenEvent(EventType.LeagueWarTier),
        ["NoEvents"] = static _ => ContentBase.OfScene<EventContent>().Open(0),
        ["Partner"] = static _ => PopupExamples.OpenEvent(EventType.ChoiceGroup),
    };

    /// <summary>
    /// Shows the season pass with 760 points and the first six free rewards taken. No paid reward
    /// is taken, whether or not the pass is bought, so isBought changes UsingPass alone.
    /// </summary>
    internal static void ShowPass(bool isBought)
    {
        var tables = GameService.Instance.MetaTableManager;
        var row = tables.EventRepository.GetEventData(EventType.EventSeasonPass)!;
        var steps = tables.EventSeasonPassRewardRepository.GetGroupDatas(row.GroupNum)!;
        // Missions repeat in blocks of eight: the first is done and taken, the second done but not
        // taken, and the other six stand at a third of their goal, rounded down. The end is 147
        // hours away, which is 6 days and 3 hours.
        var info = new EventInfoData(row)
        {
            EndAt = DateTimeOffset.UtcNow.AddHours(147).ToUnixTimeMilliseconds(),
            UserEventMission = [.. tables.EventSeasonPassRepository.GetGroupDatas(row.GroupNum)!
                .Select(static (mission, i) => new EventMission { MetaId = mission.Id, QuestGoal = mission.QuestObjectValue, QuestScore = i % 8 < 2 ? mission.QuestObjectValue : mission.QuestObjectValue / 3, Rewarded = i % 8 < 1 })],
            EventSeasonPasses = new EventSeasonPass { GroupNum = row.GroupNum, UsingPass = isBought, SeasonPoint = 760, FreeRewarded = [.. steps.Take(6).Select(static step => step.Id)], PaidRewarded = [] },
        };
        ContentBase.OfScene<EventBannerContent>().Show([info], isAskedFor: true);
    }

    /// <summary>
    /// Takes the first rows of the attendance group as the days reached. With three rows for days 1
    /// to 3, days 1 and 2 are taken and day 3 has met its goal but still waits. The score is 3
    /// whatever the value of days.
    /// </summary>
    private static void Show(EventType type, int days = 3)
    {
        var tables = GameService.Instance.MetaTableManager;
        var row = tables.EventRepository.GetEventData(type)!;
        var info = new EventInfoData(row)
        {
            EndAt = DateTimeOffset.UtcNow.AddHours(147).ToUnixTimeMilliseconds(),
            UserEventMission = [.. tables.EventWeeklyAttendanceRepository.GetGroupDatas(row.GroupNum)!.Take(days)
                .Select(static day => new EventMission { MetaId = day.Id, QuestGoal = day.AttendanceDay, QuestScore = 3, Rewarded = day.AttendanceDay < 3, RewardMetaId = day.RewardId })],
        };
        ContentBase.OfScene<EventBannerContent>().Show([info], isAskedFor: true);
    }
}
