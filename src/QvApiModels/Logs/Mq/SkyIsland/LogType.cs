namespace QvApiModels.Logs.Mq.SkyIsland;

/// <summary>The type codes of the sky island service's log messages.</summary>
public static class LogType
{
    public const int PREPARE = 1;
    public const int CONTINUE = 2;
    public const int CLEAR = 3;
    public const int FAIL = 4;
}
