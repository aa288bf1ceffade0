namespace QvApiModels.Logs.Mq.Hero;

/// <summary>A message of the hero service for the log queue.</summary>
public sealed class HeroInfoChangeLogRequest : BaseHeroLog
{
    public override int TypeCode => LogType.HERO_INFO_CHANGE;

    public long UserId { get; set; }
    public string? TraceId { get; set; }
    public string? UserTransactionId { get; set; }
    public string? InventoryTransactionId { get; set; }
    public short Reason { get; set; }
    public List<HeroInfo>? HeroInfos { get; set; }
    public long LogFiredAt { get; set; }
}
