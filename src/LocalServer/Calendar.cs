namespace LocalServer;

/// <summary>Days, weeks and months as running numbers. A day begins at midnight UTC, a week on Monday. Times are Unix milliseconds.</summary>
internal static class Calendar
{
    public const long Second = 1000;
    public const long Minute = 60 * Second;
    public const long Hour = 60 * Minute;
    public const long Day = 24 * Hour;
    public const long Week = 7 * Day;

    // Unix time began on a Thursday.
    private const long FirstMonday = -3 * Day;

    public static int DayOf(long time) => (int)(time / Day);

    public static long StartOfDay(int day) => day * Day;

    public static int WeekOf(long time) => (int)((time - FirstMonday) / Week);

    public static long StartOfWeek(int week) => (week * Week) + FirstMonday;

    public static int MonthOf(long time)
    {
        DateTime date = DateOf(time);
        return (date.Year * 12) + date.Month - 1;
    }

    public static long StartOfMonth(int month) => new DateTimeOffset(month / 12, (month % 12) + 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    /// <summary>Whose turn it is in this week, season or the like, when so many take turns. The first ones of 1970 ask for those before, which have negative numbers.</summary>
    public static int TurnOf(long number, int count) => (int)(((number % count) + count) % count);

    public static DateTime DateOf(long time) => DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime;

    /// <summary>A date of the tables, which are all UTC.</summary>
    public static long TimeOf(DateTime date) => new DateTimeOffset(date.Ticks, TimeSpan.Zero).ToUnixTimeMilliseconds();
}
