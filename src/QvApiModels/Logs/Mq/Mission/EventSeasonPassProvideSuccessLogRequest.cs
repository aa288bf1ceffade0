namespace QvApiModels.Logs.Mq.Mission;

/// <summary>A message of the mission service for the log queue.</summary>
public sealed class EventSeasonPassProvideSuccessLogRequest : BaseMissionLog
{
    public override int TypeCode => LogType.EVENT_SEASON_PASS_PROVIDE_SUCCESS;

    public int GroupNum { get; set; }
}
