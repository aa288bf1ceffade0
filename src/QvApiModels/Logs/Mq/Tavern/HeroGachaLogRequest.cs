/*
 * Carries one hero gacha request, with ceiling counts for the message as a whole.
 */
namespace QvApiModels.Logs.Mq.Tavern;

/// <summary>A message of the tavern service for the log queue.</summary>
public sealed class HeroGachaLogRequest : BaseTavernLog
{
    /// <summary>
    /// Reads as 1, a code that is unique only within the tavern's own LogType.
    /// </summary>
    public override int TypeCode => LogType.HERO_GACHA;

    public long UserId { get; set; }
    public string? TraceId { get; set; }
    public string? TransactionId { get; set; }
    public int GachaTypeId { get; set; }
    public int GachaAmount { get; set; }
    public List<Hero>? Heroes { get; set; }
    public int HeroCeilingCount { get; set; }
    public int HeroCeilingMaxCount { get; set; }
    public long RequestedAt { get; set; }
}
