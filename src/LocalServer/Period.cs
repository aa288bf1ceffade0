namespace LocalServer;

/// <summary>A stretch of time in Unix milliseconds. It holds its start, but not its end.</summary>
internal readonly record struct Period(long Start, long End)
{
    /// <summary>It ends in 2099, which the screens take for "no end".</summary>
    public static Period Always { get; } = new(0, Calendar.StartOfMonth((2099 * 12) + 11));

    public static Period OfDay(int day) => new(Calendar.StartOfDay(day), Calendar.StartOfDay(day + 1));

    public static Period OfWeeks(int firstWeek, int weeks = 1) => new(Calendar.StartOfWeek(firstWeek), Calendar.StartOfWeek(firstWeek + weeks));

    public static Period OfMonth(int month) => new(Calendar.StartOfMonth(month), Calendar.StartOfMonth(month + 1));

    public bool Holds(long time) => Start <= time && time < End;
}
