namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class HelperAcquireLog
{
    public long PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public bool Acquired { get; set; }
    public string? TransactionId { get; set; }
    public short Reason { get; set; }
    public int HelperId { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
