using Game.Services.Delivery;
using QvEngine;
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>Pictures from anywhere on the web that are shown once and not kept, such as banners.</summary>
public static class UINetwork
{
    private const int LargestPicture = 32 << 20;

    /// <summary>Null, and a line in the log, when it cannot be had.</summary>
    public static async Task<Sprite?> GetSpriteAsync(string url)
    {
        try
        {
            byte[] data = await Downloads.GetBytes(url, LargestPicture);
            return await Task.Run(() => MakeSprite(url, data));
        }
        catch (Exception fault) when (Downloads.IsFailure(fault))
        {
            Log.Error($"{fault.Message} : {url}");
            return null;
        }
    }

    /// <summary>The pictures in the order of their addresses, with null for those that cannot be had.</summary>
    public static Task<Sprite?[]> GetSpritesAsync(IEnumerable<string> urls) => Task.WhenAll(urls.Select(GetSpriteAsync));

    /// <summary>A downloaded picture, shown pixel for unit unless it says that it is finer. Works on any thread.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    internal static Sprite MakeSprite(string url, byte[] data) =>
        Texture.FromBytes(Path.GetFileNameWithoutExtension(url), data) is { } picture ? Sprite.Of(picture) with { PixelsPerUnit = PictureDensity.Of(data) } : throw new InvalidDataException("It is no picture");
}
