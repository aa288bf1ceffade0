using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>Opens what lies outside the game: pages in the player's browser, letters in their mail program.</summary>
public static class Browser
{
    /// <summary>For an address from the content host or the server, which may only be a web page.</summary>
    public static void OpenPage(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is ("https" or "http")) Open(url);
        else Log.Warning($"{url} is no page to open.");
    }

    /// <summary>Anything but a web page or a letter is refused: an address may come from data, and others could start a program.</summary>
    public static void Open(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("https" or "http" or "mailto")) Log.Warning($"{url} is no page to open.");
        else if (GameLoop.Window is null) Log.Info($"Without a window nothing opens {address.Scheme}: pages.");
        else if (!SDL_OpenURL(address.AbsoluteUri)) Log.Warning($"{url} cannot be opened: {SDL_GetError()}");
    }
}
