namespace QvSdk.Push;

/// <summary>The topics that the client no longer wants to hear.</summary>
public sealed class UnregisterTopicProtocol
{
    public List<string>? Topics { get; set; }
}
