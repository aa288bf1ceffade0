namespace QvSdk.Push;

/// <summary>A channel over which the server sends messages by topic, unasked.</summary>
public interface IWebSocketClient
{
    /// <summary>Ends when the first attempt to connect has ended. If that failed, the channel keeps trying by itself.</summary>
    Task StartWebSocketAsync(WebSocketSessionId session);

    /// <summary>Closes the channel and forgets all topics.</summary>
    Task CloseWebSocketAsync();

    /// <summary>The handler gets the topic and the message's JSON.</summary>
    /// <exception cref="ArgumentException">One of the topics has a handler already; none of the list is subscribed.</exception>
    void SubscribeTopic(IReadOnlyList<string> topics, Action<string, string> handler);

    void UnsubscribeTopic(IReadOnlyList<string> topics);

    /// <summary>Hangs up without a word while the program is paused, and connects again when it goes on.</summary>
    void OnApplicationPause(bool paused);

    /// <summary>Closes the channel at once, for there will be no frame in which to wait for the server.</summary>
    void OnApplicationQuit();
}
