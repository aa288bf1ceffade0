using System.Numerics;

namespace Game.Ui.Widgets;

/// <summary>Moves its object in some languages: <c>jpn="0 4"</c>.</summary>
public sealed class UILocalizeTypeOffset : ValueByLanguage
{
    private protected override void Change(Vector2 by) => Transform.AnchoredPosition += by;
}
