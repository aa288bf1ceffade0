using Game.Data;
using Game.Features.Events;
using Game.Shell;
using Game.Ui;
using QvApiModels.Event;
using QvMetaTable.Defines;

namespace Game.Showings.Interface;

/// <summary>Events at the door, after two days.</summary>
internal static class EventExamples
{
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["WelcomeWeek"] = static _ => Show(EventType.WeeklyAttendance),
        ["EveningTales"] = static _ => Show(EventType.WeeklyAttendanceStory),
        ["Pantry"] = static _ => Show(EventType.PaymentAttendance),
    };

    private static void Show(EventType type)
    {
        var tables = GameService.Instance.MetaTableManager;
        var row = tables.EventRepository.GetEventData(type)!;
        var info = new EventInfoData(row)
        {
            UserEventMission = [.. tables.EventWeeklyAttendanceRepository.GetGroupDatas(row.GroupNum)!.Take(3)
                .Select(static day => new EventMission { MetaId = day.Id, QuestGoal = day.AttendanceDay, QuestScore = 3, Rewarded = day.AttendanceDay < 3, RewardMetaId = day.RewardId })],
        };
        ContentBase.OfScene<EventBannerContent>().Show([info]);
    }
}
