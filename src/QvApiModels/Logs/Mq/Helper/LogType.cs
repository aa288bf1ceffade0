namespace QvApiModels.Logs.Mq.Helper;

/// <summary>The type codes of the helper service's log messages.</summary>
public static class LogType
{
    public const int ADD_HELPER = 1;
    public const int DELETE_HELPER = 2;
}
