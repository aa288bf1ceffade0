using Game.Services.Delivery;
using Game.Services.Network;
using Game.Shell;

namespace Game.Services.Films;

/// <summary>Films that do not come with the game. Each is fetched once and then kept on the device.</summary>
public sealed class UIMovieDownload
{
    private const long LargestFilm = 1L << 30;
    private const string List = "/Video/video_md5list.txt";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private readonly DownloadCache _cache = new("DownloadMovie", "DownloadMovieListKey", LargestFilm, ignoresCase: true);
    private Task? _list;

    /// <summary>The host of all films.</summary>
    public static async Task<string> GetHost() => GameService.Instance.BuildConfig.GetInfoType(InfoType.VideoUrl) is { Length: > 0 } own ? own : await ServerLink.Host;

    /// <summary>Whether the host has the film. One that does not say so soon has none.</summary>
    public async Task<bool> Has(string url)
    {
        await (_list ??= ReadList()).WaitAsync(Patience);
        return _cache.IsListed(url);
    }

    /// <summary>The path of the film on the device. After three failures the last one is thrown.</summary>
    public async Task<string> LoadVideoPlayer(string url)
    {
        await (_list ??= ReadList());
        return await _cache.Get(url);
    }

    /// <summary>Whether a film of this checksum was fetched. The key is the end of its address.</summary>
    public bool HasTexture(string key, string md5) => _cache.Has(key, md5);

    /// <summary>Has all films fetched anew.</summary>
    public void DeletePreferences() => _cache.Forget();

    private async Task ReadList() => await _cache.ReadList(await GetHost() + List);
}
