namespace QvSdk.Push;

/// <summary>Hears what happens to the push channel's connection. It need not act: the channel connects again by itself.</summary>
public interface ITransportEventHandler
{
    void OnConnected();

    /// <summary>Once for each connection that ended and for each attempt that failed.</summary>
    void OnDisconnected(CloseEvent closeEvent);

    void OnMessage(MessageEvent messageEvent);

    void OnError(Exception exception);
}
