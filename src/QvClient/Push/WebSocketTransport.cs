using System.Buffers;
using System.Net.WebSockets;
using System.Text;
using QvApiModels.Endpoints;

namespace QvSdk.Push;

/// <summary>One connection of the push channel. A socket connects only once, so every attempt has a transport of its own.</summary>
internal sealed class WebSocketTransport : IDisposable
{
    private const int ChunkSize = 4096;
    private static readonly TimeSpan ConnectTimeout = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan CloseTimeout = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan PingInterval = TimeSpan.FromSeconds(60);
    private static readonly TimeSpan PongTimeout = TimeSpan.FromSeconds(30);

    private readonly ClientWebSocket _socket = new();
    private readonly ArrayBufferWriter<byte> _received = new(ChunkSize);

    /// <summary>What the server said when it closed.</summary>
    public CloseEvent Farewell => new((ushort)(_socket.CloseStatus ?? WebSocketCloseStatus.Empty), _socket.CloseStatusDescription ?? "", WasClean: true);

    public async Task ConnectAsync(Uri endpoint, WebSocketSessionId session, CancellationToken stop)
    {
        _socket.Options.SetRequestHeader("Cookie", $"{WebSocketSessionId.CookieName}={session.SessionId}");
        if (DoorKey.For(endpoint) is { } key)
        {
            _socket.Options.SetRequestHeader(Endpoint.DoorHeader, key);
        }

        // The client mostly listens, so only a missing pong shows that the line went dead.
        _socket.Options.KeepAliveInterval = PingInterval;
        _socket.Options.KeepAliveTimeout = PongTimeout;
        if (endpoint.IsLoopback)
        {
            _socket.Options.Proxy = null;
        }

        using var patience = CancellationTokenSource.CreateLinkedTokenSource(stop);
        patience.CancelAfter(ConnectTimeout);
        await _socket.ConnectAsync(endpoint, patience.Token);
    }

    public Task SendMessageAsync(string text, CancellationToken stop) =>
        _socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, stop);

    /// <summary>The next message, or null when the server has closed.</summary>
    public async Task<MessageEvent?> ReceiveAsync(CancellationToken stop)
    {
        _received.ResetWrittenCount();
        while (true)
        {
            ValueWebSocketReceiveResult chunk = await _socket.ReceiveAsync(_received.GetMemory(ChunkSize), stop);
            if (chunk.MessageType == WebSocketMessageType.Close)
            {
                return null;
            }

            _received.Advance(chunk.Count);
            if (chunk.EndOfMessage)
            {
                return new MessageEvent(_received.WrittenSpan.ToArray(), chunk.MessageType == WebSocketMessageType.Text);
            }
        }
    }

    /// <summary>Says goodbye if the line still allows it. Nothing depends on that, so it never fails.</summary>
    public async Task CloseAsync()
    {
        using var patience = new CancellationTokenSource(CloseTimeout);
        try
        {
            await _socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, patience.Token);
        }
        catch (Exception error) when (error is WebSocketException or OperationCanceledException or InvalidOperationException)
        {
            Logger.Debug($"The push channel was gone before it could be closed: {error.Message}");
        }
    }

    public void Dispose() => _socket.Dispose();
}
