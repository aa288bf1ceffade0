namespace QvApiModels.Logs.Mq.Hero;

/// <summary>The type codes of the hero service's log messages.</summary>
public static class LogType
{
    public const int ADD_HERO = 1;
    public const int DELETE_HERO = 2;
    public const int ADD_COSTUME = 3;
    public const int DELETE_COSTUME = 4;
    public const int HERO_INFO_CHANGE = 5;
}
