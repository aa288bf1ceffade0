namespace QvApiModels.Logs.Mq.IngameVerifier;

/// <summary>What all log messages of the verification service share. Each kind overrides the type code with its own.</summary>
public class BaseIngameVerifyLog
{
    public virtual int TypeCode { get; set; }
    public long UserId { get; set; }
    public string? TransactionId { get; set; }
    public string? TraceId { get; set; }
    public long RequestedAt { get; set; }
}
