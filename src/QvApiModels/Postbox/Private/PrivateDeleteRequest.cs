namespace QvApiModels.Postbox.Private;

/// <summary>Sent to the inbox service by another service.</summary>
public sealed class PrivateDeleteRequest
{
    public long UserId { get; set; }
    public long PostId { get; set; }
}
