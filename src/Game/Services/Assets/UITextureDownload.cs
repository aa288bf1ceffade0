using Game.Services.Delivery;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>Pictures that change without a new program: events, shop, stories, advent. Each is fetched once and then kept on the device.</summary>
public sealed class UITextureDownload : Component
{
    private const long LargestPicture = 32 << 20;

    private DownloadCache _cache = NewCache();
    private Task? _lists;

    private static CDNConfig Config => GameService.Instance.CDNConfig;

    /// <summary>Reads what is new on the host, once the server is chosen. A list that cannot be had is one line in the log.</summary>
    public Task OnInitializeAsync()
    {
        _cache = NewCache();
        string[] lists = [$"{Config.GetAdventUrl()}advent", PackageShopList, $"{Config.GetEventUrl()}event", $"{Config.GetStoryUrl()}story"];
        return _lists = Task.WhenAll(lists.Select(ReadList));
    }

    /// <summary>The same for the shop alone, whose pictures change while the game runs. Nobody has to wait: pictures that are asked for meanwhile do.</summary>
    public void PackageShopMD5Async()
    {
        if (_lists is null) return;
        var reading = ReadList(PackageShopList);
        _lists = _lists.IsCompleted ? reading : Task.WhenAll(_lists, reading);
    }

    /// <summary>Whether a picture of this checksum was fetched. The key is the end of its address, such as "event/bg/Summer.png".</summary>
    public bool HasTexture(string key, string md5) => _cache.Has(key, md5);

    /// <summary>Has all pictures fetched anew.</summary>
    public void DeletePreferences() => _cache.Forget();

    /// <summary>The picture at an address. Null when it cannot be had; the player is then offered to try again.</summary>
    /// <param name="url">Its address.</param>
    /// <param name="retry">Runs when the player tries again.</param>
    /// <param name="close">Runs when the player does without it.</param>
    public Task<Sprite?> LoadSprite(string url, Action? retry, Action? close = null) => LoadSprite(url, true, retry, close);

    /// <param name="url">Its address.</param>
    /// <param name="showsError">Off where a missing picture is no trouble.</param>
    /// <param name="retry">Runs when the player tries again.</param>
    /// <param name="close">Runs when the player does without it.</param>
    public async Task<Sprite?> LoadSprite(string url, bool showsError, Action? retry, Action? close = null)
    {
        try
        {
            await (_lists ?? OnInitializeAsync());
            string file = await _cache.Get(url);
            return await Task.Run(() => Read(url, file));
        }
        catch (Exception fault) when (Downloads.IsFailure(fault))
        {
            Log.Error($"{fault.Message} : {url}");
            if (showsError) OpenFailedDownloadTexturePopup(url, retry, close);
            return null;
        }
    }

    /// <summary>A file that is no picture goes: it may be the page of a network that wants a sign-in, and the next try fetches what it stands for.</summary>
    private static Sprite Read(string url, string file)
    {
        try
        {
            return UINetwork.MakeSprite(url, File.ReadAllBytes(file));
        }
        catch (InvalidDataException)
        {
            File.Delete(file);
            throw;
        }
    }

    private static string PackageShopList => $"{Config.GetPackageShopUrl()}packageshop";

    private static DownloadCache NewCache() => new("DownloadTexture", "DownloadTextureListKey", LargestPicture);

    private static void OpenFailedDownloadTexturePopup(string url, Action? retry, Action? close) => GameService.Instance.PopupManager.OpenSystemErrorPopup(
        $"{LocalText.GetSystemString("SYS_MSG_NETWORK_UNSTABLE")} : {Path.GetFileNameWithoutExtension(url)}", retry, close);

    private Task ReadList(string list) => _cache.ReadList(list + "_md5list.txt");
}
