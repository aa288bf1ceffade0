namespace QvApiModels.Logs.Mq.Campaign;

/// <summary>The type codes of the campaign service's log messages.</summary>
public static class LogType
{
    public const int PREPARE = 1;
    public const int CLEAR = 2;
    public const int FAIL = 3;
}
