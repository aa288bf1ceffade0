namespace QvApiModels.Postbox;

/// <summary>The body of POST /postbox/delete.</summary>
public sealed class DeleteRequest
{
    public long PostId { get; set; }
}
