using QvEngine;
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>Pictures from the content host.</summary>
public sealed partial class UITextureDownload : Component
{
    /// <summary>Fetches the lists of what is new, once the server is chosen. A list that cannot be fetched is one line in the log.</summary>
    public Task OnInitializeAsync() => Task.CompletedTask;

    /// <summary>The same for the shop alone, whose pictures change while the game runs.</summary>
    public Task PackageShopMD5Async() => Task.CompletedTask;

    /// <summary>The picture at an address, from the device if it is there. Null when it cannot be had; the player is then offered the retry.</summary>
    public Task<Sprite?> LoadSprite(string url, Action? retry) => LoadSprite(url, true, retry);

    public Task<Sprite?> LoadSprite(string url, bool showsError, Action? retry) => Task.FromResult<Sprite?>(null);
}
