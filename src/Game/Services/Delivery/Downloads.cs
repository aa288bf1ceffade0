namespace Game.Services.Delivery;

/// <summary>The one client for all files from the content host.</summary>
public static class Downloads
{
    public static HttpClient Http { get; } = new();
}
