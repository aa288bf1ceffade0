using System.Collections.Concurrent;
using QvApiModels.Endpoints;

namespace QvSdk;

/// <summary>
/// The key to the server inside this program. Every user of the computer can reach its port, so it answers only who brings the key that it
/// makes at each start. It goes to that server alone, and is never written anywhere.
/// </summary>
public static class DoorKey
{
    private static readonly ConcurrentDictionary<string, string> KeyByAddress = new();

    /// <param name="address">The server's, or that of a line which leads there.</param>
    public static void Keep(string address, string key) => KeyByAddress[new Uri(address).Authority] = key;

    /// <summary>Null for any other server.</summary>
    public static string? For(Uri address) => KeyByAddress.GetValueOrDefault(address.Authority);

    /// <summary>Puts it into a request to that server.</summary>
    public static void Show(HttpRequestMessage request)
    {
        if (For(request.RequestUri!) is { } key) request.Headers.Add(Endpoint.DoorHeader, key);
    }
}
