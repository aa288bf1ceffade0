namespace QvApiModels.Logs.Mq.Store;

/// <summary>The type codes of the store service's log messages.</summary>
public static class LogType
{
    public const int PURCHASE_DONE = 1;
    public const int PURCHASE_ERROR = 2;
}
