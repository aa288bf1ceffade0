using Game.Ui;
using Game.Ui.Rows.Notices;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Widgets;
using static Game.Ui.Rows.Notices.NoticeMainBannerListItem;
using static Game.Ui.Rows.Notices.NoticeSubBannerListItem;

namespace Game.Features.Notices;

/// <summary>Large banners that turn their own pages, and small ones below.</summary>
public sealed class BoardNoticeHome : ContentViewBase
{
    /// <summary>With more small banners there is no room for anybody below them.</summary>
    private const int FewBanners = 2;

    [Bind] private GameObject _goMain;
    [Bind] private GameObject _goNothing;
    [Bind] private GameObject _goReaders;
    [Bind] private BannerPager _mainBanners;
    [Bind] private ListView _subBanners;

    private NoticeV2Popup _popup = null!;
    private List<NoticeMainBannerListItemData> _mainBannerListItemDatas = [];
    private List<NoticeSubBannerListItemData> _subBannerListItemDatas = [];

    public void SetData(NoticeV2Popup popup)
    {
        _popup = popup;
        _mainBannerListItemDatas = NoticeContent.GetOpenBanners<NoticeMainBannerListItemData>(BannerType.Main);
        _subBannerListItemDatas = NoticeContent.GetOpenBanners<NoticeSubBannerListItemData>(BannerType.Sub);
        _mainBanners.Show(_mainBannerListItemDatas, OnClick_MainBanner);
        _subBanners.Init<NoticeSubBannerListItem>(
            _subBannerListItemDatas.Count, (row, i) => row.UpdateView(_subBannerListItemDatas[i]), (_, i) => OnClick_SubBanner(_subBannerListItemDatas[i]));
        _subBanners.Refill();
        _goMain.SetActive(_mainBannerListItemDatas.Count > 0);
        _goNothing.SetActive(_mainBannerListItemDatas.Count + _subBannerListItemDatas.Count == 0);
        _goReaders.SetActive(_mainBannerListItemDatas.Count > 0 && _subBannerListItemDatas.Count <= FewBanners);
    }

    /// <returns>Whether such a banner hangs there.</returns>
    public bool GoToScreenMainBanner(int id)
    {
        int page = id < 1 ? -1 : _mainBannerListItemDatas.FindIndex(banner => banner.Id == id);
        if (page >= 0) _mainBanners.GoTo(page);
        return page >= 0;
    }

    /// <summary>One that leads to the web leads nowhere else.</summary>
    private void OnClick_MainBanner(NoticeMainBannerListItemData banner)
    {
        if (banner.Link.Length > 0) Browser.OpenPage(banner.Link);
        else _popup.GoToShortCut(banner.ShortCut, true);
    }

    private void OnClick_SubBanner(NoticeSubBannerListItemData banner)
    {
        if (banner.Link.Length > 0) Browser.OpenPage(banner.Link);
        if (banner.ShortCut.Length > 0) _popup.GoToShortCut(banner.ShortCut, true);
    }
}
