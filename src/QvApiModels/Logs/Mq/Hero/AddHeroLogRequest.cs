namespace QvApiModels.Logs.Mq.Hero;

/// <summary>A message of the hero service for the log queue.</summary>
public sealed class AddHeroLogRequest : BaseHeroLog
{
    public override int TypeCode => LogType.ADD_HERO;

    public long UserId { get; set; }
    public string? TraceId { get; set; }
    public string? TransactionId { get; set; }
    public short Reason { get; set; }
    public List<int>? MetaIds { get; set; }
    public long RequestedAt { get; set; }
}
