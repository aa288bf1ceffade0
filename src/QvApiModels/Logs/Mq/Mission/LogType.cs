/*
 * Numbers the mission messages from 1 to 7; each provide or trade outcome has its own success and
 * failure code, for example 5 and 6 for item trades.
 */
namespace QvApiModels.Logs.Mq.Mission;

/// <summary>The type codes of the mission service's log messages.</summary>
public static class LogType
{
    public const int SEASON_PASS_PROVIDE_SUCCESS = 1;
    public const int SEASON_PASS_PROVIDE_FAIL = 2;
    public const int EVENT_SEASON_PASS_PROVIDE_SUCCESS = 3;
    public const int EVENT_SEASON_PASS_PROVIDE_FAIL = 4;
    public const int EVENT_TRADE_SHOP_ITEM_TRADE_SUCCESS = 5;
    public const int EVENT_TRADE_SHOP_ITEM_TRADE_FAIL = 6;
    public const int SAVE_MISSION_LOG = 7;
}
