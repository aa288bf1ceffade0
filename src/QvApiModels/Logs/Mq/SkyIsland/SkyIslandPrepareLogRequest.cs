namespace QvApiModels.Logs.Mq.SkyIsland;

/// <summary>A message of the sky island service for the log queue.</summary>
public sealed class SkyIslandPrepareLogRequest : BaseSkyIslandLog
{
    public override int TypeCode => LogType.PREPARE;

    public int StageId { get; set; }
}
