using QvApiModels.Inventory.Private;

namespace QvApiModels.Helper.Private;

/// <summary>Sent to the helper service by another service.</summary>
public sealed class AddHelperRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public List<HelperUnit>? Helpers { get; set; }
    public TransactionReason Reason { get; set; }
}
