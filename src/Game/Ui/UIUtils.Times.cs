using Game.Services;
using Game.Services.Texts;

namespace Game.Ui;

/// <content>Remaining times. Days and hours count as a whole, so that nothing is lost between two units.</content>
public static partial class UIUtils
{
    /// <summary>Two units down to the second: "1d 4h", "3h 12m", "4m 9s". The end is given in Unix milliseconds.</summary>
    public static string GetRestTimeAtStringCommonFormat(long endMs)
    {
        var left = Util.GetTimeMs(endMs);
        if (left.TotalDays >= 1) return Remaining("Day_Hour", false, left.Days, left.Hours);
        if (left.TotalHours >= 1) return Remaining("Hour_Minute", false, left.Hours, left.Minutes);
        return Remaining("Minute_Second", false, left.Minutes, left.Seconds);
    }

    /// <summary>"26:04:09", in the words of the language.</summary>
    public static string GetRestTimeAtString(long endMs)
    {
        var left = Util.GetTimeMs(endMs);
        return LocalText.GetStringFormat("Common_Remaining_Time_Format_Txt", ((int)left.TotalHours).ToString("D2"), left.Minutes.ToString("D2"), left.Seconds.ToString("D2"));
    }

    public static bool IsValidRestTime(long endMs) => Util.GetTimeMs(endMs) > TimeSpan.Zero;

    /// <summary>As exact as it can be: hours come with minutes and seconds.</summary>
    public static string GetRemainingDateString(TimeSpan left, bool isRemainingTxt = false)
    {
        if (left.Days >= 1) return left.Hours > 0 ? Remaining("Day_Hour", isRemainingTxt, left.Days, left.Hours) : Remaining("Day", isRemainingTxt, left.Days);
        if (left.Hours > 0) return Remaining("Hour_Minute_Second", isRemainingTxt, left.Hours, left.Minutes, left.Seconds);
        return left.Minutes > 0 ? Remaining("Minute_Second", isRemainingTxt, left.Minutes, left.Seconds) : Remaining("Second", isRemainingTxt, left.Seconds);
    }

    /// <summary>Two units.</summary>
    public static string GetRemainingDateString2(TimeSpan left, bool isRemainingTxt = false)
    {
        if (left.Days >= 1) return Remaining("Day_Hour", isRemainingTxt, left.Days, left.Hours);
        if (left.Hours >= 1) return Remaining("Hour_Minute", isRemainingTxt, left.Hours, left.Minutes);
        return left.Minutes >= 1 ? Remaining("Minute_Second", isRemainingTxt, left.Minutes, left.Seconds) : Remaining("Second", isRemainingTxt, left.Seconds);
    }

    /// <summary>One unit, down to the minute.</summary>
    public static string GetRemainingDateString3(TimeSpan left, bool isRemainingTxt = false)
    {
        if (left.Days >= 1) return Remaining("Day", isRemainingTxt, left.Days);
        return left.Hours >= 1 ? Remaining("Hour", isRemainingTxt, left.Hours) : Remaining("Minute", isRemainingTxt, left.Minutes);
    }

    /// <summary>Hours, however many, or minutes.</summary>
    public static string GetRemainingDateStringTotalHours(TimeSpan left, bool isRemainingTxt = false) => left.TotalHours >= 1
        ? Remaining("Hour", isRemainingTxt, (int)left.TotalHours)
        : Remaining("Minute", isRemainingTxt, left.Minutes);

    public static string GetRemainingTimeHourMinuteOrMinuteSecond(TimeSpan left, bool isRemainingTxt = false) => left.TotalHours >= 1
        ? Remaining("Hour_Minute", isRemainingTxt, (int)left.TotalHours, left.Minutes)
        : Remaining("Minute_Second", isRemainingTxt, left.Minutes, left.Seconds);
}
