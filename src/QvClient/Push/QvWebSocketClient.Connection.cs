using System.Diagnostics;
using System.Threading.Channels;

namespace QvSdk.Push;

public sealed partial class QvWebSocketClient
{
    private const double InitialReconnectDelay = 1.5;
    private const double MaxReconnectDelay = 60;
    private const double ReconnectRandomDelayRange = 3;

    /// <summary>A connection that ends sooner counts as a failed attempt, or a server that accepts and hangs up would be called without a pause.</summary>
    internal TimeSpan SteadyAfter { get; init; } = TimeSpan.FromSeconds(5);

    /// <summary>The pause between attempts, which tests shorten.</summary>
    internal Func<TimeSpan, CancellationToken, Task> Pause { get; init; } = Task.Delay;

    /// <summary>Seconds: none at first, then doubling up to a minute, with some chance so that all players do not come back in the same instant.</summary>
    public static double GetReconnectDelay(int retryCount) =>
        retryCount == 0 ? 0 : Math.Min(Math.Pow(2, retryCount) * InitialReconnectDelay, MaxReconnectDelay) + (Random.Shared.NextDouble() * ReconnectRandomDelayRange);

    private async Task KeepConnectedAsync(PushLine line)
    {
        int retryCount = 0;
        while (true)
        {
            (CloseEvent end, bool wasSteady) = await ConnectOnceAsync(line);
            if (line == _line)
            {
                Tell(handler => handler.OnDisconnected(end));
            }

            line.FirstAttempt.TrySetResult();
            retryCount = wasSteady ? 0 : retryCount;

            // A hang-up ends the pause early, without an exception.
            await Task.WhenAny(Pause(TimeSpan.FromSeconds(GetReconnectDelay(retryCount++)), line.Stop));
            if (line != _line)
            {
                return;
            }

            Logger.Info($"Reconnecting (count {retryCount}");
        }
    }

    private async Task<(CloseEvent End, bool WasSteady)> ConnectOnceAsync(PushLine line)
    {
        using var connection = new WebSocketTransport();
        var age = new Stopwatch();
        CloseEvent end;
        try
        {
            await connection.ConnectAsync(line.Endpoint, line.Session, line.Stop);
            age.Start();
            end = await ListenAsync(line, connection);
        }
        catch (Exception error)
        {
            end = CloseEvent.Lost(error);
            if (line == _line)
            {
                Tell(handler => handler.OnError(error));
            }
        }

        return (end, age.IsRunning && age.Elapsed >= SteadyAfter);
    }

    private async Task<CloseEvent> ListenAsync(PushLine line, WebSocketTransport connection)
    {
        Channel<string> queue;
        lock (_locker)
        {
            if (line != _line)
            {
                return CloseEvent.Normal;
            }

            // The server keeps no topics from one connection to the next.
            line.Connection = connection;
            queue = _sendQueue;
            SendIfConnected(GatewayRequest.Subscribe, new RegisterTopicProtocol { Topics = [.. _subscribedTopics.Keys] });
        }

        using var lost = CancellationTokenSource.CreateLinkedTokenSource(line.Stop);
        Task sending = SendQueuedAsync(queue.Reader, connection, lost.Token);
        try
        {
            Tell(handler => handler.OnConnected());
            line.FirstAttempt.TrySetResult();
            while (await connection.ReceiveAsync(line.Stop) is { } message)
            {
                if (line == _line)
                {
                    Deliver(message);
                }
            }

            await connection.CloseAsync();
            return connection.Farewell;
        }
        finally
        {
            line.Connection = null;
            lost.Cancel();
            await sending;
        }
    }

    private static async Task SendQueuedAsync(ChannelReader<string> queue, WebSocketTransport connection, CancellationToken lost)
    {
        try
        {
            while (true)
            {
                await connection.SendMessageAsync(await queue.ReadAsync(lost), lost);
            }
        }
        catch (Exception error)
        {
            // Whatever stops the sending stops the listening too, and that reports it.
            Logger.Trace($"The push channel sends no more: {error.Message}");
        }
    }
}
