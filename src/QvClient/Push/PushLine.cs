namespace QvSdk.Push;

/// <summary>The push channel from a start or a resume to the next close or pause. What happens on a line after it was replaced is told to nobody.</summary>
internal sealed class PushLine(Uri endpoint, WebSocketSessionId session)
{
    private readonly CancellationTokenSource _stop = new();

    public Uri Endpoint { get; } = endpoint;
    public WebSocketSessionId Session { get; } = session;
    public TaskCompletionSource FirstAttempt { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);
    public CancellationToken Stop => _stop.Token;

    /// <summary>Null between connections.</summary>
    public WebSocketTransport? Connection { get; set; }

    public void HangUp() => _stop.Cancel();
}
