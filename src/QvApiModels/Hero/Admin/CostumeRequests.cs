using QvApiModels.Inventory.Private;

namespace QvApiModels.Hero.Admin;

/// <summary>Holds the records nested in it.</summary>
public static class CostumeRequests
{
    /// <summary>Sent to the hero service by an administration tool.</summary>
    public sealed class AddCostume
    {
        public long UserId { get; set; }
        public string? TransactionId { get; set; }
        public List<int>? CostumeMetaIds { get; set; }
        public TransactionReason Reason { get; set; }
    }

    /// <summary>Sent to the hero service by an administration tool.</summary>
    public sealed class RemoveCostume
    {
        public long UserId { get; set; }
        public string? TransactionId { get; set; }
        public List<long>? SlotIds { get; set; }
        public TransactionReason Reason { get; set; }
    }
}
