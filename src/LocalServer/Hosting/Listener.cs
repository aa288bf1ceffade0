using System.Net;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace LocalServer.Hosting;

/// <summary>The bare web server. A full web host would cost start-up time, and its settings could move it off the loopback address.</summary>
internal static class Listener
{
    /// <summary>Far more than the longest log of a battle.</summary>
    public const int MaxBodyBytes = 1 << 20;

    public static async Task<KestrelServer> StartAsync(IPEndPoint address, IHttpApplication<HttpContext> site)
    {
        var options = new KestrelServerOptions { AddServerHeader = false };
        options.Limits.MaxRequestBodySize = MaxBodyBytes;
        options.Listen(address, static listen => listen.Protocols = HttpProtocols.Http1);
        var sockets = new SocketTransportFactory(Options.Create(new SocketTransportOptions()), NullLoggerFactory.Instance);
        var server = new KestrelServer(Options.Create(options), sockets, NullLoggerFactory.Instance);
        await server.StartAsync(site, CancellationToken.None);
        return server;
    }

    public static string AddressOf(KestrelServer server) => server.Features.Get<IServerAddressesFeature>()!.Addresses.Single();
}
