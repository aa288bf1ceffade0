namespace Game.Ui.Rows.Notices;

/// <summary>A banner below the large ones, as high as its picture.</summary>
public sealed class NoticeSubBannerListItem : BannerListItemBase
{
    public sealed class NoticeSubBannerListItemData : BannerData;
}
