namespace Game.Ui.Rows.Notices;

/// <summary>A large banner, one page of a strip.</summary>
public sealed class NoticeMainBannerListItem : BannerListItemBase
{
    public sealed class NoticeMainBannerListItemData : BannerData;
}
