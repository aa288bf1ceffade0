namespace QvApiModels.Postbox.Private;

/// <summary>Sent to the inbox service by another service.</summary>
public sealed class AddsRequest : ITransactional
{
    public List<long>? TargetUserIds { get; set; }
    public string? TransactionId { get; set; }
    public List<PostMessage>? PostMessages { get; set; }
}
