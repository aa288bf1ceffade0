using System.Collections.Concurrent;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;
using Game.Services.Delivery;

namespace Game.Tests.Delivery;

/// <summary>A content host on loopback that can do everything wrong that hosts and lines do.</summary>
internal sealed partial class FaultyHost : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource _end = new();
    private readonly TimeSpan _usualLimit = Downloads.StallLimit;
    private bool _fallsSilent;

    public FaultyHost()
    {
        _listener.Start();
        _ = Listen();
    }

    public string Address => $"http://{_listener.LocalEndpoint}";

    /// <summary>By path. What is missing is not found.</summary>
    public ConcurrentDictionary<string, byte[]> Files { get; } = [];

    /// <summary>The paths that were asked for, each with the place from which it was to go on.</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>Breaks off so many answers after <see cref="BytesBeforeBreak"/>.</summary>
    public int Breaks { get; set; }

    public int BytesBeforeBreak { get; set; } = 1000;

    /// <summary>Keeps the line open in place of breaking it. Only then is the game's patience short: on a busy machine any answer may take a while.</summary>
    public bool FallsSilent
    {
        get => _fallsSilent;
        set
        {
            _fallsSilent = value;
            Downloads.StallLimit = value ? TimeSpan.FromSeconds(5) : _usualLimit;
        }
    }

    public bool KnowsRanges { get; set; } = true;

    public void Put(string path, string text) => Files[path] = Encoding.UTF8.GetBytes(text);

    public void Dispose()
    {
        Downloads.StallLimit = _usualLimit;
        _end.Cancel();
        _listener.Dispose();
    }

    [GeneratedRegex(@"^GET (\S+) .*?(?:^Range: bytes=(\d+)-\s*$.*)?\z", RegexOptions.Singleline | RegexOptions.Multiline | RegexOptions.IgnoreCase)]
    private static partial Regex Request();

    private async Task Listen()
    {
        while (!_end.IsCancellationRequested)
        {
            var client = await _listener.AcceptTcpClientAsync(_end.Token);
            _ = Task.Run(() => Answer(client));
        }
    }

    private async Task Answer(TcpClient client)
    {
        using (client)
        {
            var line = client.GetStream();
            var request = await ReadRequest(line);

            // Somebody who has left, or who asks for another server that had this port before.
            if (!request.Success) return;
            string path = request.Groups[1].Value;
            int start = request.Groups[2].Success ? int.Parse(request.Groups[2].Value, CultureInfo.InvariantCulture) : 0;
            Asked.Enqueue(start > 0 ? $"{path} {start}" : path);
            bool isThere = Files.TryGetValue(path, out byte[]? file);
            if (!KnowsRanges || !isThere) start = 0;
            byte[] body = file?[start..] ?? [];
            string head = !isThere ? "404 Not Found" : start > 0 ? $"206 Partial Content\r\nContent-Range: bytes {start}-{file!.Length - 1}/{file.Length}" : "200 OK";
            await line.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {head}\r\nContent-Length: {body.Length}\r\nConnection: close\r\n\r\n"));
            bool breaks = isThere && Breaks-- > 0;

            // Whoever waits for this answer keeps the short patience. The next answers are ordinary ones.
            if (breaks && Breaks == 0) Downloads.StallLimit = _usualLimit;
            await line.WriteAsync(breaks ? body.AsMemory(0, Math.Min(BytesBeforeBreak, body.Length)) : body);
            if (breaks && FallsSilent) await Task.Delay(Timeout.Infinite, _end.Token);
        }
    }

    private static async Task<Match> ReadRequest(NetworkStream line)
    {
        var text = new StringBuilder();
        byte[] buffer = new byte[4096];
        while (!text.ToString().Contains("\r\n\r\n", StringComparison.Ordinal) && await line.ReadAsync(buffer) is > 0 and var count) text.Append(Encoding.ASCII.GetString(buffer, 0, count));
        return Request().Match(text.ToString());
    }
}
