namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>A message of the challenge tower service for the log queue.</summary>
public sealed class ChallengeTowerContinueLogRequest : BaseChallengeTowerLog
{
    public override int TypeCode => LogType.CHALLENGE_TOWER_CONTINUE;

    public int StageId { get; set; }
}
