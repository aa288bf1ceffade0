using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using QvApiModels;
using QvApiModels.Json;
using QvSdk.Constants;
using QvSdk.Util;

namespace QvSdk;

/// <summary>One HTTP call with a JSON answer: built, sent once, dropped. It sorts every way of failing into a <see cref="QvSdkException"/>.</summary>
public sealed class HttpRequest
{
    private readonly HttpMethod _verb;
    private readonly byte[]? _body;
    private readonly Dictionary<string, string> _headers = new(StringComparer.OrdinalIgnoreCase);
    private readonly StringBuilder _query = new();
    private string? _sessionId;

    private HttpRequest(string path, string verb, byte[]? body)
    {
        Path = path;
        _verb = HttpMethod.Parse(verb);
        _body = body;
    }

    public string Path { get; set; }

    /// <summary>The answer's date in UTC, if it had one. In some places an hour of the year cannot be told from the next by local time.</summary>
    public DateTime? Date { get; private set; }

    public static HttpRequest Create(string path, string verb) => new(path, verb, null);

    public static HttpRequest Create<T>(string path, string verb, T request) => new(path, verb, WireJson.ToBytes(request));

    public HttpRequest AddHeader(string name, string value)
    {
        if (value.AsSpan().ContainsAny('\r', '\n'))
        {
            throw new ArgumentException($"The value of the header {name} holds a line break.", nameof(value));
        }

        _headers[name] = value;
        return this;
    }

    public HttpRequest AddHeaders(IReadOnlyDictionary<string, string> headers)
    {
        foreach ((string name, string value) in headers)
        {
            AddHeader(name, value);
        }

        return this;
    }

    /// <summary>Before the first login the header is sent all the same, with nothing after "Bearer ".</summary>
    public HttpRequest AddSession(string? sessionId)
    {
        _sessionId = sessionId;
        return AddHeader("Authorization", "Bearer " + sessionId);
    }

    public HttpRequest AddQuery(string name, object? value)
    {
        string text = UrlText.Escape(UrlText.Of(value));
        _query.Append(_query.Length == 0 ? '?' : '&').Append(name).Append('=').Append(text);
        return this;
    }

    /// <summary>The name once for each value.</summary>
    public HttpRequest AddQuery<T>(string name, IReadOnlyList<T> values)
    {
        foreach (T value in values)
        {
            AddQuery(name, (object?)value);
        }

        return this;
    }

    public HttpRequest AddQueries(IReadOnlyDictionary<string, string> queries)
    {
        foreach ((string name, string value) in queries)
        {
            AddQuery(name, value);
        }

        return this;
    }

    /// <summary>Works on other threads: to read a long answer takes longer than a frame may last.</summary>
    internal Task<T> SendAsync<T>(string? host, TimeSpan timeout) => Task.Run(() => CallAsync<T>(host, timeout));

    private async Task<T> CallAsync<T>(string? host, TimeSpan timeout)
    {
        // The framework would rewrite the escapes of the query.
        var address = new Uri(host + Path + _query, new UriCreationOptions { DangerousDisablePathAndQueryCanonicalization = true });
        Logger.Debug($"CallApi .. to {address.OriginalString}");
        Date = null;

        using HttpResponseMessage response = await ExchangeAsync(address, timeout);
        byte[] body = await response.Content.ReadAsByteArrayAsync();
        Date = response.Headers.Date?.UtcDateTime;
        if (Date == null && response.Headers.NonValidated.Contains("Date"))
        {
            Logger.Debug("failed to http response date header parsing.");
        }

        return Read<T>(response, body);
    }

    private async Task<HttpResponseMessage> ExchangeAsync(Uri address, TimeSpan timeout)
    {
        using var patience = new CancellationTokenSource(timeout);
        try
        {
            using HttpRequestMessage message = ToMessage(address);
            return await Connections.Http.SendAsync(message, patience.Token);
        }
        catch (OperationCanceledException)
        {
            throw Failure(SdkErrorType.WEB_REQUEST_NETWORK_ERROR, 0, "Request timeout", []);
        }
        catch (Exception error) when (error is HttpRequestException or IOException)
        {
            throw Failure(SdkErrorType.WEB_REQUEST_NETWORK_ERROR, 0, error.GetBaseException().Message, []);
        }
        catch (Exception error)
        {
            throw new QvSdkException(SdkErrorType.WEB_REQUEST_FAIL, error.ToString(), -1, "");
        }
    }

    private HttpRequestMessage ToMessage(Uri address)
    {
        var message = new HttpRequestMessage(_verb, address);
        DoorKey.Show(message);
        foreach ((string name, string value) in _headers)
        {
            message.Headers.TryAddWithoutValidation(name, value);
        }

        if (_body != null)
        {
            message.Content = new ByteArrayContent(_body);
            message.Content.Headers.ContentType = new MediaTypeHeaderValue("application/json");
            message.Content.Headers.TryAddWithoutValidation("Content-MD5", Crypto.GetBase64OfMD5(_body));
        }
        else if (_verb != HttpMethod.Get)
        {
            // When the answer is lost, the framework silently repeats a request that has no content. A purchase must not be.
            message.Content = new ByteArrayContent([]);
        }

        return message;
    }

    private T Read<T>(HttpResponseMessage response, byte[] body)
    {
        int status = (int)response.StatusCode;
        bool failed = status >= 400;
        string error = failed ? $"HTTP/{response.Version} {status} {response.ReasonPhrase}" : "";

        // With 400 and 500 the server says in an envelope what went wrong.
        if (failed && status is not (400 or 500))
        {
            throw Failure(SdkErrorType.WEB_REQUEST_HTTP_ERROR, status, error, body);
        }

        if (body.Length == 0)
        {
            throw Failure(SdkErrorType.HTTP_RESPONSE_EMPTY, status, error, body);
        }

        if (Logger.IsLevelEnabled(LogLevel.DEBUG))
        {
            Logger.Debug("Response .. " + ForLog(body));
        }

        T answer = WireJson.Read<T>(body) ?? throw new JsonException($"The answer to {_verb} {Path} is null.");

        // The JSON error page of a gateway reads as an envelope with result code 0.
        if (failed && answer is not QvResponse { ResultCode: not 0 })
        {
            throw Failure(SdkErrorType.WEB_REQUEST_HTTP_ERROR, status, error, body);
        }

        return answer;
    }

    private QvSdkException Failure(int type, int status, string error, byte[] body)
    {
        // The exception's text goes into logs and crash reports too.
        string text = ForLog(body);

        // No fault of the program: whoever has asked tells the player.
        Logger.Warn($"httpError:{status >= 400} responseCode:{status} networkError:{type == SdkErrorType.WEB_REQUEST_NETWORK_ERROR} error: {error}+{text}");
        return new QvSdkException(type, error, status, text);
    }

    private string ForLog(byte[] body) => Secrets.Mask(Encoding.UTF8.GetString(body), _sessionId);
}
