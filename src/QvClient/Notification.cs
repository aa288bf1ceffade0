using QvSdk.Push;

namespace QvSdk;

/// <summary>The push channel as the game sees it. Handlers run on the synchronisation context on which it was started.</summary>
public sealed class Notification(QvClientImpl client)
{
    public static string ChatTopic(string channelId) => "Chat:" + channelId;

    /// <inheritdoc cref="IWebSocketClient.SubscribeTopic"/>
    public void SubscribeTopic(IReadOnlyList<string> topics, Action<string, string> handler) => client.WebSocketClient.SubscribeTopic(topics, handler);

    public void UnsubscribeTopic(IReadOnlyList<string> topics) => client.WebSocketClient.UnsubscribeTopic(topics);

    /// <summary>Opens the channel with the session of this moment; a later login takes effect at the next start.</summary>
    public Task StartAsync() => client.WebSocketClient.StartWebSocketAsync(new WebSocketSessionId(client.SessionId));

    public Task StopAsync() => client.WebSocketClient.CloseWebSocketAsync();
}
