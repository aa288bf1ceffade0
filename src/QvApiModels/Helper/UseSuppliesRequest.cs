namespace QvApiModels.Helper;

/// <summary>The body of POST /helper/supplies.</summary>
public sealed class UseSuppliesRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public ConsumeTrace? ConsumeTrace { get; set; }
}
