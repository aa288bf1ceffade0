using QvSdk;

namespace Game.Services.Delivery;

/// <summary>
/// All files from the content host. They arrive on other threads, so that no frame waits for them. A failure is thrown; a line on which
/// nothing arrives any more has failed.
/// </summary>
public static partial class Downloads
{
    private const int LargestText = 16 << 20;
    private const int BufferSize = 64 << 10;

    /// <summary>How long a line may be silent.</summary>
    public static TimeSpan StallLimit { get; set; } = TimeSpan.FromSeconds(20);

    public static HttpClient Http { get; } = new(new SocketsHttpHandler { Proxy = new OutsideProxy() });

    /// <summary>Whether it is a fault of the line, the host, its files or the disk, and not of the program.</summary>
    public static bool IsFailure(Exception fault) =>
        fault is HttpRequestException or TimeoutException or IOException or InvalidDataException or UnauthorizedAccessException;

    public static async Task<string> GetText(string url, CancellationToken cancel = default)
    {
        byte[] data = await GetBytes(url, LargestText, cancel);
        using var text = new StreamReader(new MemoryStream(data));
        return text.ReadToEnd();
    }

    /// <exception cref="InvalidDataException">There is more than <paramref name="largest"/> bytes of it.</exception>
    public static Task<byte[]> GetBytes(string url, int largest, CancellationToken cancel = default) => GetBytes(Http, url, largest, StallLimit, cancel);

    public static async Task<byte[]> GetBytes(HttpClient http, string url, int largest, TimeSpan stallLimit, CancellationToken cancel = default)
    {
        var data = new MemoryStream();
        await Task.Run(() => Fetch(http, Ask(url), _ => data, largest, null, stallLimit, cancel), cancel);
        return data.ToArray();
    }

    /// <summary>An address that somebody has mistyped is a failure like any other: what it should have led to cannot be had.</summary>
    private static HttpRequestMessage Ask(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("https" or "http"))
            throw new InvalidDataException($"\"{url}\" is no address on the web");
        var request = new HttpRequestMessage(HttpMethod.Get, address);
        DoorKey.Show(request);
        return request;
    }

    /// <summary>Writes what arrives into the stream that is chosen by the answer's head.</summary>
    private static async Task Fetch(
        HttpClient http, HttpRequestMessage request, Func<HttpResponseMessage, Stream> choose, long largest, Action<long>? progress, TimeSpan stallLimit, CancellationToken cancel)
    {
        using var stall = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        stall.CancelAfter(stallLimit);
        try
        {
            using var response = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, stall.Token);
            response.EnsureSuccessStatusCode();
            Stream target = choose(response);
            using Stream body = await response.Content.ReadAsStreamAsync(stall.Token);
            byte[] buffer = new byte[BufferSize];
            int count;
            while ((count = await body.ReadAsync(buffer, stall.Token)) > 0)
            {
                stall.CancelAfter(stallLimit);
                if (target.Position + count > largest) throw new InvalidDataException($"{request.RequestUri} is larger than {largest} bytes.");
                target.Write(buffer, 0, count);
                progress?.Invoke(target.Position);
            }
        }
        catch (OperationCanceledException fault) when (!cancel.IsCancellationRequested)
        {
            throw new TimeoutException($"Nothing of {request.RequestUri} arrived for {stallLimit.TotalSeconds} seconds.", fault);
        }
    }
}
