namespace QvApiModels.Logs.Mq.Hero;

/// <summary>A message of the hero service for the log queue.</summary>
public sealed class DeleteHeroLogRequest : BaseHeroLog
{
    public override int TypeCode => LogType.DELETE_HERO;

    public long UserId { get; set; }
    public string? TraceId { get; set; }
    public string? TransactionId { get; set; }
    public short Reason { get; set; }
    public List<int>? MetaIds { get; set; }
    public long RequestedAt { get; set; }
}
