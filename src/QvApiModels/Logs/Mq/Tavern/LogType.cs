namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>The type codes of the tavern service's log messages.</summary>
public static class LogType
{
    public const int HERO_GACHA = 1;
    public const int HELPER_GACHA = 2;
    public const int LEGEND_HERO_GACHA = 3;
}
