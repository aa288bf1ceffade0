namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>A message of the challenge tower service for the log queue.</summary>
public sealed class ChallengeTowerSeasonRankResultLogRequest : BaseChallengeTowerLog
{
    public override int TypeCode => LogType.CHALLENGE_TOWER_SEASON_RANK_RESULT;

    public ChallengeTowerSeasonRankResultExtra? Extra { get; set; }
}
