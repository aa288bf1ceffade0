namespace QvApiModels.Logs.Mq.Mission;

/// <summary>A message of the mission service for the log queue.</summary>
public sealed class MissionLogRequest : BaseMissionLog
{
    public override int TypeCode => LogType.SAVE_MISSION_LOG;

    public string? Object { get; set; }
    public string? ObjectId { get; set; }
    public string? ObjectValue { get; set; }
}
