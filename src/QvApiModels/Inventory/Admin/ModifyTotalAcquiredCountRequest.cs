namespace QvApiModels.Inventory.Admin;

/// <summary>Sent to the inventory service by an administration tool.</summary>
public sealed class ModifyTotalAcquiredCountRequest
{
    public long UserId { get; set; }
    public long SlotId { get; set; }
    public long TotalAcquiredCount { get; set; }
}
