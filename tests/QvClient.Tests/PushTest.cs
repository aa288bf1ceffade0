/*
 * Drives QvWebSocketClient through connecting, subscribing, losing the connection and closing,
 * with the test deciding when each step happens. The server hands its accepted sockets over
 * through one channel, topic messages arrive through a second, and the pauses the client asks for
 * through a third. A pause lasts until the test completes it, so waiting times are checked without
 * passing. The transport's events are collected in a list whose exact order is compared at the end
 * of a test. Callbacks are marked if they arrive outside the frame thread, which makes those
 * comparisons fail.
 */
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;
using QvApiModels.Json;
using QvApiModels.Notification;
using QvSdk.Push;

namespace QvSdk.Tests;

/// <summary>The push channel against a server that comes and goes. Every test runs on one thread, as the game does.</summary>
public sealed class PushTest : ITransportEventHandler, IDisposable
{
    private const string Session = "push-s3cr3t";

    /// <summary>
    /// Starts dead, so a test can also begin without a server; StartWithServer brings it up.
    /// </summary>
    private readonly FakeServer _server = new(listening: false);
    private readonly Channel<WebSocket> _sockets = Channel.CreateUnbounded<WebSocket>();
    private readonly Channel<string> _heard = Channel.CreateUnbounded<string>();
    /// <summary>
    /// The length that the client asked for, and the means to end that pause.
    /// </summary>
    private readonly Channel<(TimeSpan Length, TaskCompletionSource End)> _pauses = Channel.CreateUnbounded<(TimeSpan, TaskCompletionSource)>();
    private readonly List<string> _events = [];
    private QvWebSocketClient _push;

    public PushTest()
    {
        // Runs on the server's threads, so the socket is passed to the test through a channel.
        _server.Answer = async exchange => _sockets.Writer.TryWrite(await exchange.AcceptWebSocket());
        // With zero, a connection counts as steady at once, and losing it is followed by a pause
        // of no length.
        _push = NewChannel(steadyAfter: TimeSpan.Zero);
    }

    public void Dispose() => _server.Dispose();

    void ITransportEventHandler.OnConnected() => Note("connected");

    void ITransportEventHandler.OnDisconnected(CloseEvent closeEvent) => Note($"closed {closeEvent.Code}");

    void ITransportEventHandler.OnMessage(MessageEvent messageEvent) => Note("message");

    void ITransportEventHandler.OnError(Exception exception) => Note("error");

    [Fact]
    public Task Topics_are_told_to_the_server_and_their_messages_reach_their_handler() => FrameThread.Run(async () =>
    {
        // Topics subscribed before the start go out together in the first frame after connecting.
        _push.SubscribeTopic(["a", "b"], Hear);
        WebSocket socket = await StartWithServer();
        Assert.Equal("QVCK-SESSION-ID=" + Session, _server.Requests.Single().Headers["Cookie"]);
        Assert.Equal("""{"action":"subscribetopic","data":"{\"Topics\":[\"a\",\"b\"]}"}""", await Frame(socket));

        _push.SubscribeTopic(["faulty"], (_, _) => throw new InvalidOperationException("A handler's fault"));
        _push.UnsubscribeTopic(["b"]);
        // On an open connection only the new topic is sent, not the whole list again.
        Assert.Equal(["faulty"], await Topics(socket));
        Assert.Equal("""{"action":"unsubscribetopic","data":"{\"Topics\":[\"b\"]}"}""", await Frame(socket));

        // Each of these characters takes three bytes in UTF-8, 30,000 in all. A smaller receive
        // buffer gets the text in pieces, which may split a character.
        string longText = new('등', 10_000);
        // Bad JSON, a handler that throws and a topic no longer subscribed must not stop the
        // reading. Messages are handled in order, so once the last is heard the other three are
        // done. Its member names are in lower case and must match all the same.
        await Say(socket, "not JSON");
        await Say(socket, """{"Topic":"faulty"}""");
        await Say(socket, """{"Topic":"b","Message":"unheard"}""");
        await Say(socket, $$"""{"topic":"a","message":"{{longText}}"}""");
        Assert.Equal("a " + longText, await _heard.Next());
        Assert.Equal(["connected", "message", "message", "message", "message"], _events);
    });

    [Fact]
    public Task A_lost_channel_is_reported_once_and_comes_back_with_its_topics() => FrameThread.Run(async () =>
    {
        WebSocket first = await StartWithServer();
        Assert.Empty(await Topics(first));
        // Ends the connection without a close frame, which is reported as an error followed by
        // code 1006.
        first.Abort();
        (TimeSpan length, TaskCompletionSource end) = await _pauses.Next();
        Assert.Equal(TimeSpan.Zero, length);

        // Subscribed while there is no connection, so the topic has to be remembered and sent
        // after the next connect.
        _push.SubscribeTopic(["a"], Hear);
        end.SetResult();
        WebSocket second = await _sockets.Next();
        Assert.Equal(["a"], await Topics(second));
        await Say(second, """{"Topic":"a","Message":"back"}""");
        Assert.Equal("a back", await _heard.Next());

        // A proper close by the server is reported with its own code, 1001, and without an error.
        await second.CloseOutputAsync(WebSocketCloseStatus.EndpointUnavailable, null, default);
        Assert.Equal(TimeSpan.Zero, (await _pauses.Next()).Length);
        Assert.Equal(["connected", "error", "closed 1006", "connected", "message", "closed 1001"], _events);
    });

    [Fact]
    public Task A_dead_server_is_tried_ever_more_slowly_until_it_is_back() => FrameThread.Run(async () =>
    {
        await Start();
        // The first retry comes at once, then the pause doubles from 3 seconds up to a limit of
        // 60. Up to 3 seconds may be added, so the third lies between 6 and 9.
        foreach (int seconds in new[] { 0, 3, 6, 12, 24, 48, 60, 60 })
        {
            (TimeSpan length, TaskCompletionSource end) = await _pauses.Next();
            Assert.InRange(length.TotalSeconds, seconds, seconds == 0 ? 0 : seconds + 3);
            end.SetResult();
        }

        TaskCompletionSource last = (await _pauses.Next()).End;
        // The server must listen before the pause ends, or the next attempt would fail too.
        _server.Listen();
        last.SetResult();
        Assert.Empty(await Topics(await _sockets.Next()));
    });

    [Fact]
    public Task A_server_that_accepts_and_hangs_up_is_not_called_without_a_pause() => FrameThread.Run(async () =>
    {
        // No connection lasts long enough to count as steady, so connecting does not reset the
        // retry pause. The second pause is the 3 to 6 seconds of a second failure, not zero.
        _push = NewChannel(steadyAfter: TimeSpan.MaxValue);
        (await StartWithServer()).Abort();
        (await _pauses.Next()).End.SetResult();
        (await _sockets.Next()).Abort();
        Assert.InRange((await _pauses.Next()).Length.TotalSeconds, 3, 6);
    });

    [Fact]
    public Task After_a_close_the_channel_starts_afresh() => FrameThread.Run(async () =>
    {
        _push.SubscribeTopic(["a"], Hear);
        await Start();
        // Sent while the server is dead. The first frame after the restart is an empty topic list,
        // so the close has dropped both this text and topic "a".
        _push.Send("stale");
        await _pauses.Next();
        await _push.CloseWebSocketAsync();

        WebSocket socket = await StartWithServer();
        Assert.Empty(await Topics(socket));
        // A start on an open connection must do nothing; the single request at the end proves it.
        await Start();
        await _push.CloseWebSocketAsync();
        // A close frame reads as an empty text, after which the socket knows its close status.
        Assert.Equal("", await Frame(socket));
        Assert.Equal(WebSocketCloseStatus.NormalClosure, socket.CloseStatus);
        Assert.Equal(["error", "closed 1006", "connected", "closed 1000"], _events);
        Assert.Single(_server.Requests);
    });

    [Fact]
    public Task A_pause_hangs_up_in_silence_and_keeps_the_topics() => FrameThread.Run(async () =>
    {
        _push.SubscribeTopic(["a"], Hear);
        WebSocket first = await StartWithServer();
        await Topics(first);
        _push.OnApplicationPause(true);
        // The server sees the connection break without a close frame, while the handler is told
        // nothing.
        await Assert.ThrowsAsync<WebSocketException>(() => Frame(first));

        _push.OnApplicationPause(false);
        // The reconnect comes without any pause being ended by the test.
        WebSocket second = await _sockets.Next();
        Assert.Equal(["a"], await Topics(second));
        Assert.Equal(["connected", "connected"], _events);
    });

    [Fact]
    public void A_list_with_a_taken_topic_subscribes_nothing_and_tells_no_session_id()
    {
        string personal = SystemNotification.NotificationTopicPersonal(Session);
        _push.SubscribeTopic([personal], Hear);
        // The personal topic contains the session id, so the message of the exception must not
        // quote it.
        Assert.DoesNotContain(Session, Assert.Throws<ArgumentException>(() => _push.SubscribeTopic(["a", personal], Hear)).Message);
        // Would throw if the refused list had left "a" behind.
        _push.SubscribeTopic(["a"], Hear);
    }

    private static Task Say(WebSocket socket, string text) => socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, true, default);

    /// <summary>
    /// Reads one whole message, however many fragments it comes in.
    /// </summary>
    private static async Task<string> Frame(WebSocket socket)
    {
        using var text = new StreamReader(WebSocketStream.CreateReadableMessageStream(socket));
        return await text.ReadToEndAsync();
    }

    /// <summary>
    /// The data member is itself JSON in a string, so it is read in two steps.
    /// </summary>
    private static async Task<List<string>> Topics(WebSocket socket) =>
        WireJson.Read<RegisterTopicProtocol>(WireJson.Read<GatewayRequest>(await Frame(socket))!.Data!)!.Topics!;

    /// <summary>
    /// Leaves the text as it is on the frame thread. Elsewhere the added words spoil the comparison
    /// in the test.
    /// </summary>
    private static string OnFrameThread(string text) => SynchronizationContext.Current is FrameThread ? text : "on a foreign thread: " + text;

    private QvWebSocketClient NewChannel(TimeSpan steadyAfter) => new(_server.PushHost, this) { SteadyAfter = steadyAfter, Pause = PauseUntilTold };

    /// <summary>
    /// Stands in for a real delay. It ends when the test completes it, or with a cancellation when
    /// the client stops.
    /// </summary>
    private Task PauseUntilTold(TimeSpan length, CancellationToken stop)
    {
        var end = new TaskCompletionSource();
        _pauses.Writer.TryWrite((length, end));
        return end.Task.WaitAsync(stop);
    }

    private Task Start() => _push.StartWebSocketAsync(new WebSocketSessionId(Session));

    private async Task<WebSocket> StartWithServer()
    {
        _server.Listen();
        await Start();
        return await _sockets.Next();
    }

    private void Note(string happening) => _events.Add(OnFrameThread(happening));

    private void Hear(string topic, string message) => _heard.Writer.TryWrite(OnFrameThread($"{topic} {message}"));
}
