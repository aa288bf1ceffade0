namespace Game.MetaTable;

/// <summary>Downloads the archive of the tables.</summary>
internal static class MetaTableArchive
{
    private const string FileName = "csv.zip";
    private const int LargestSize = 64 << 20;

    /// <summary>Gives the archive's bytes. A connection on which nothing arrives for <paramref name="stallLimit"/> has failed.</summary>
    public static async Task<byte[]> Download(HttpClient http, string folderUrl, TimeSpan stallLimit)
    {
        using var stall = new CancellationTokenSource(stallLimit);
        try
        {
            using HttpResponseMessage response =
                await http.GetAsync($"{folderUrl}/{FileName}", HttpCompletionOption.ResponseHeadersRead, stall.Token);
            response.EnsureSuccessStatusCode();
            using Stream body = await response.Content.ReadAsStreamAsync(stall.Token);
            return await Read(body, stall, stallLimit);
        }
        catch (OperationCanceledException e)
        {
            throw new TimeoutException($"Nothing of {FileName} arrived for {stallLimit.TotalSeconds} seconds.", e);
        }
    }

    private static async Task<byte[]> Read(Stream body, CancellationTokenSource stall, TimeSpan stallLimit)
    {
        var data = new MemoryStream();
        byte[] buffer = new byte[64 << 10];
        int count;
        while ((count = await body.ReadAsync(buffer, stall.Token)) > 0)
        {
            data.Write(buffer, 0, count);
            if (data.Length > LargestSize)
                throw new InvalidDataException($"{FileName} is larger than {LargestSize >> 20} MB.");
            stall.CancelAfter(stallLimit);
        }

        return data.ToArray();
    }
}
