namespace QvApiModels.Postbox;

/// <summary>The body of POST /postbox/read.</summary>
public sealed class ReadRequest
{
    public long PostId { get; set; }
}
