namespace QvApiModels.Logs.Mq.Helper;

/// <summary>What all log messages of the helper service share. Each kind overrides the type code with its own.</summary>
public class BaseHelperLog
{
    public virtual int TypeCode { get; set; }
    public long UserId { get; set; }
    public int Region { get; set; }
    public string? TraceId { get; set; }
    public string? TransactionId { get; set; }
    public short Reason { get; set; }
    public long RequestedAt { get; set; }

    public override string ToString() => TextForm.WithCommas(
        this, nameof(TypeCode), nameof(UserId), nameof(TraceId), nameof(TransactionId), nameof(Reason), nameof(RequestedAt));
}
