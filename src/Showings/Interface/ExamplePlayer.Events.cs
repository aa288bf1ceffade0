/*
 * Fills the event manager with a running month of attendance and with the list events, each ending
 * four days from now. The rows and goals come from the game's tables, so those must be loaded.
 * Calling it again sends new responses, which is how the event page examples get a clean start
 * before they change one event.
 */
using Game.Services;
using Game.Shell;
using QvApiModels.Attendance;
using QvApiModels.Event;
using QvApiModels.Event.Enums;
using QvMetaTable.Tables;
using EventPopupType = QvMetaTable.Defines.EventPopupType;

namespace Showings.Interface;

/// <content>Events in the middle of their run.</content>
internal static partial class ExamplePlayer
{
    private const long FourDays = 4 * 86_400_000;

    /// <summary>
    /// Needs at least one monthly attendance row, as the first is used.
    /// </summary>
    public static void FillEvents()
    {
        var game = GameService.Instance;
        long end = Util.GetCurrentTimeStampMilliseconds() + FourDays;
        var month = game.MetaTableManager.EventMonthlyAttendanceRepository.GetValues()[0];
        // Eleven days attended but only the first nine rewards taken leaves two to collect. The
        // expiry here is in seconds, hence the division by 1000, while the event ends below stay
        // in milliseconds.
        game.DataManager.Event.SetAttendanceInfoResponse(new AttendanceInfoResponse
        {
            AttendanceId = month.Id,
            AttendanceCnt = 11,
            AttendanceRewardIds = [.. game.MetaTableManager.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(month.RewardGroupNum).Take(9).Select(static day => day.Id)],
            AttendanceExpireTime = end / 1000,
        });
        // Events whose group has no contents get null missions, because the null check in
        // MissionsOf skips its whole chain.
        game.DataManager.Event.OnResEventInfo(new EventInfoResponse
        {
            EventInfo = [.. game.MetaTableManager.EventRepository.GetValues().Where(static row => row.EventPopupType == EventPopupType.List).Select(row => new EventInfo
            {
                MetaId = row.Id,
                EventType = (EventType)row.EventType,
                OrderNum = row.OrderNum,
                GroupNum = row.GroupNum,
                EndAt = end,
                UserEventMission = MissionsOf(row),
            })],
        });
    }

    /// <summary>The first was taken, the next two wait, the others are on their way.</summary>
    private static List<EventMission>? MissionsOf(EventData row) => GameService.Instance.MetaTableManager.EventContentsRepository.GetGroupDatas(row.GroupNum)?
        .Select(static (goal, i) => new EventMission
        {
            MetaId = goal.Id,
            QuestGoal = goal.QuestObjectValue,
            QuestScore = i < 3 ? goal.QuestObjectValue : 0,
            Rewarded = i == 0,
            RewardMetaId = goal.RewardId,
        }).ToList();
}
