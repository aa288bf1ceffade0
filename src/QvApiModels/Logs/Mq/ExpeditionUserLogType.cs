namespace QvApiModels.Logs.Mq;

/// <summary>Codes in the expedition service's log messages.</summary>
public enum ExpeditionUserLogType
{
    START = 0,
    GIVE_UP = 1,
    COMPLETE = 2,
    QUICK_COMPLETE = 3,
}
