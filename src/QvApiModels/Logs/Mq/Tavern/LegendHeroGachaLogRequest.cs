/*
 * Carries one legend hero gacha request; the ceiling data sits in the entries, not on the message.
 */
namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>A message of the tavern service for the log queue.</summary>
public sealed class LegendHeroGachaLogRequest : BaseTavernLog
{
    /// <summary>
    /// Reads as 3, whatever the inherited setter stored.
    /// </summary>
    public override int TypeCode => LogType.LEGEND_HERO_GACHA;

    public long UserId { get; set; }
    public string? TraceId { get; set; }
    public string? TransactionId { get; set; }
    public List<LegendHeroGacha>? LegendHeroGachas { get; set; }
    public int GachaTypeId { get; set; }
    public int GachaAmount { get; set; }
    public long RequestedAt { get; set; }
}
