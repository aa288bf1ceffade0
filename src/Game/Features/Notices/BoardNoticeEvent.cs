using Game.Ui.Rows.Notices;
using QvApiModels.Notice;
using static Game.Ui.Rows.Notices.NoticeEventInfoListItem;

namespace Game.Features.Notices;

/// <summary>Events with their pictures.</summary>
public sealed class BoardNoticeEvent : BoardNotices<NoticeEventInfoListItem, InfoListItemData>
{
    protected override NoticeType Kind => NoticeType.Event;

    protected override InfoListItemData MakeRow(TypeNotice notice, int index)
    {
        var row = base.MakeRow(notice, index);
        row.ImageUrl = notice.TitleImageUrl ?? "";
        return row;
    }
}
