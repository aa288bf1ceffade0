using System.Runtime.CompilerServices;
using Game.Services;
using Game.Shell;
using QvApiModels.Endpoints;
using QvEngine;
using QvEngine.Drawing;

namespace Game.Data;

/// <summary>Pictures of a feature on the content host, one for each language.</summary>
/// <param name="getFolder">Where they lie. The configuration may not be there yet when this object is made.</param>
/// <param name="isKept">Whether a picture is loaded only once.</param>
internal sealed class DownloadedPictures(Func<string> getFolder, bool isKept)
{
    private static readonly string[] Families = ["event", "packageshop", "advent", "story"];

    private const int MostMillisecondsToWait = 300;

    private readonly Dictionary<string, Sprite> _sprites = [];
    private readonly Dictionary<string, Task<Sprite?>> _running = [];
    private readonly ConditionalWeakTable<Image, string> _wanted = [];
    private readonly List<(Image Image, string Name)> _missing = [];

    /// <summary>Shows a picture in its own size. The image is invisible until it arrives, and stays so without one.</summary>
    /// <param name="img">Where.</param>
    /// <param name="name">Which.</param>
    /// <param name="isNeeded">The screen is bare without it: when it does not come, the player may try again.</param>
    public async Task Show(Image? img, string? name, bool isNeeded = false)
    {
        if (img == null) return;
        Util.SetAlpha(img, 0);
        _wanted.AddOrUpdate(img, name ?? "");
        var sprite = await Load(name);
        // The row may be gone by now, or show another record.
        if (img == null || !IsWanted(img, name)) return;
        if (sprite is null)
        {
            if (isNeeded && AddressOf(name) is { } address) await TryAgain(img, name!, address);
            return;
        }

        img.Sprite = sprite;
        img.SetNativeSize();
        Util.SetAlpha(img, 1);
        img.GameObject.SetActive(true);
    }

    /// <summary>Has all pictures loaded anew when they are next asked for.</summary>
    public void Forget() => _sprites.Clear();

    /// <summary>Loads what is seen next, so that it stands when its screen does. A host that takes long holds up nobody: then the pictures come later.</summary>
    public Task ReadAhead(IEnumerable<string?> names) => Task.WhenAny(Task.WhenAll(names.Select(ReadPixels)), Task.Delay(MostMillisecondsToWait));

    /// <summary>Has those at hand that may be seen later.</summary>
    public void Fetch(IEnumerable<string?> names)
    {
        foreach (string? name in names) _ = Load(name);
    }

    /// <summary>Null without a name, or when the picture cannot be had. Nobody is told: the screen works without it.</summary>
    public async Task<Sprite?> Load(string? name)
    {
        if (string.IsNullOrEmpty(name)) return null;
        if (_sprites.TryGetValue(name, out var known)) return known;
        if (AddressOf(name) is not { } address) return Keep(name, FindInPackage(name, Language));
        if (!_running.TryGetValue(address, out var running)) _running[address] = running = GameService.Instance.UITextureDownload.LoadSprite(address, showsError: false, null);
        var sprite = await running;
        bool isFirst = _running.Remove(address);
        if (sprite is null && isFirst) Log.Warning($"Failed Load Image. Path : {address}");
        return Keep(name, sprite);
    }

    /// <summary>A picture that was seen before may have made room for others since.</summary>
    private async Task ReadPixels(string? name)
    {
        if (await Load(name) is { } sprite) await sprite.Texture.LoadAsync();
    }

    private static string Language => Util.ConvertLanguage(GameService.Instance.GetLocalizeType()).LowerName();

    /// <summary>Null: nobody has told yet where they lie, or nobody will, as in the gallery.</summary>
    private string? AddressOf(string? name) =>
        !string.IsNullOrEmpty(name) && Uri.TryCreate(getFolder(), UriKind.Absolute, out var folder) && !folder.IsFile ? $"{folder}{Language}/{name}.png" : null;

    private bool IsWanted(Image img, string? name) => _wanted.TryGetValue(img, out string? wanted) && wanted == name;

    /// <summary>A second try, and then the player decides. Of several pictures that are missing at once the first asks for all.</summary>
    private async Task TryAgain(Image img, string name, string address)
    {
        _missing.Add((img, name));
        if (_missing.Count == 1 && await GameService.Instance.UITextureDownload.LoadSprite(address, ShowMissing, _missing.Clear) is not null) ShowMissing();
    }

    private void ShowMissing()
    {
        var missing = _missing.ToArray();
        _missing.Clear();
        foreach (var (img, name) in missing)
            if (img != null && IsWanted(img, name)) _ = Show(img, name, true);
    }

    private Sprite? Keep(string name, Sprite? sprite)
    {
        if (sprite is not null && isKept) _sprites[name] = sprite;
        return sprite;
    }

    /// <summary>What the game's own content host would serve.</summary>
    private static Sprite? FindInPackage(string name, string language)
    {
        string? path = Families.SelectMany(family => new[] { language, StaticFiles.AnyLanguage }, (family, folder) => $"Host/{family}/{folder}/{name}.webp")
            .FirstOrDefault(static path => Resources.FindFile(path) is not null);
        return path is null ? null : Sprite.Of(Resources.FindPictureAt(path)!) with { PixelsPerUnit = PictureDensity.Of(Resources.ReadBytes(path)) };
    }
}
