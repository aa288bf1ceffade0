using Game.Features.Notices;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows.Notices;
using Game.Ui.Widgets;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Platform;
using static Game.Ui.Rows.Notices.NoticeSubBannerListItem;

namespace Game.Lobby.Menus;

/// <summary>What is on in town, on a small strip beside the player's name. Without news it is not there.</summary>
public sealed class LobbyNoticeBanner : ContentViewBase
{
    private const float AppearSeconds = 0.15f;

    [Bind] private GameObject _root;
    [Bind] private BannerPager _banners;

    /// <summary>The news of the last time. A later answer of the server is another object.</summary>
    private Dictionary<BannerType, List<Banner>>? _lastBanners;

    protected override void OnShown()
    {
        UpdateView();
        _ = StartBanner();
    }

    private async Task StartBanner()
    {
        var lobby = GameService.Instance.SceneController.LobbyScene;
        if (lobby == null) return;
        var request = Task.CompletedTask;
        LobbyScene.AskForNews(() => request = lobby.Notice.GetBanners());
        await request;
        if (!IsGone) UpdateView();
    }

    private void UpdateView()
    {
        if (ReferenceEquals(_lastBanners, DataManager.Notice.Banners)) return;
        _lastBanners = DataManager.Notice.Banners;
        var banners = NoticeContent.GetOpenBanners<NoticeSubBannerListItemData>(BannerType.Side);
        bool isNew = !_root.ActiveSelf;
        _root.SetActive(banners.Count > 0);
        if (banners.Count == 0) return;
        // Each visit to town brings the news anew. Beginning with the first each time, short visits would never come to the last.
        _banners.Show(banners, OnClick_Banner, _banners.Current);
        if (isNew) _ = Appear();
    }

    /// <summary>With its picture: nobody reads an empty card.</summary>
    private async Task Appear()
    {
        var look = _root.GetOrAdd<CanvasGroup>();
        look.Alpha = 0;
        var pictures = new List<WebPicture>();
        _root.GetAllInChildren(pictures);
        await Task.WhenAny(pictures.Where(static picture => picture.IsActiveAndEnabled).Select(static picture => picture.Loading).DefaultIfEmpty(Task.CompletedTask));
        if (!IsGone) _ = look.FadeTo(1, AppearSeconds);
    }

    private static void OnClick_Banner(NoticeSubBannerListItemData banner)
    {
        if (banner.Link.Length > 0) Browser.OpenPage(banner.Link);
        LobbyScene.GoTo(banner.ShortCut);
    }
}
