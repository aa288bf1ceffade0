namespace QvApiModels.Logs.Mq.Advent;

/// <summary>The type codes of the advent service's log messages.</summary>
public static class LogType
{
    public const int ADVENT_SCOUTING_QUEST = 1;
}
