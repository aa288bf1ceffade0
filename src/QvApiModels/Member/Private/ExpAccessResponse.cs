namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class ExpAccessResponse
{
    public string? TransactionId { get; set; }
    public ExpAccess? ExpAccess { get; set; }
}
