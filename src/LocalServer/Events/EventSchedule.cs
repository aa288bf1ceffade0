using LocalServer.Store;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>When events run: again and again by the clock, or once from a day of the account.</summary>
internal static class EventSchedule
{
    /// <summary>The run that holds now, or null.</summary>
    public static Period? PeriodOf(Player player, EventData row)
    {
        int today = player.Call.Today, firstDay = Calendar.DayOf(player.Account.CreatedAt) + row.FromDay;
        if (today < firstDay) return null;

        int monday = Calendar.DayOf(Calendar.StartOfWeek(1));
        int start = row.CycleDays == 0 ? firstDay : today - ((today - monday) % row.CycleDays);
        int days = row.OpenDays > 0 ? row.OpenDays : row.CycleDays;

        // Whoever meets the presents of a run in its middle, new or back at last, has as many days for them as everybody else, but not into the next run.
        if (row.CycleDays > 0 && EventRules.IsAttendance(row.EventType))
        {
            int late = Math.Max(firstDay, MeetingOf(player, row, start)) - start;
            if (late > 0 && late < days) days = Math.Min(days + late, row.CycleDays);
        }

        // Days that were paid for wait for the player.
        bool isEndless = days == 0 || (row is { EventType: EventType.PaymentAttendance, CycleDays: 0 } && IsPaidFor(player, row));
        var period = new Period(Calendar.StartOfDay(start), isEndless ? Period.Always.End : Calendar.StartOfDay(start + days));
        return period.Holds(player.Call.NowMs) ? period : null;
    }

    /// <summary>The day on which the player met the run that began on this day. Today, if they have not met it yet.</summary>
    private static int MeetingOf(Player player, EventData row, int start) =>
        player.State<EventState>().Runs.GetValueOrDefault(row.Id) is { } run && run.Start == Calendar.StartOfDay(start) ? run.FirstDay : player.Call.Today;

    /// <summary>When the run that began at <paramref name="start"/> stops counting, or null if it counts to its end.</summary>
    public static long? MissionEndOf(EventData row, long start) => row.MissionDays > 0 ? start + (row.MissionDays * Calendar.Day) : null;

    public static bool IsPaidFor(Player player, EventData row) =>
        player.Call.Tables.PackageShopRepository.Get(row.PackageShopId) is { } package && new Packages(player).CountOf(package) > 0;
}
