using Game.Services.Delivery;
using QvEngine;
using QvEngine.Audio;
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>Pictures and sounds from anywhere on the web that are used once and not kept, such as banners.</summary>
public static class UINetwork
{
    private const int LargestPicture = 32 << 20;
    private const int LargestFilm = 1 << 30;
    private const float SecondsForSound = 5;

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

    /// <summary>Null, and a line in the log, when it does not come in time. Any other failure is thrown.</summary>
    public static Task<Texture?> GetTextureAsync(string url, float seconds) =>
        InTime(url, seconds, static (url, data) => Texture.FromBytes(Path.GetFileNameWithoutExtension(url), data) ?? throw new InvalidDataException("It is no picture"));

    /// <inheritdoc cref="GetTextureAsync"/>
    public static Task<AudioClip?> DownloadAudioAsync(string url) =>
        InTime(url, SecondsForSound, static (url, data) => AudioClip.FromBytes(Path.GetFileNameWithoutExtension(url), data));

    /// <summary>A film as it was sent. Null when it cannot be had; one that does not come in time is cancelled, with a line in the log.</summary>
    public static async Task<byte[]?> GetVideoAsync(string url, float seconds)
    {
        try
        {
            return await GetBytes(url, LargestFilm, seconds);
        }
        catch (Exception fault) when (Downloads.IsFailure(fault))
        {
            return null;
        }
    }

    /// <summary>Cancels after so many seconds.</summary>
    public static CancellationTokenSource GetCts(float seconds) => new(TimeSpan.FromSeconds(seconds));

    /// <summary>Shows the picture when it comes. Until then, and when it does not, the image stays as it is.</summary>
    public static async Task DownloadTexture(Image image, string url)
    {
        if (await GetSpriteAsync(url) is { } sprite && image != null) image.Sprite = sprite;
    }

    /// <summary>A downloaded picture, shown pixel for unit unless it says that it is finer. Works on any thread.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    internal static Sprite MakeSprite(string url, byte[] data) =>
        Texture.FromBytes(Path.GetFileNameWithoutExtension(url), data) is { } picture
            ? Sprite.Of(picture) with { PixelsPerUnit = PictureDensity.Of(data) }
            : throw new InvalidDataException("It is no picture");

    private static async Task<T?> InTime<T>(string url, float seconds, Func<string, byte[], T> read) where T : class
    {
        try
        {
            byte[] data = await GetBytes(url, LargestPicture, seconds);
            return await Task.Run(() => read(url, data));
        }
        catch (OperationCanceledException)
        {
            return null;
        }
    }

    private static async Task<byte[]> GetBytes(string url, int largest, float seconds)
    {
        using var time = GetCts(seconds);
        try
        {
            return await Downloads.GetBytes(url, largest, time.Token);
        }
        catch (OperationCanceledException)
        {
            Log.Warning($"timeout path url = {url}");
            throw;
        }
    }
}
