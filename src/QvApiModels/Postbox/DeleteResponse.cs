namespace QvApiModels.Postbox;

/// <summary>The answer to POST /postbox/delete.</summary>
public sealed class DeleteResponse
{
    public long DeletedPostId { get; set; }
}
