using Game.Services.Delivery;
using Game.Services.Network;

namespace Game.Services.Films;

/// <summary>Films that do not come with the game. Each is fetched once and then kept on the device.</summary>
public sealed class UIMovieDownload
{
    private const long LargestFilm = 1L << 30;
    private const string List = "/Video/video_md5list.txt";

    private readonly DownloadCache _cache = new("DownloadMovie", "DownloadMovieListKey", LargestFilm);
    private Task? _list;

    /// <summary>The path of the film on the device. After three failures the last one is thrown.</summary>
    public async Task<string> LoadVideoPlayer(string url)
    {
        await (_list ??= ReadList());
        return await _cache.Get(url);
    }

    private async Task ReadList() => await _cache.ReadList(await ServerLink.Host + List);
}
