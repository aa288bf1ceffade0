using System.Numerics;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Gives the row, column or grid on the same object more room at its upper and lower edge in some languages: <c>jpn="4 0"</c>.</summary>
public sealed class UILocalizeTypePaddingChanger : ValueByLanguage
{
    private protected override void Change(Vector2 by)
    {
        if (Get<LayoutGroup>() is { } group) group.Padding += new Vector4(0, by.X, 0, by.Y);
    }
}
