namespace QvSdk;

/// <summary>The program's pools of connections. They outlive the clients, of which every sign-in makes a new one.</summary>
internal static class Connections
{
    private static readonly HttpClient Direct = Create(useProxy: false);
    private static readonly HttpClient Outside = Create(useProxy: true);

    /// <summary>The server inside the program is reached directly, whatever proxy the machine has set.</summary>
    public static HttpClient For(Uri address) => address.IsLoopback ? Direct : Outside;

    private static HttpClient Create(bool useProxy)
    {
        var handler = new SocketsHttpHandler
        {
            UseProxy = useProxy,
            UseCookies = false,

            // So that a host that has moved is looked up again.
            PooledConnectionLifetime = TimeSpan.FromMinutes(10),
        };

        // Each call brings its own time-out.
        return new HttpClient(handler) { Timeout = Timeout.InfiniteTimeSpan };
    }
}
