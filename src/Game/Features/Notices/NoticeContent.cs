using System.Globalization;
using Game.Lobby;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Notices;
using QvApiModels.Common;
using QvApiModels.Notice;
using QvEngine.Storage;
using static Game.Ui.Rows.Notices.NoticeMainBannerListItem;
using static Game.Ui.Rows.Notices.NoticeSubBannerListItem;

namespace Game.Features.Notices;

/// <summary>Fetches the news and banners of the player's language, and opens the board on which they hang.</summary>
public sealed class NoticeContent : ContentBase
{
    private Shared<TypeNoticeResponse> _notices;
    private Shared<BannerResponse> _banners;

    private static Region.Language Language => Util.ConvertLanguage(GameService.Instance.GetLocalizeType());

    /// <param name="shortCutId">The banner with which the board opens; 0 for none.</param>
    /// <returns>False when the news could not be fetched. An empty board is of no use to anybody, and does not open.</returns>
    public async Task<bool> GetAll(bool openPopup, int shortCutId)
    {
        var (notices, banners) = (GetTypeNotices(), GetBanners());
        if (await notices is null | await banners is null || IsGone) return false;
        if (openPopup) Open(shortCutId);
        return true;
    }

    /// <summary>Opens the board with what was fetched already.</summary>
    /// <inheritdoc cref="GetAll"/>
    public static void Open(int shortCutId) => PopupManager.OpenPopup(PopupId.NoticeV2, popup => Fill((NoticeV2Popup)popup, shortCutId));

    /// <summary>Whether the board calls the player to something to which it has not called before. Asked once, it counts as called.</summary>
    public static bool TakeNews()
    {
        string key = $"SeenBanners_{DataManager.User.UserId}";
        string[] seen = Preferences.GetString(key).Split(' ');
        string[] now =
        [
            .. GetOpenBanners<NoticeMainBannerListItemData>(BannerType.Main).Concat<BannerListItemBase.BannerData>(GetOpenBanners<NoticeSubBannerListItemData>(BannerType.Sub))
                .Select(static banner => banner.Id.ToString(CultureInfo.InvariantCulture)),
        ];
        Preferences.SetString(key, string.Join(' ', now));
        return now.Except(seen).Any();
    }

    /// <summary>The banners of a kind that hang there now. They call nobody to a door that is still locked.</summary>
    public static List<T> GetOpenBanners<T>(BannerType type) where T : BannerListItemBase.BannerData, new() =>
        BannerPager.Running<T>(DataManager.Notice.Banners, type).FindAll(static banner => LobbyScene.IsOpen(banner.ShortCut));

    /// <summary>Whoever asks while somebody else does gets the same answer.</summary>
    public Task<TypeNoticeResponse?> GetTypeNotices() =>
        Share(ref _notices, () => NetworkHandler.Notice.GetTypeNoticeAsync(Language, Take<TypeNoticeResponse>(DataManager.Notice.SetTypeNotices)));

    /// <inheritdoc cref="GetTypeNotices"/>
    public Task<BannerResponse?> GetBanners() => Share(ref _banners, () => NetworkHandler.Notice.GetBannerAsync(Language, Take<List<Banner>?>(DataManager.Notice.SetBanners)));

    /// <summary>A player who waits needs a sign of it, and a word when it fails: what is asked for in the background has neither.</summary>
    private static Task<T?> Share<T>(ref Shared<T> running, Func<Task<T?>> ask)
    {
        bool isInBackground = NetworkHandler.IsInBackground;
        if (running.Answer is not { IsCompleted: false } || (running.IsInBackground && !isInBackground)) running = new Shared<T>(ask(), isInBackground);
        return running.Answer;
    }

    private static void Fill(NoticeV2Popup popup, int shortCutId)
    {
        // Nobody is called to what they have looked at by themselves.
        TakeNews();
        popup.SetData();
        popup.UpdateView();
        popup.GoToScreenMainBanner(shortCutId);
    }

    private Action<T> Take<T>(Action<T> keep) => answer =>
    {
        if (!IsGone) keep(answer);
    };

    private readonly record struct Shared<T>(Task<T?> Answer, bool IsInBackground);
}
