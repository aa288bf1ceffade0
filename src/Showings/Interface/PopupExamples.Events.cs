using Game.Features.Events;
using Game.Ui;
using Game.Ui.Popups;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <content>The page of events.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Events() => new()
    {
        [PopupId.Event] = static _ => OpenEvent(EventType.MonthlyAttendance),
        [PopupId.EventMonthlyAttendanceRewardInfo] = static _ =>
        {
            OpenEvent(EventType.MonthlyAttendance);
            ContentBase.OfScene<EventContent>().OnRewardInfo();
        },
    };

    /// <summary>The page of an event of this kind, in the middle of its run.</summary>
    internal static void OpenEvent(EventType type)
    {
        ExamplePlayer.FillEvents();
        ContentBase.OfScene<EventContent>().Open(Game.Shell.GameService.Instance.MetaTableManager.EventRepository.GetEventData(type)!.Id);
    }
}
