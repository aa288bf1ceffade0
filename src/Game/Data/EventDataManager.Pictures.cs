using Game.Shell;
using QvEngine.Drawing;

namespace Game.Data;

/// <content>Backgrounds of events, from the content host. Each is loaded once.</content>
public sealed partial class EventDataManager
{
    private readonly DownloadedPictures _pictures = new(static () => GameService.Instance.CDNConfig.GetEventUrl(), isKept: true);

    public void LoadImgBg(Image? img, string? imgName) => _ = _pictures.Show(img, imgName);

    /// <inheritdoc cref="DownloadedPictures.ReadAhead"/>
    public Task ReadPictures(IEnumerable<string?> names) => _pictures.ReadAhead(names);

    /// <inheritdoc cref="DownloadedPictures.Fetch"/>
    public void FetchPictures(IEnumerable<string?> names) => _pictures.Fetch(names);

    public Task<Sprite?> SetBgSpriteAsync(string? resName) => _pictures.Load(resName);
}
