namespace QvApiModels.Logs.Mq.SkyIsland;

/// <summary>A message of the sky island service for the log queue.</summary>
public sealed class SkyIslandClearLogRequest : BaseSkyIslandLog
{
    public override int TypeCode => LogType.CLEAR;

    public int StageId { get; set; }
    public List<long>? CursedHeroMetaIds { get; set; }
    public List<int>? CursedAmounts { get; set; }
}
