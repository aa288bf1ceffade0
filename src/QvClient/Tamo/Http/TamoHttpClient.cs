using System.Net.Http.Headers;
using System.Text;
using System.Text.Unicode;

namespace QvSdk.Tamo.Http;

/// <summary>One request that <see cref="TamoHttp"/> built. It is sent once and not retried.</summary>
public sealed class TamoHttpClient
{
    private readonly HttpRequestMessage _request;
    private TimeSpan _timeout = System.Threading.Timeout.InfiniteTimeSpan;

    internal TamoHttpClient(HttpMethod method, string url, HttpContent? content) => _request = new HttpRequestMessage(method, url) { Content = content };

    /// <summary>Sets language, platform and version, and those of the given headers that have a value.</summary>
    public TamoHttpClient SetHeaders(IDictionary<string, object?>? headers = null)
    {
        SetHeader("Accept-Language", TamoHttpUtil.Locale);
        SetHeader("x-platform", TamoUtil.Platform);
        SetHeader("x-app-version", TamoUtil.AppVer);
        foreach ((string name, object? value) in headers ?? new Dictionary<string, object?>())
        {
            if (value.ToParamValue() is { Length: > 0 } text)
            {
                SetHeader(name, text);
            }
        }

        return this;
    }

    /// <summary>Without it, or with 0, the request waits for ever.</summary>
    public TamoHttpClient Timeout(int seconds)
    {
        _timeout = seconds > 0 ? TimeSpan.FromSeconds(seconds) : System.Threading.Timeout.InfiniteTimeSpan;
        return this;
    }

    /// <exception cref="TamoHttpException">The status is 400 or more.</exception>
    /// <exception cref="TamoNetworkException">No answer came.</exception>
    public async Task<TamoHttp.Response> CallTaskAsync()
    {
        using HttpRequestMessage request = _request;
        using var patience = new CancellationTokenSource(_timeout);
        try
        {
            using HttpResponseMessage response = await Connections.Http.SendAsync(request, patience.Token);
            return HandleResponse(response, await response.Content.ReadAsByteArrayAsync());
        }
        catch (Exception error) when (error is not TamoException)
        {
            throw new TamoNetworkException(request, 0, error is OperationCanceledException ? "Request timeout" : error.Message, error);
        }
    }

    /// <summary>As <see cref="CallTaskAsync"/>, but sent only in the next frame.</summary>
    public async Task<TamoHttp.Response> CallMonoAsync()
    {
        await Task.Yield();
        return await CallTaskAsync();
    }

    private void SetHeader(string name, string value)
    {
        HttpHeaders headers =
            _request.Content != null && name.StartsWith("Content-", StringComparison.OrdinalIgnoreCase) ? _request.Content.Headers : _request.Headers;
        headers.Remove(name);
        headers.Add(name, value);
    }

    private TamoHttp.Response HandleResponse(HttpResponseMessage response, byte[] body)
    {
        int status = (int)response.StatusCode;
        string text = Utf8.IsValid(body) ? Encoding.UTF8.GetString(body) : "";
        if (status >= 400)
        {
            throw new TamoHttpException(_request, status, response.ReasonPhrase ?? "", text, text.Length > 0 ? body : null);
        }

        return new TamoHttp.Response
        {
            ResponseCode = status,
            Headers = response.Headers.NonValidated.Concat(response.Content.Headers.NonValidated)
                .ToDictionary(header => header.Key, header => header.Value.ToString(), StringComparer.OrdinalIgnoreCase),
            Text = text,
            Data = text.Length == 0 ? body : null,
        };
    }
}
