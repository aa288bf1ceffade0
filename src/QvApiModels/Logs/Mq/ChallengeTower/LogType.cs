namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>The type codes of the challenge tower service's log messages.</summary>
public static class LogType
{
    public const int CHALLENGE_TOWER_PREPARE = 1;
    public const int CHALLENGE_TOWER_CONTINUE = 2;
    public const int CHALLENGE_TOWER_CLEAR = 3;
    public const int CHALLENGE_TOWER_FAIL = 4;
    public const int CHALLENGE_TOWER_CONQUER = 5;
    public const int CHALLENGE_TOWER_SEASON_RANK_RESULT = 6;
}
