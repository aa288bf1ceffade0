using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests.Shared.Play;

/// <summary>A line to the server on which a request can get into trouble.</summary>
internal sealed class FaultyLine : IDisposable
{
    private static readonly HttpClient Client = new();

    private readonly HttpListener _listener = new();
    private readonly string _server;
    private readonly List<string> _requests = [];

    public FaultyLine(string server)
    {
        _server = server;
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}";
        }

        _listener.Prefixes.Add(Address + "/");
        _listener.Start();
        _ = Task.Run(Serve);
    }

    public string Address { get; }

    /// <summary>Decides by the request's path; null lets it pass.</summary>
    public Func<string, Trouble?> Decide { get; set; } = static _ => null;

    /// <summary>An answer in place of the server's, by the request's path; null lets it pass.</summary>
    public Func<string, string?> Answer { get; set; } = static _ => null;

    /// <summary>Changes the server's answer, by the request's path.</summary>
    public Func<string, string, string> Change { get; set; } = static (_, text) => text;

    /// <summary>Whether every answer ends its connection. What then stays open is somebody's, and not kept for the next request.</summary>
    public bool HangsUp { get; set; }

    /// <summary>The paths of all requests so far.</summary>
    public string[] Requests
    {
        get
        {
            lock (_requests) return [.. _requests];
        }
    }

    public void Dispose() => _listener.Close();

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            try
            {
                var context = await _listener.GetContextAsync();
                _ = Task.Run(() => Pass(context));
            }
            catch (Exception fault) when (fault is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
        }
    }

    private async Task Pass(HttpListenerContext context)
    {
        string path = context.Request.Url!.AbsolutePath;
        lock (_requests) _requests.Add(path);
        try
        {
            var trouble = Decide(path);
            if (trouble == Trouble.Silence) return;
            if (trouble == Trouble.CutBefore)
            {
                context.Response.Abort();
                return;
            }

            string? own = trouble switch
            {
                Trouble.Nonsense => "<html>Welcome to the hotel's network!</html>",
                Trouble.Refusal => """{"ResultCode":4,"Value":null,"ErrorMessage":"","TraceId":""}""",
                Trouble.Breakdown => """{"ResultCode":999,"Value":null,"ErrorMessage":"","TraceId":""}""",
                _ => Answer(path),
            };
            if (own != null)
            {
                await Reply(context.Response, Encoding.UTF8.GetBytes(own));
                return;
            }

            using var answer = await Forward(context.Request);
            byte[] body = await answer.Content.ReadAsByteArrayAsync();

            // The configuration names the server's address: further requests shall come over this line too.
            if (path.EndsWith("appconfig.json", StringComparison.Ordinal))
                body = Encoding.UTF8.GetBytes(Change(path, Encoding.UTF8.GetString(body).Replace(_server, Address, StringComparison.Ordinal)));
            if (trouble == Trouble.CutAfter)
            {
                context.Response.Abort();
                return;
            }

            context.Response.StatusCode = (int)answer.StatusCode;
            if (answer.Headers.Date is { } date) context.Response.Headers["Date"] = date.ToString("R");
            context.Response.ContentType = answer.Content.Headers.ContentType?.ToString();
            await Reply(context.Response, body);
        }
        catch (Exception fault) when (fault is HttpListenerException or ObjectDisposedException or HttpRequestException or IOException)
        {
            // Either end has gone.
            context.Response.Abort();
        }
    }

    /// <summary>Answers without a length go out in chunks, whose end comes broken now and then.</summary>
    private async Task Reply(HttpListenerResponse response, byte[] body)
    {
        response.KeepAlive = !HangsUp;
        response.ContentLength64 = body.Length;
        await response.OutputStream.WriteAsync(body);
        response.Close();
    }

    private async Task<HttpResponseMessage> Forward(HttpListenerRequest request)
    {
        using var message = new HttpRequestMessage(new HttpMethod(request.HttpMethod), _server + request.RawUrl);
        message.Headers.ConnectionClose = HangsUp;
        if (request.HasEntityBody)
        {
            var body = new MemoryStream();
            await request.InputStream.CopyToAsync(body);
            message.Content = new ByteArrayContent(body.ToArray());
        }

        foreach (string name in request.Headers.AllKeys.OfType<string>())
        {
            if (name is "Host" or "Content-Length" or "Transfer-Encoding" or "Connection" or "Expect") continue;
            if (!message.Headers.TryAddWithoutValidation(name, request.Headers[name])) message.Content?.Headers.TryAddWithoutValidation(name, request.Headers[name]);
        }

        return await Client.SendAsync(message);
    }
}
