/*
 * Stores one legend gacha result, joining values found on LegendHeroGachaLogRequest with those of
 * a single LegendHeroGacha entry. Times are plain numbers here, unlike the DateTimeOffset values
 * in the other two tavern rows.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class TavernLegendGachaLog
{
    public long UserId { get; set; }
    public string? RangeKey { get; set; }
    public int GachaTypeId { get; set; }
    public int GachaAmount { get; set; }
    public int GachaGroupId { get; set; }
    public int GachaNum { get; set; }
    public int RewardType { get; set; }
    public int MetaId { get; set; }
    public int Amount { get; set; }
    public bool IsCeiling { get; set; }
    public int CeilingCount { get; set; }
    public string? LogTraceId { get; set; }
    public string? TransactionId { get; set; }
    public long Ttl { get; set; }
    public long LogFiredAt { get; set; }
}
