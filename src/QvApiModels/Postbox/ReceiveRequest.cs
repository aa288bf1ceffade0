namespace QvApiModels.Postbox;

/// <summary>The body of POST /postbox/receive.</summary>
public sealed class ReceiveRequest
{
    public long PostId { get; set; }
}
