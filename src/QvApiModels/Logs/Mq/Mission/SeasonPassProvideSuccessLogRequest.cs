namespace QvApiModels.Logs.Mq.Mission;

/// <summary>A message of the mission service for the log queue.</summary>
public sealed class SeasonPassProvideSuccessLogRequest : BaseMissionLog
{
    public override int TypeCode => LogType.SEASON_PASS_PROVIDE_SUCCESS;

    public int SeasonPassId { get; set; }
}
