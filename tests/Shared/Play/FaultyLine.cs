using System.Net;
using System.Text;
using LocalServer.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using DoorKey = QvSdk.DoorKey;

namespace Tests.Shared.Play;

/// <summary>A line to the server on which a request can get into trouble.</summary>
internal sealed class FaultyLine : IHttpApplication<HttpContext>, IDisposable
{
    private static readonly HttpClient Client = new();

    private readonly KestrelServer _listener;
    private readonly string _server;
    private readonly List<string> _requests = [];

    /// <summary>When the server last answered, by its own clock. The line's own answers tell it too: the machine's date may be months later.</summary>
    private string? _date;

    public FaultyLine(string server)
    {
        _server = server;
        _listener = Task.Run(() => Listener.StartAsync(new IPEndPoint(IPAddress.Loopback, 0), this)).GetAwaiter().GetResult();
        Address = Listener.AddressOf(_listener);
        if (DoorKey.For(new Uri(server)) is { } key) DoorKey.Keep(Address, key);
    }

    public string Address { get; }

    /// <summary>Decides by the request's path; null lets it pass.</summary>
    public Func<string, Trouble?> Decide { get; set; } = static _ => null;

    /// <summary>An answer in place of the server's, by the request's path; null lets it pass.</summary>
    public Func<string, string?> Answer { get; set; } = static _ => null;

    /// <summary>Changes the server's answer, by the request's path.</summary>
    public Func<string, string, string> Change { get; set; } = static (_, text) => text;

    /// <summary>What the server's answer waits for on its way, by the request's path.</summary>
    public Func<string, Task> Hold { get; set; } = static _ => Task.CompletedTask;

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

    public void Dispose() => _listener.Dispose();

    public HttpContext CreateContext(IFeatureCollection contextFeatures) => new DefaultHttpContext(contextFeatures);

    public void DisposeContext(HttpContext context, Exception? exception)
    {
    }

    public async Task ProcessRequestAsync(HttpContext context)
    {
        string path = context.Request.Path.Value ?? "";
        lock (_requests) _requests.Add(path);
        try
        {
            var trouble = Decide(path);
            if (trouble == Trouble.Silence) await Task.Delay(Timeout.Infinite, context.RequestAborted);
            if (trouble == Trouble.CutBefore)
            {
                context.Abort();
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
                context.Response.Headers.Date = _date;
                await Reply(context.Response, Encoding.UTF8.GetBytes(own));
                return;
            }

            using var answer = await Forward(context.Request);
            byte[] body = await answer.Content.ReadAsByteArrayAsync();
            await Hold(path);

            // The configuration names the server's address: further requests shall come over this line too.
            if (path.EndsWith("appconfig.json", StringComparison.Ordinal))
                body = Encoding.UTF8.GetBytes(Change(path, Encoding.UTF8.GetString(body).Replace(_server, Address, StringComparison.Ordinal)));
            if (trouble == Trouble.CutAfter)
            {
                context.Abort();
                return;
            }

            context.Response.StatusCode = (int)answer.StatusCode;
            if (answer.Headers.Date is { } date) context.Response.Headers.Date = _date = date.ToString("R");
            context.Response.ContentType = answer.Content.Headers.ContentType?.ToString();
            await Reply(context.Response, body);
        }
        catch (Exception fault) when (fault is OperationCanceledException or HttpRequestException or IOException)
        {
            // Either end has gone.
            context.Abort();
        }
    }

    private async Task Reply(HttpResponse response, byte[] body)
    {
        if (HangsUp) response.Headers.Connection = "close";
        response.ContentLength = body.Length;
        await response.Body.WriteAsync(body);
    }

    private async Task<HttpResponseMessage> Forward(HttpRequest request)
    {
        using var message = new HttpRequestMessage(new HttpMethod(request.Method), _server + request.HttpContext.Features.Get<IHttpRequestFeature>()!.RawTarget);
        message.Headers.ConnectionClose = HangsUp;
        var body = new MemoryStream();
        await request.Body.CopyToAsync(body);
        if (body.Length > 0) message.Content = new ByteArrayContent(body.ToArray());
        foreach (var (name, values) in request.Headers)
        {
            if (name is "Host" or "Content-Length" or "Transfer-Encoding" or "Connection" or "Expect") continue;
            if (!message.Headers.TryAddWithoutValidation(name, (IEnumerable<string?>)values)) message.Content?.Headers.TryAddWithoutValidation(name, (IEnumerable<string?>)values);
        }

        return await Client.SendAsync(message);
    }
}
