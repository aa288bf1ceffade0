using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using LocalServer.Content;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.WebSockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;
using Endpoint = QvApiModels.Endpoints.Endpoint;

namespace LocalServer.Hosting;

/// <summary>Hands each request to the game's endpoints, the push channel or the content host.</summary>
internal sealed class Site(Task<Realm> opening, ServerOptions options, string? key) : IHttpApplication<HttpContext>
{
    private readonly ContentHost _content = new(options);

    public HttpContext CreateContext(IFeatureCollection contextFeatures) => new DefaultHttpContext(contextFeatures);

    public void DisposeContext(HttpContext context, Exception? exception)
    {
        if (exception != null && !context.RequestAborted.IsCancellationRequested) options.LogError($"{context.Request.Path}: {exception}");
    }

    public async Task ProcessRequestAsync(HttpContext context)
    {
        if (!IsMeantForUs(context.Request))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        Realm realm = await opening;

        // The client sets its clock by this header, so it must be the game's time and not the machine's.
        context.Response.Headers.Date = realm.Clock.Read().Now.ToString("R", CultureInfo.InvariantCulture);
        if (context.Request.Headers.Upgrade.Count > 0)
        {
            var sockets = new WebSocketMiddleware(
                upgraded => realm.Push.Serve(upgraded, realm), Options.Create(new WebSocketOptions()), NullLoggerFactory.Instance);
            await sockets.Invoke(context);
        }
        else if (!ContentHost.IsPicture(context.Request)
            && realm.Routes.Router.Find(context.Request.Method, context.Request.Path.Value ?? "", out string[] arguments) is { } route)
        {
            await Exchange.Answer(context, realm, route, arguments);
        }
        else
        {
            await _content.Serve(context);
        }
    }

    /// <summary>
    /// A web page in the player's browser can reach the loopback address too, but only under its own name or origin. So can the programs of
    /// the computer's other users, but none of them has the key.
    /// </summary>
    private bool IsMeantForUs(HttpRequest request) =>
        request.Host.Host is "127.0.0.1" or "localhost" && request.Headers.Origin.Count == 0 && (key == null || HasKey(request, key));

    private static bool HasKey(HttpRequest request, string key) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(request.Headers[Endpoint.DoorHeader].ToString()), Encoding.UTF8.GetBytes(key));
}
