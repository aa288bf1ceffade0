/*
 * Records one sky island event of a user at a stage.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class SkyIslandUserLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public int Type { get; set; }
    public string? TransactionId { get; set; }
    public int StageId { get; set; }
    /// <summary>
    /// Text here, but a list of numbers in SkyIslandClearLogRequest and SkyIslandFailLogRequest, so
    /// values must be converted between them.
    /// </summary>
    public string? CursedHeroMetaIds { get; set; }
    public string? CursedAmounts { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
