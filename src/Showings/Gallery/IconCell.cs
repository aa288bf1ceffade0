using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Showings.Gallery;

/// <summary>A picture and its name, as a row or a cell of a list.</summary>
public sealed class IconCell : Component
{
    [Bind] private Image _icon;
    [Bind] private Text _txtName;

    /// <summary>The sprites of an atlas whose names begin so.</summary>
    public static IEnumerable<Sprite> Named(string atlas, string prefix) =>
        (Sprites.Atlas(atlas)?.Sprites ?? []).Where(sprite => sprite.Name.StartsWith(prefix, StringComparison.Ordinal));

    public void Show(Sprite icon, string name) => (_icon.Sprite, _txtName.Value) = (icon, name);
}
