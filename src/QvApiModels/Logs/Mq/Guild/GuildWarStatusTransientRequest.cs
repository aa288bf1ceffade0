/*
 * Reports a guild's move between two statuses, pairing the previous and current season with them
 * so that a change across seasons can be expressed.
 */
namespace QvApiModels.Logs.Mq.Guild;

/// <summary>A message of the guild service for the log queue.</summary>
public sealed class GuildWarStatusTransientRequest : BaseGuildLog
{
    public override int TypeCode => LogType.STATUS_TRANSIENT;

    public long GuildId { get; set; }
    /// <summary>
    /// Statuses are nullable text, so this type does not restrict them to a fixed set.
    /// </summary>
    public string? PrevStatus { get; set; }
    public string? CurrentStatus { get; set; }
    public long PrevSeason { get; set; }
    public long CurrentSeason { get; set; }
    public string? ExtraInfo { get; set; }

    public override string ToString() => TextForm.WithBlanks(
        this, nameof(GuildId), nameof(PrevStatus), nameof(CurrentStatus), nameof(TraceId), nameof(RequestedAt), nameof(PrevSeason),
        nameof(CurrentSeason), nameof(ExtraInfo));
}
