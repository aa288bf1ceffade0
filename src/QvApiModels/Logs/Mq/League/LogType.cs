namespace QvApiModels.Logs.Mq.League;

/// <summary>The type codes of the league service's log messages.</summary>
public static class LogType
{
    public const int TOP_HONOR_LEAGUE_SEARCH_OPPONENT = 1;
    public const int TOP_HONOR_LEAGUE_ELO = 2;
    public const int TOP_HONOR_LEAGUE_PREPARE = 3;
    public const int TOP_HONOR_LEAGUE_RESULT = 4;
    public const int TOP_HONOR_TOURNAMENT_MATCH = 5;
}
