using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows;

/// <summary>A page of an image guide: a picture, words, or both.</summary>
public sealed class ImageGuideListItem : ListItem<ImageGuideListItem.ItemData>
{
    [Bind] private Image _img;
    [Bind] private Text _txt;

    protected override void Show(ItemData page)
    {
        _img.GameObject.SetActive(page.SpriteImg is not null);
        _img.Sprite = page.SpriteImg;
        _txt.GameObject.SetActive(page.StringDataId.Length > 0);
        _txt.Value = LocalText.GetString(page.StringDataId);
    }

    /// <param name="spriteImg">May be missing.</param>
    /// <param name="stringDataId">The key of the words; may be empty.</param>
    public sealed class ItemData(Sprite? spriteImg, string stringDataId) : ListItemData
    {
        public Sprite? SpriteImg { get; } = spriteImg;

        public string StringDataId { get; } = stringDataId;
    }
}
