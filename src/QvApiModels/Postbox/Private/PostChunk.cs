/*
 * Addresses one PostMessage to a list of users, under a transaction id separate from that of the
 * enclosing AddsChunkRequest.
 */
namespace QvApiModels.Postbox.Private;

/// <summary>Travels in <see cref="AddsChunkRequest"/>.</summary>
public sealed class PostChunk
{
    public List<long>? TargetUserIds { get; set; }
    public string? TransactionId { get; set; }
    public PostMessage? PostMessage { get; set; }
}
