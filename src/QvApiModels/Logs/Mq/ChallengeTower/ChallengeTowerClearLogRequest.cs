namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>A message of the challenge tower service for the log queue.</summary>
public sealed class ChallengeTowerClearLogRequest : BaseChallengeTowerLog
{
    public override int TypeCode => LogType.CHALLENGE_TOWER_CLEAR;

    public int StageId { get; set; }
    public int ClearCount { get; set; }
    public ChallengeTowerClearExtra? Extra { get; set; }
}
