using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Notice;

namespace Game.Features.Notices;

/// <summary>Fetches the news and banners of the player's language, and opens the board on which they hang.</summary>
public sealed class NoticeContent : ContentBase
{
    private Task? _noticeRequest;
    private Task? _bannerRequest;

    private static Region.Language Language => Util.ConvertLanguage(GameService.Instance.GetLocalizeType());

    /// <param name="shortCutId">The banner with which the board opens; 0 for none.</param>
    public async Task GetAll(bool openPopup, int shortCutId)
    {
        await Task.WhenAll(GetTypeNotices(), GetBanners());
        if (openPopup && !IsGone) PopupManager.OpenPopup(PopupId.NoticeV2, popup => Fill((NoticeV2Popup)popup, shortCutId));
    }

    /// <summary>Whoever asks while somebody else does gets the same answer.</summary>
    public Task GetTypeNotices() =>
        _noticeRequest is { IsCompleted: false } running ? running : _noticeRequest = NetworkHandler.Notice.GetTypeNoticeAsync(Language, Take<TypeNoticeResponse>(DataManager.Notice.SetTypeNotices));

    /// <inheritdoc cref="GetTypeNotices"/>
    public Task GetBanners() =>
        _bannerRequest is { IsCompleted: false } running ? running : _bannerRequest = NetworkHandler.Notice.GetBannerAsync(Language, Take<List<Banner>?>(DataManager.Notice.SetBanners));

    private static void Fill(NoticeV2Popup popup, int shortCutId)
    {
        popup.SetData();
        popup.UpdateView();
        popup.GoToScreenMainBanner(shortCutId);
    }

    private Action<T> Take<T>(Action<T> keep) => answer =>
    {
        if (!IsGone) keep(answer);
    };
}
