/*
 * Records a guild's move from one war status and season to another.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildWarStatusLog
{
    public int PKey { get; set; }
    public long GuildId { get; set; }
    public string? LogTxId { get; set; }
    public string? PrevStatus { get; set; }
    public string? CurrentStatus { get; set; }
    /// <summary>
    /// Equal to CurrentSeason when only the status changed, so compare both pairs to see what
    /// moved.
    /// </summary>
    public long PrevSeason { get; set; }
    public long CurrentSeason { get; set; }
    public string? LogExtraInfo { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
