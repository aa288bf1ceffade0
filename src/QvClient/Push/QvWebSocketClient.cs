using System.Threading.Channels;
using QvApiModels.Json;
using QvSdk.Util;

namespace QvSdk.Push;

/// <summary>
/// The push channel: the topics with their handlers, the frames that wait to be sent, and a connection that comes back when it is lost.
/// All waiting is done by awaits, so events and handlers run on the synchronisation context on which the channel was started.
/// </summary>
public sealed partial class QvWebSocketClient(string webSocketHost, ITransportEventHandler? eventHandler) : IWebSocketClient
{
    // For programs without a synchronisation context, where the connection's work runs beside the caller's.
    private readonly Lock _locker = new();
    private readonly Dictionary<string, Action<string, string>> _subscribedTopics = [];
    private Channel<string> _sendQueue = Channel.CreateUnbounded<string>();
    private WebSocketSessionId? _session;
    private PushLine? _line;

    public async Task StartWebSocketAsync(WebSocketSessionId session)
    {
        if (_session != null)
        {
            Logger.Warn("Already created");
            return;
        }

        PushLine line = Open(session);
        await line.FirstAttempt.Task;
    }

    public async Task CloseWebSocketAsync()
    {
        if (Forget() is not { } line)
        {
            return;
        }

        if (line.Connection is { } connection)
        {
            Tell(handler => handler.OnDisconnected(CloseEvent.Normal));
            await connection.CloseAsync();
        }

        line.HangUp();
    }

    public void SubscribeTopic(IReadOnlyList<string> topics, Action<string, string> handler)
    {
        lock (_locker)
        {
            if (topics.Any(_subscribedTopics.ContainsKey) || topics.Distinct().Count() < topics.Count)
            {
                throw new ArgumentException($"A topic would be subscribed twice: {Secrets.Mask(WireJson.ToText(topics))}", nameof(topics));
            }

            foreach (string topic in topics)
            {
                _subscribedTopics.Add(topic, handler);
            }

            SendIfConnected(GatewayRequest.Subscribe, new RegisterTopicProtocol { Topics = [.. topics] });
        }
    }

    public void UnsubscribeTopic(IReadOnlyList<string> topics)
    {
        lock (_locker)
        {
            foreach (string topic in topics)
            {
                _subscribedTopics.Remove(topic);
            }

            SendIfConnected(GatewayRequest.Unsubscribe, new UnregisterTopicProtocol { Topics = [.. topics] });
        }
    }

    /// <summary>Queues a frame. It waits for a connection if there is none.</summary>
    public void Send(string text) => _sendQueue.Writer.TryWrite(text);

    public void OnApplicationPause(bool paused)
    {
        if (paused)
        {
            Interlocked.Exchange(ref _line, null)?.HangUp();
        }
        else if (_session != null && _line == null)
        {
            Open(_session);
        }
    }

    public void OnApplicationQuit() => Forget()?.HangUp();

    private PushLine Open(WebSocketSessionId session)
    {
        var endpoint = new Uri(webSocketHost, UriKind.Absolute);
        if (endpoint.Scheme is not ("ws" or "wss"))
        {
            throw new UriFormatException($"The push channel's address must begin with ws:// or wss://, but is {webSocketHost}.");
        }

        var line = new PushLine(endpoint, session);
        _session = session;
        _line = line;
        _ = KeepConnectedAsync(line);
        return line;
    }

    /// <summary>Returns the channel to how it was before its start, and hands over the line, which is still to be hung up.</summary>
    private PushLine? Forget()
    {
        lock (_locker)
        {
            if (_session == null)
            {
                return null;
            }

            _session = null;
            _subscribedTopics.Clear();
            _sendQueue = Channel.CreateUnbounded<string>();
            return Interlocked.Exchange(ref _line, null);
        }
    }

    private void SendIfConnected<T>(string action, T topics)
    {
        if (_line?.Connection != null)
        {
            Send(WireJson.ToText(new GatewayRequest { Action = action, Data = WireJson.ToText(topics) }));
        }
    }

    private void Deliver(MessageEvent message)
    {
        Tell(handler => handler.OnMessage(message));
        Guarded(() =>
        {
            NotificationProtocol? frame = WireJson.Read<NotificationProtocol>(message.RawData);
            if (frame?.Topic != null)
            {
                HandlerOf(frame.Topic)?.Invoke(frame.Topic, frame.Message ?? "");
            }
        });
    }

    private Action<string, string>? HandlerOf(string topic)
    {
        lock (_locker)
        {
            return _subscribedTopics.GetValueOrDefault(topic);
        }
    }

    private void Tell(Action<ITransportEventHandler> news)
    {
        if (eventHandler != null)
        {
            Guarded(() => news(eventHandler));
        }
    }

    /// <summary>Neither a damaged frame nor a faulty handler may end the channel.</summary>
    private void Guarded(Action work)
    {
        string? sessionId = _session?.SessionId;
        try
        {
            work();
        }
        catch (Exception error)
        {
            Logger.Warn(Secrets.Mask(error.Message, sessionId));
        }
    }
}
