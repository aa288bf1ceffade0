namespace Game.Ui.Rows.Notices;

/// <summary>A notice of the board.</summary>
public sealed class NoticeInfoListItem : ReadableNoticeListItem
{
    public sealed class NoticeInfoListItemData : NoticeData;
}
