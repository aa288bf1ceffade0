using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Text.Json;
using System.Threading.Channels;
using QvApiModels.Json;

namespace LocalServer.Push;

/// <summary>One socket of the push channel. A client that talks nonsense or does not read is cut off; it knows how to come back.</summary>
internal sealed class Subscriber(WebSocket socket, long userId, string sessionId, Func<string, bool> mayHear)
{
    private const int MaxFrameBytes = 16 * 1024;
    private const int MaxTopics = 64;
    private const int MaxWaitingFrames = 512;
    private static readonly TimeSpan TimeToClose = TimeSpan.FromSeconds(2);
    private readonly ConcurrentDictionary<string, byte> _topics = new();
    private readonly Channel<byte[]> _outgoing = Channel.CreateBounded<byte[]>(MaxWaitingFrames);

    public long UserId => userId;

    public string SessionId => sessionId;

    public IEnumerable<string> Topics => _topics.Keys;

    public bool Hears(string topic) => _topics.ContainsKey(topic);

    public void Drop(string topic) => _topics.TryRemove(topic, out _);

    public void Send(byte[] frame)
    {
        if (!_outgoing.Writer.TryWrite(frame)) socket.Abort();
    }

    /// <summary>Ends the connection when all that waits has been sent.</summary>
    public void Close() => _outgoing.Writer.TryComplete();

    public async Task Run()
    {
        using var ending = new CancellationTokenSource();
        Task reading = UntilBroken(Read(ending.Token)), writing = UntilBroken(Write(ending.Token));
        await Task.WhenAny(reading, writing);
        Close();
        ending.CancelAfter(TimeToClose);
        await Task.WhenAll(reading, writing);
    }

    private async Task UntilBroken(Task work)
    {
        try
        {
            await work;
        }
        catch (Exception fault) when (fault is WebSocketException or OperationCanceledException or IOException or JsonException or ObjectDisposedException)
        {
            socket.Abort();
        }
    }

    private async Task Write(CancellationToken ending)
    {
        await foreach (byte[] frame in _outgoing.Reader.ReadAllAsync(ending))
            await socket.SendAsync(frame, WebSocketMessageType.Text, endOfMessage: true, ending);
        await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, ending);
    }

    private async Task Read(CancellationToken ending)
    {
        byte[] frame = new byte[MaxFrameBytes];
        for (int length = 0; length < frame.Length;)
        {
            ValueWebSocketReceiveResult part = await socket.ReceiveAsync(frame.AsMemory(length), ending);
            if (part.MessageType == WebSocketMessageType.Close) return;
            length += part.Count;
            if (!part.EndOfMessage) continue;
            Obey(JsonSerializer.Deserialize<Order>(frame.AsSpan(0, length), WireJson.Options));
            length = 0;
        }
    }

    private void Obey(Order? order)
    {
        if (order?.Data == null) return;
        foreach (string topic in JsonSerializer.Deserialize<TopicList>(order.Data, WireJson.Options)?.Topics?.OfType<string>().Take(MaxTopics) ?? [])
        {
            if (order.Action == "unsubscribetopic") Drop(topic);
            else if (order.Action == "subscribetopic" && _topics.Count < MaxTopics && mayHear(topic)) _topics[topic] = 0;
        }
    }

    private sealed record Order(string? Action, string? Data);

    private sealed record TopicList(List<string?>? Topics);
}
