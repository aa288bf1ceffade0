using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>The mark of a guild, in its golden frame.</summary>
public sealed class UIGuildMark : ContentViewBase
{
    [Bind] private Image _imgMark;

    /// <summary>By the mark's row. Without one the frame is empty.</summary>
    public void Show(int markId) => Show(MetaTableManager.GuildMarkRepository.Get(markId)?.GuildMarkResource);

    public void Show(string? markName) => _imgMark.Sprite = string.IsNullOrEmpty(markName) ? null : AtlasService.GetGuildMark(markName);
}
