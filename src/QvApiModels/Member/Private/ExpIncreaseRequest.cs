namespace QvApiModels.Member.Private;

/// <summary>Sent to the member service by another service.</summary>
public sealed class ExpIncreaseRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long ExpAmount { get; set; }
}
