namespace Game.Services.Delivery;

/// <summary>All files from the content host. A failure is thrown; a line on which nothing arrives any more has failed.</summary>
public static class Downloads
{
    private const int LargestText = 16 << 20;

    /// <summary>How long a line may be silent.</summary>
    public static TimeSpan StallLimit { get; set; } = TimeSpan.FromSeconds(20);

    public static HttpClient Http { get; } = new();

    public static async Task<string> GetText(string url, CancellationToken cancel = default)
    {
        using var text = new StreamReader(new MemoryStream(await GetBytes(url, LargestText, cancel)));
        return await text.ReadToEndAsync(cancel);
    }

    /// <exception cref="InvalidDataException">There is more than <paramref name="largest"/> bytes of it.</exception>
    public static Task<byte[]> GetBytes(string url, int largest, CancellationToken cancel = default) => GetBytes(Http, url, largest, StallLimit, cancel);

    public static async Task<byte[]> GetBytes(HttpClient http, string url, int largest, TimeSpan stallLimit, CancellationToken cancel = default)
    {
        using var stall = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        stall.CancelAfter(stallLimit);
        try
        {
            using HttpResponseMessage response = await http.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, stall.Token);
            response.EnsureSuccessStatusCode();
            using Stream body = await response.Content.ReadAsStreamAsync(stall.Token);
            var data = new MemoryStream();
            byte[] buffer = new byte[64 << 10];
            int count;
            while ((count = await body.ReadAsync(buffer, stall.Token)) > 0)
            {
                data.Write(buffer, 0, count);
                if (data.Length > largest) throw new InvalidDataException($"{url} is larger than {largest >> 20} MB.");
                stall.CancelAfter(stallLimit);
            }

            return data.ToArray();
        }
        catch (OperationCanceledException fault) when (!cancel.IsCancellationRequested)
        {
            throw new TimeoutException($"Nothing of {url} arrived for {stallLimit.TotalSeconds} seconds.", fault);
        }
    }
}
