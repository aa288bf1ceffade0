/*
 * Records the levels of one hero after a change, with separate ids for the trace, the user
 * transaction and the inventory transaction.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class HeroInfoLog
{
    public long UserId { get; set; }
    public string? RangeKey { get; set; }
    public long LogFiredAt { get; set; }
    public long Ttl { get; set; }
    public long SlotId { get; set; }
    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    /// <summary>
    /// Null until set, as is EquipmentLevels, so readers must allow for null as well as empty.
    /// </summary>
    public List<int>? SkillLevels { get; set; }
    public List<int>? EquipmentLevels { get; set; }
    public string? LogTraceId { get; set; }
    public string? UserTransactionId { get; set; }
    public string? InventoryTransactionId { get; set; }
    public short Reason { get; set; }
}
