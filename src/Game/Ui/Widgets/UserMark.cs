using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Widgets;

/// <summary>All with which players show themselves: portrait, frame, title and flag.</summary>
public sealed class UserMark : ContentViewBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Image _imgFlag;
    [Bind] private Image _imgFlagBar;
    [Bind] private Image _imgTitle;
    [Bind] private Text _txtTitle;

    /// <summary>An unknown title or flag becomes the one that everybody begins with.</summary>
    public void UpdateView(int thumbnailId, int frameId, int flagId, int titleId)
    {
        _userThumbnail.UpdateView(thumbnailId, frameId);
        if (MetaTableManager.UserFlagRepository.Get(flagId) is { } flag) UpdateFlag(flag);
        else if (MetaTableManager.UserFlagRepository.GetValues() is [var firstFlag, ..]) UpdateFlag(firstFlag);
        if (MetaTableManager.UserTitleRepository.Get(titleId) is { } title) UpdateTitle(title);
        else if (MetaTableManager.UserTitleRepository.GetValues() is [var firstTitle, ..]) UpdateTitle(firstTitle);
    }

    public void UpdateThumbnail(ThumbnailType type, int thumbnailResId) => _userThumbnail.UpdateThumbnail(type, thumbnailResId);

    public void UpdateFrame(string? frameResName) => _userThumbnail.UpdateFrame(frameResName);

    public void UpdateFlag(UserFlagData flag)
    {
        _imgFlag.Sprite = AtlasService.GetUserInfoFlag(flag.ResourceName);
        _imgFlagBar.Sprite = AtlasService.GetUserInfo(flag.ResourceBarName);
    }

    public void UpdateTitle(UserTitleData title)
    {
        _imgTitle.Sprite = AtlasService.GetUserInfo(title.ResourceName);
        _txtTitle.Value = LocalText.GetString(title.TitleStringId);
    }
}
