using Game.Ui.Rows.Notices;
using QvApiModels.Notice;
using static Game.Ui.Rows.Notices.NoticeSystemInfoListItem;

namespace Game.Features.Notices;

/// <summary>What needs saying, without pictures.</summary>
public sealed class BoardNoticeSystem : BoardNotices<NoticeSystemInfoListItem, InfoListItemData>
{
    protected override NoticeType Kind => NoticeType.System;
}
