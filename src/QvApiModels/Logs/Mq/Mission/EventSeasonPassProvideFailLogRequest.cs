namespace QvApiModels.Logs.Mq.Mission;

/// <summary>A message of the mission service for the log queue.</summary>
public sealed class EventSeasonPassProvideFailLogRequest : BaseMissionLog
{
    public override int TypeCode => LogType.EVENT_SEASON_PASS_PROVIDE_FAIL;

    public int FailReason { get; set; }
}
