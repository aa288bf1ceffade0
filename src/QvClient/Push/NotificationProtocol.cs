namespace QvSdk.Push;

/// <summary>A frame from the server to the client.</summary>
public sealed class NotificationProtocol
{
    public string? Topic { get; set; }

    /// <summary>JSON as a text; the topic says of which record.</summary>
    public string? Message { get; set; }
}
