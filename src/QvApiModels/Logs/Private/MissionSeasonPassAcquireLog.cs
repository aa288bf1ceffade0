namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class MissionSeasonPassAcquireLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public bool Success { get; set; }
    public string? TransactionId { get; set; }
    public int SeasonPassId { get; set; }
    public short FailPoint { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
