namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class RollbackRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
