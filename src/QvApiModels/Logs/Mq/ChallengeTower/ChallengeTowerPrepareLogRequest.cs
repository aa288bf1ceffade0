namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>A message of the challenge tower service for the log queue.</summary>
public sealed class ChallengeTowerPrepareLogRequest : BaseChallengeTowerLog
{
    public override int TypeCode => LogType.CHALLENGE_TOWER_PREPARE;

    public int StageId { get; set; }
    public int ClearCount { get; set; }
}
