namespace QvApiModels.Postbox.Private;

/// <summary>Sent to the inbox service by another service.</summary>
public sealed class GlobalAddRequest : ITransactional
{
    public List<long>? ExcludeUserIds { get; set; }
    public string? TransactionId { get; set; }
    public PostMessage? PostMessage { get; set; }
}
