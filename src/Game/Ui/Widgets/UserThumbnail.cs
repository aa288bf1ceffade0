using QvApiModels.Member;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>A player's portrait in the frame that the player chose.</summary>
public sealed class UserThumbnail : ContentViewBase
{
    private const string DefaultFrame = "user_info_edge_01";

    [Bind] private Image _imgThumbnail;
    [Bind] private Image _imgFrame;

    public void UpdateView(DefaultInsignia insignia) => UpdateView(insignia.ThumbnailMetaId, insignia.FrameMetaId);

    public void UpdateView(int thumbnailId, int frameId)
    {
        UpdateThumbnail(thumbnailId);
        UpdateFrame(frameId);
    }

    /// <summary>An unknown portrait becomes the one that everybody begins with.</summary>
    public void UpdateThumbnail(int thumbnailId)
    {
        var thumbnails = MetaTableManager.UserThumbnailRepository;
        if ((thumbnails.Get(thumbnailId) ?? (thumbnails.GetValues() is [var first, ..] ? first : null)) is { } row) UpdateThumbnail(row.ThumbnailType, row.ThumbnailId);
    }

    public void UpdateThumbnail(ThumbnailType type, int thumbnailResId) => _imgThumbnail.Sprite = AtlasService.GetUserThumbnail(type, thumbnailResId);

    public void UpdateFrame(int frameId) => UpdateFrame(MetaTableManager.UserFrameRepository.Get(frameId)?.ResourceName);

    public void UpdateFrame(string? frameResName) => _imgFrame.Sprite = AtlasService.GetUserInfo(string.IsNullOrEmpty(frameResName) ? DefaultFrame : frameResName);
}
