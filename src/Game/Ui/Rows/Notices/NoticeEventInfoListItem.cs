/*
 * Adds a picture and a mark for unread news to the title and date that the base class shows.
 */
using Game.Ui.Widgets;
using QvApiModels.Notice;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Notices;

/// <summary>An event among the news, with its picture.</summary>
public sealed class NoticeEventInfoListItem : NoticeListItemBase
{
    [Bind] private WebPicture _picture;
    [Bind] private GameObject _goNotRead;

    protected override void Show(NoticeData data)
    {
        base.Show(data);
        _goNotRead.SetActive(!data.Read);
        // Data of another notice type passes the cast as null, so the picture gets no address
        // while title and date still appear.
        _picture.Show((data as InfoListItemData)?.ImageUrl);
    }

    public sealed class InfoListItemData : NoticeData
    {
        public NoticeType NoticeType { get; set; } = NoticeType.Event;

        public string ImageUrl { get; set; } = "";
    }
}
