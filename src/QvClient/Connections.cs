namespace QvSdk;

/// <summary>The program's pool of connections. It outlives the clients, of which every sign-in makes a new one.</summary>
internal static class Connections
{
    // Each call brings its own time-out.
    public static HttpClient Http { get; } = new(new SocketsHttpHandler
    {
        Proxy = new OutsideProxy(),
        UseCookies = false,

        // So that a host that has moved is looked up again.
        PooledConnectionLifetime = TimeSpan.FromMinutes(10),
    })
    { Timeout = Timeout.InfiniteTimeSpan };
}
