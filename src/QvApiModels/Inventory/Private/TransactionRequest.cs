namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class TransactionRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public TransactionItem[]? Consumes { get; set; }
    public TransactionItem[]? Acquires { get; set; }
    public TransactionItem[]? AcquireAsMaxCounts { get; set; }
    public TransactionReason Reason { get; set; }

    public override string ToString() =>
        TextForm.OfPresent(this, nameof(TransactionId), nameof(Reason), nameof(Consumes), nameof(Acquires), nameof(AcquireAsMaxCounts));
}
