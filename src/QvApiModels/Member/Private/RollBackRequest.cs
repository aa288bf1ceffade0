namespace QvApiModels.Member.Private;

/// <summary>Sent to the member service by another service.</summary>
public sealed class RollBackRequest : ITransactional
{
    public string? TransactionId { get; set; }
}
