namespace QvApiModels.Logs.Mq.SkyIsland;

/// <summary>A message of the sky island service for the log queue.</summary>
public sealed class SkyIslandFailLogRequest : BaseSkyIslandLog
{
    public override int TypeCode => LogType.FAIL;

    public int StageId { get; set; }
    public List<long>? CursedHeroMetaIds { get; set; }
    public List<int>? CursedAmounts { get; set; }
}
