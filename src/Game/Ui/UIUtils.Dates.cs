using Game.Services;
using Game.Services.Texts;

namespace Game.Ui;

/// <content>Dates, in the player's own time zone, and lengths of time.</content>
public static partial class UIUtils
{
    public static DateTime GetDateTimeByMilliseconds(long milliseconds) => Util.ToUtcDateTimeMilliseconds(milliseconds).ToLocalTime();

    /// <summary>Until when something can be traded.</summary>
    public static string GetEventTradeDateTimeString(DateTime date) =>
        LocalText.GetStringFormat("Event_TradeShop_Bg_Dec", WriteDate("Common_Remaining_Time_Y_M_D_H_M", date));

    /// <summary>Until when something is on sale.</summary>
    public static string GetDateTimeString(DateTime date) => WriteDate("Pacakge_Shop_SaleEnd_Format", date);

    /// <summary>Only the day.</summary>
    public static string GetDayString(DateTime date) => WriteDate("Common_Date_Y_M_D", date);

    /// <summary>What an item gives, in one unit: "45m", "2h".</summary>
    public static string GetItemTimeString(int minutes, bool isRemainingTxt = false) =>
        minutes < 60 ? Remaining("Minute", isRemainingTxt, minutes) : Remaining("Hour", isRemainingTxt, minutes / 60);

    /// <summary>"45m", "2h", "2h 5m".</summary>
    public static string GetTimeString(int minutes, bool isRemainingTxt = false) =>
        minutes < 60 || minutes % 60 == 0 ? GetItemTimeString(minutes, isRemainingTxt) : Remaining("Hour_Minute", isRemainingTxt, minutes / 60, minutes % 60);

    private static string WriteDate(string key, DateTime date)
    {
        date = date.ToLocalTime();
        return LocalText.GetStringFormat(key, date.Year, date.Month, date.Day, date.Hour, date.Minute);
    }
}
