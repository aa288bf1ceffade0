using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Hud;

/// <summary>The troop's cards in a row.</summary>
public sealed class IngameCardView : Component
{
    [Bind] private Row _horizontalLayout;

    /// <summary>One more card, to the right of the others.</summary>
    public UICardUnit CreateSlot() => LayoutLibrary.Load("UI/Ingame/UICardUnit").Create<UICardUnit>(_horizontalLayout.GameObject);
}
