/*
 * Carries one helper gacha request with its list of entries.
 */
namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>A message of the tavern service for the log queue.</summary>
public sealed class HelperGachaLogRequest : BaseTavernLog
{
    /// <summary>
    /// Reads as 2 even after an assignment through the inherited setter, because only the getter is
    /// overridden.
    /// </summary>
    public override int TypeCode => LogType.HELPER_GACHA;

    public long UserId { get; set; }
    public string? TraceId { get; set; }
    public string? TransactionId { get; set; }
    public List<HelperGacha>? HelperGachas { get; set; }
    public int GachaTypeId { get; set; }
    public int GachaAmount { get; set; }
    public int HelperId { get; set; }
    public long RequestedAt { get; set; }
}
