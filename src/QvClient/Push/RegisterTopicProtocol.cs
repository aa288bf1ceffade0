namespace QvSdk.Push;

/// <summary>The topics that the client wants to hear.</summary>
public sealed class RegisterTopicProtocol
{
    public List<string>? Topics { get; set; }
}
