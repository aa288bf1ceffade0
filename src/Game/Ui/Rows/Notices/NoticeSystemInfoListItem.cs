using QvApiModels.Notice;

namespace Game.Ui.Rows.Notices;

/// <summary>News about the game itself: maintenance, versions, rules.</summary>
public sealed class NoticeSystemInfoListItem : ReadableNoticeListItem
{
    public sealed class InfoListItemData : NoticeData
    {
        public NoticeType NoticeType { get; set; } = NoticeType.System;

        public string ImageUrl { get; set; } = "";
    }
}
