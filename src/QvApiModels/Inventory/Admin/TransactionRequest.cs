using QvApiModels.Inventory.Private;

namespace QvApiModels.Inventory.Admin;

/// <summary>Sent to the inventory service by an administration tool.</summary>
public sealed class TransactionRequest : ITransactional
{
    public long UserId { get; set; }
    public int MetaVersion { get; set; }
    public string? TransactionId { get; set; }
    public TransactionItem[]? Consumes { get; set; }
    public TransactionItem[]? Acquires { get; set; }
}
