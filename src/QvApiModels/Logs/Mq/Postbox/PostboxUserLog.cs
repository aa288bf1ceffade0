/*
 * Holds one inbox event; the request supplies the user and region for its whole list.
 */
namespace QvApiModels.Logs.Mq.Postbox;

/// <summary>Travels in <see cref="PostboxUserLogRequest"/>.</summary>
public sealed class PostboxUserLog
{
    public string? LogTxId { get; set; }
    public string? LogType { get; set; }
    public long PostId { get; set; }
    public string? TransactionId { get; set; }
    public string? OriginType { get; set; }
    public string? OriginReasonType { get; set; }
    public DateTimeOffset ExpiresAt { get; set; }
    /// <summary>
    /// Holds JSON text, so the details must be serialized before they are assigned here.
    /// </summary>
    public string? LogExtraInfo { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
}
