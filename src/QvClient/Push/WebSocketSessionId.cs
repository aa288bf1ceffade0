namespace QvSdk.Push;

/// <summary>The session that a push channel belongs to. Not a record, whose text would show the id.</summary>
public sealed class WebSocketSessionId(string? sessionId)
{
    public const string CookieName = "QVCK-SESSION-ID";

    public string? SessionId { get; } = sessionId;
}
