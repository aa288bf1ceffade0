using QvApiModels;
using QvApiModels.Endpoints;
using QvSdk.Push;

namespace QvSdk;

/// <summary>
/// What all groups share, and the one procedure by which a row of the endpoint table is called. A call never throws at once:
/// its task ends exactly once, on the caller's synchronisation context, and nothing is retried here.
/// </summary>
public sealed class QvClientImpl
{
    private readonly Lock _locker = new();
    private string? _sessionId;
    private DateTime? _latestResponseDateTime;
    private long _calls;
    private long _datedCall;

    public QvClientImpl(string host, string webSocketHost, string? staticResourceHost, ITransportEventHandler? transportEventHandler, LogLevel level)
    {
        Host = host;
        WebSocketHost = webSocketHost;
        StaticResourceHost = staticResourceHost;
        WebSocketClient = new QvWebSocketClient(webSocketHost, transportEventHandler);
        Logger.Create(level);
    }

    public string Host { get; set; }
    public string WebSocketHost { get; }
    public string? StaticResourceHost { get; }
    public IWebSocketClient WebSocketClient { get; }

    /// <summary>How long a call may take, from connecting to the last byte of the answer.</summary>
    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>Set by a login. A logout leaves it.</summary>
    public string? SessionId
    {
        get
        {
            lock (_locker)
            {
                return _sessionId;
            }
        }

        set
        {
            lock (_locker)
            {
                _sessionId = value;
            }
        }
    }

    /// <summary>The server's date, in UTC, in the answer to the latest call that has one; null if that answer named none.</summary>
    public DateTime? LatestResponseDateTime
    {
        get
        {
            lock (_locker)
            {
                return _latestResponseDateTime;
            }
        }
    }

    /// <summary>Calls an endpoint that takes no body.</summary>
    /// <inheritdoc cref="SendAsync"/>
    public Task<TAnswer> CallAsync<TAnswer>(Endpoint<Nothing, TAnswer> endpoint, params object?[] arguments) => SendAsync(endpoint, default, arguments);

    /// <summary>Calls an endpoint. The body is written before this returns, so the caller may go on changing its lists.</summary>
    /// <param name="arguments">Those of the path, then those of the query.</param>
    /// <returns>The envelope's value as it came, which is null or 0 if a server leaves it out.</returns>
    /// <exception cref="QvApiException">The server refused.</exception>
    /// <exception cref="QvSdkException">No answer came.</exception>
    /// <exception cref="System.Text.Json.JsonException">The answer is damaged.</exception>
    public async Task<TAnswer> SendAsync<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, TBody body, params object?[] arguments)
    {
        HttpRequest request = Prepare(endpoint, body, arguments);
        QvResponse envelope = typeof(TAnswer) == typeof(Nothing)
            ? await CallApiAsync<QvResponse>(request)
            : await CallApiAsync<QvResponse<TAnswer>>(request);
        if (envelope.ResultCode != 0)
        {
            throw new QvApiException(envelope.ResultCode, envelope.ErrorMessage, envelope.TraceId);
        }

        return envelope is QvResponse<TAnswer> answer ? answer.Value! : default!;
    }

    public async Task<T> CallApiAsync<T>(HttpRequest request)
    {
        long call = Interlocked.Increment(ref _calls);
        Task<T> asking = request.SendAsync<T>(Host, Timeout);

        // On a busy machine the answer can be there by now. It comes like all others: after what the caller does next.
        if (asking.IsCompleted) await Task.Yield();
        T envelope = await asking;
        lock (_locker)
        {
            // An answer that was long under way must not turn the clock back.
            if (call > _datedCall) (_datedCall, _latestResponseDateTime) = (call, request.Date);
        }

        return envelope;
    }

    /// <summary>Fetches a bare JSON file. The content host's clock is not the game's.</summary>
    public Task<T> CallStaticResourceAsync<T>(HttpRequest request) => request.SendAsync<T>(StaticResourceHost, Timeout);

    private HttpRequest Prepare<TBody>(Endpoint endpoint, TBody body, object?[] arguments)
    {
        int inPath = endpoint.Path.AsSpan().Count('{');
        if (arguments.Length != inPath + endpoint.Query.Length)
        {
            throw new ArgumentException($"{endpoint} takes {inPath + endpoint.Query.Length} arguments, not {arguments.Length}.", nameof(arguments));
        }

        string path = UrlText.Path(endpoint.Path, arguments[..inPath]);
        HttpRequest request = body is Nothing ? HttpRequest.Create(path, endpoint.Verb) : HttpRequest.Create(path, endpoint.Verb, body);
        if (endpoint.SendsSession)
        {
            request.AddSession(SessionId);
        }

        if (endpoint.Acts)
        {
            request.AddHeader(Endpoint.ActionHeader, PlayerAction.NextCallId());
        }

        for (int i = 0; i < endpoint.Query.Length; i++)
        {
            request.AddQuery(endpoint.Query[i], arguments[inPath + i]);
        }

        return request;
    }
}
