namespace QvApiModels.Logs.Mq.SkyIsland;

/// <summary>A message of the sky island service for the log queue.</summary>
public sealed class SkyIslandContinueLogRequest : BaseSkyIslandLog
{
    public override int TypeCode => LogType.CONTINUE;

    public int StageId { get; set; }
}
