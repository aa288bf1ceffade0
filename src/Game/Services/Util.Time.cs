using System.Globalization;
using Game.Shell;
using QvEngine.Routines;

namespace Game.Services;

/// <content>
/// The server's clock, by which all dates of the game go. Each answer of the server sets it anew, so a wrong clock on the player's computer
/// does not matter.
/// </content>
public static partial class Util
{
    /// <summary>So many milliseconds after a moment the server is asked what it has changed: its clock may be a little behind.</summary>
    public const long ClockTolerance = 1000;

    private static readonly DateTime Epoch = DateTime.UnixEpoch;

    private static DateTime? _lastServerTime;

    /// <summary>By how many milliseconds the computer's clock is ahead of the server's.</summary>
    public static long TimeGap { get; private set; }

    /// <summary>What the server lets end in 2099 or later has no end.</summary>
    private static readonly long LastEnd = new DateTimeOffset(2099, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    /// <summary>So far ahead that it never comes, in Unix milliseconds.</summary>
    public static long UnixEndOfTime => 253402300800000;

    public static void SetTimeGap(long serverTime) => SetTimeGap(ToUtcDateTimeMilliseconds(serverTime));

    public static void SetTimeGap(DateTime serverTime) => TimeGap = (long)(DateTime.UtcNow - serverTime).TotalMilliseconds;

    /// <summary>Takes the time from the server's last answer. The sooner after it, the truer.</summary>
    public static void FollowServer()
    {
        if (GameService.Instance.NetworkHandler.Client?.LatestResponseDateTime is not { } answered || answered == _lastServerTime) return;
        SetTimeGap(answered);
        _lastServerTime = answered;
    }

    /// <summary>The time since 1970.</summary>
    public static TimeSpan GetCurrentTimeSpan()
    {
        FollowServer();
        return DateTime.UtcNow - Epoch - TimeSpan.FromMilliseconds(TimeGap);
    }

    public static long GetCurrentTimeStamp() => (long)GetCurrentTimeSpan().TotalSeconds;

    public static long GetCurrentTimeStampMilliseconds() => (long)GetCurrentTimeSpan().TotalMilliseconds;

    public static DateTime GetCurrentDateTime() => Epoch + GetCurrentTimeSpan();

    public static bool IsSameDay(DateTime date) => date.Date == GetCurrentDateTime().Date;

    /// <summary>The next midnight of the server, in Unix seconds.</summary>
    public static long GetNextDayTimeStamp() => (long)(GetCurrentDateTime().Date.AddDays(1) - Epoch).TotalSeconds;

    public static long GetNextDayTimeStampMilliseconds() => GetNextDayTimeStamp() * 1000;

    public static TimeSpan GetRestOfTheDay() => GetCurrentDateTime().Date.AddDays(1) - GetCurrentDateTime();

    public static TimeSpan ToUnixTimeSpan(DateTime date) => date - Epoch;

    /// <summary>Whether something that ends then, in Unix milliseconds, is there for good.</summary>
    public static bool IsForGood(long endMs) => endMs >= LastEnd;

    public static DateTime ToUtcDateTimeMilliseconds(long milliseconds) => Epoch.AddMilliseconds(milliseconds);

    public static DateTime ToUtcDateTimeSeconds(long seconds) => Epoch.AddSeconds(seconds);

    /// <summary>What is left until a time in Unix milliseconds, never below zero.</summary>
    public static TimeSpan GetTimeMs(long endTimeMs) => NotBelowZero(TimeSpan.FromMilliseconds(endTimeMs - GetCurrentTimeStampMilliseconds()));

    /// <summary>What is left until a time in Unix seconds, never below zero.</summary>
    public static TimeSpan GetTimeS(long endTimeS) => NotBelowZero(TimeSpan.FromSeconds(endTimeS - GetCurrentTimeStamp()));

    /// <summary>
    /// Waits for a time in Unix milliseconds. A wait for the seconds that are left would stand still while the computer sleeps, and end that much too late.
    /// </summary>
    public static Wait Until(long timeMs) => Wait.Until(() => GetCurrentTimeStampMilliseconds() >= timeMs);

    /// <summary>"04:59", and "01:04:59" from an hour on.</summary>
    public static string TimeToString(long milliseconds)
    {
        var time = TimeSpan.FromMilliseconds(milliseconds);
        string minutes = time.ToString(@"mm\:ss", CultureInfo.InvariantCulture);
        return time.TotalHours < 1 ? minutes : string.Create(CultureInfo.InvariantCulture, $"{(int)time.TotalHours:D2}:{minutes}");
    }

    /// <summary>The end itself is outside.</summary>
    public static bool ContainsTime(long time, long startTime, long endTime) => startTime <= time && time < endTime;

    /// <inheritdoc cref="ContainsTime(long, long, long)"/>
    public static bool ContainsTime(DateTime time, DateTime startTime, DateTime endTime) => startTime <= time && time < endTime;

    private static TimeSpan NotBelowZero(TimeSpan span) => span < TimeSpan.Zero ? TimeSpan.Zero : span;
}
