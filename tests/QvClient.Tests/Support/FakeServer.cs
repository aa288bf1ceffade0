using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace QvSdk.Tests.Support;

/// <summary>A server on the loopback address that speaks over bare sockets, so that it can misbehave in every way.</summary>
internal sealed class FakeServer : IDisposable
{
    private readonly Socket _listener = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    private readonly ConcurrentBag<Socket> _connections = [];

    /// <param name="listening">False for a server that is dead until <see cref="Listen"/>. Its port is held all the same.</param>
    public FakeServer(bool listening = true)
    {
        _listener.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        if (listening)
        {
            Listen();
        }
    }

    public string Host => $"http://{_listener.LocalEndPoint}";
    public string PushHost => $"ws://{_listener.LocalEndPoint}/push";
    public ConcurrentQueue<Exchange> Requests { get; } = [];
    public Func<Exchange, Task> Answer { get; set; } = exchange => exchange.Reply(200, """{"ResultCode":0}""");

    public void Listen()
    {
        _listener.Listen();
        _ = Task.Run(AcceptAll);
    }

    public QvClient NewClient()
    {
        var client = new QvClient(Host, PushHost, Host + "/files", null, LogLevel.TRACE);
        client.Impl.Timeout = Patience.Long;
        return client;
    }

    public void Dispose()
    {
        _listener.Dispose();
        foreach (Socket connection in _connections)
        {
            connection.Dispose();
        }
    }

    // Both loops end with the exception of their closed socket.
    private async Task AcceptAll()
    {
        while (true)
        {
            Socket connection = await _listener.AcceptAsync();
            connection.NoDelay = true;
            _connections.Add(connection);
            _ = Serve(new NetworkStream(connection, ownsSocket: true));
        }
    }

    private async Task Serve(NetworkStream stream)
    {
        Exchange exchange;
        do
        {
            exchange = await Exchange.Read(stream);
            Requests.Enqueue(exchange);
            await Answer(exchange);
        }
        while (!exchange.Headers.ContainsKey("Upgrade"));
    }
}
