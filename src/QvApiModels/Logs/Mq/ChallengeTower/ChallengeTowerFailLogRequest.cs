namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>A message of the challenge tower service for the log queue.</summary>
public sealed class ChallengeTowerFailLogRequest : BaseChallengeTowerLog
{
    public override int TypeCode => LogType.CHALLENGE_TOWER_FAIL;

    public int StageId { get; set; }
}
