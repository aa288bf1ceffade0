using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;

namespace Game.Features.Library;

/// <summary>A book of stories: its first page's picture is the cover.</summary>
public sealed class StoryReplayGroupListItem : ListItem<StoryReplayGroupListItem.ItemData>
{
    [Bind] private Text _txtGroupTitle1;
    [Bind] private Text _txtGroupTitle2;
    [Bind] private Image _imgResource;

    /// <summary>Fills the frame around it; what is too much is cut.</summary>
    public static void ShowPicture(Image image, string? name)
    {
        var picture = string.IsNullOrEmpty(name) ? null : ResourceManager.LoadResource<Sprite>("Background/" + name, ResourceManager.Bundle.background_storyreplay);
        image.Enabled = picture is not null;
        if (picture is null) return;
        image.Sprite = picture;
        var frame = image.GameObject.Parent!.Transform.Rect;
        image.Transform.Size = picture.Size * MathF.Max(frame.Width / picture.Size.X, frame.Height / picture.Size.Y);
    }

    protected override void Show(ItemData data)
    {
        var first = data.First;
        _txtGroupTitle1.Value = LocalText.GetScriptString(first.ScriptGroupTitle1);
        _txtGroupTitle2.Value = LocalText.GetScriptString(first.ScriptGroupTitle2);
        ShowPicture(_imgResource, first.ImageResourceName);
    }

    /// <param name="first">The book's first page speaks for it.</param>
    public sealed class ItemData(StoryReplayData first) : ListItemData
    {
        public StoryReplayData First { get; } = first;
    }
}
