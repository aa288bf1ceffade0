/*
 * Records one challenge tower event of a user at a stage.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class ChallengeTowerUserLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public int Type { get; set; }
    public string? TransactionId { get; set; }
    public int StageId { get; set; }
    /// <summary>
    /// Nullable, so a row without a clear count stays distinct from a count of 0.
    /// </summary>
    public int? ClearCount { get; set; }
    public string? Extra { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
