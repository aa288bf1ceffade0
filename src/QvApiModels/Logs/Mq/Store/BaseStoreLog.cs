namespace QvApiModels.Logs.Mq.Store;

/// <summary>What all log messages of the store service share. Each kind overrides the type code with its own.</summary>
public class BaseStoreLog
{
    public virtual int TypeCode { get; set; }
    public long UserId { get; set; }
    public int Region { get; set; }
    public string? TransactionId { get; set; }
    public string? TraceId { get; set; }
    public long RequestedAt { get; set; }
}
