using System.Globalization;
using Game.Data;
using Game.Services;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Notices;
using Game.Ui.Widgets;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvEngine.Widgets;

namespace Game.Features.Notices;

/// <summary>A list of notices. A tap opens one over the list, and then it counts as read.</summary>
public abstract class BoardNotices<TRow, TData> : ContentViewBase where TRow : ListItem where TData : NoticeListItemBase.NoticeData, new()
{
    [Bind] private GameObject _goOverview;
    [Bind] private ListView _noticeScrollList;
    [Bind] private GameObject _goNothing;
    [Bind] private Button _btnSNS;
    [Bind] private WebPicture _imgSns;
    [Bind] private NoticeInfoDetail _noticeDetail;

    private NoticeV2Popup _popup = null!;
    private List<TData> _rows = [];

    public void SetData(NoticeV2Popup popup)
    {
        _popup = popup;
        long now = Util.GetCurrentTimeStampMilliseconds();
        var notices = Kind == NoticeType.System ? popup.NoticeDataManager.SystemNotices : popup.NoticeDataManager.EventNotices;
        _rows = [.. notices.Where(notice => notice.Type == Kind && Util.ContainsTime(now, notice.StartAt, notice.EndAt)).Select(MakeRow)];
        _noticeScrollList.Init<TRow>(_rows.Count, (row, i) => row.UpdateView(_rows[i]), (_, i) => ShowNoticeDetail(i));
        _noticeScrollList.Refill();
        _goNothing.SetActive(_rows.Count == 0);
        var sns = popup.NoticeDataManager.SNSBanner;
        _btnSNS.GameObject.SetActive(sns != null);
        if (sns != null) _imgSns.Show(sns.BannerImageUrl);
    }

    /// <summary>From an open notice to the list. Returns whether one was open.</summary>
    public bool GoBack()
    {
        if (!_noticeDetail.GameObject.ActiveSelf) return false;
        HideNoticeDetail();
        return true;
    }

    internal static string DateOf(TypeNotice notice) => Util.ToUtcDateTimeMilliseconds(notice.StartAt).ToString("yyyy.MM.dd", CultureInfo.InvariantCulture);

    protected abstract NoticeType Kind { get; }

    protected virtual TData MakeRow(TypeNotice notice, int index) => new()
    {
        Index = index,
        Id = notice.Id,
        IsActive = true,
        Read = DataManager.Notice.HasReadHistory(notice.Id, NoticeDataManager.ReadNoticeType.ALL),
        Title = notice.TitleText ?? "",
        Date = DateOf(notice),
    };

    protected override void OnStarted()
    {
        _btnSNS.Clicked += OnClick_Sns;
        _noticeDetail.SetBtnHideEvent(HideNoticeDetail);
    }

    protected override void OnShown() => HideNoticeDetail();

    private void ShowNoticeDetail(int index)
    {
        // The list may have been read anew since.
        if (_popup.NoticeDataManager.GetTypeNoticeByID(Kind, _rows[index].Id) is not { } notice) return;
        _rows[index].Read = true;
        _goOverview.SetActive(false);
        _noticeDetail.Init(notice);
        NoticeDataManager.SetReadHistory(notice.Id);
        DataManager.Badge.SetData(BadgeDataManager.Category.Notice);
    }

    private void HideNoticeDetail()
    {
        _noticeDetail.GameObject.SetActive(false);
        _goOverview.SetActive(true);
        _noticeScrollList.Refresh();
    }

    private void OnClick_Sns()
    {
        if (_popup.NoticeDataManager.SNSBanner is not { } banner) return;
        if (!string.IsNullOrEmpty(banner.Link)) Browser.OpenPage(banner.Link);
        else _popup.GoToShortCut(banner.Shortcut ?? "", false);
    }
}
