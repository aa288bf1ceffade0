namespace QvApiModels.Postbox;

/// <summary>The answer to POST /postbox/read.</summary>
public sealed class ReadResponse
{
    public long ReadPostId { get; set; }
}
