namespace QvApiModels.Postbox.Private;

/// <summary>Sent to the inbox service by another service.</summary>
public sealed class AddsChunkRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public List<PostChunk>? PostChunks { get; set; }
    public int region { get; set; }
}
