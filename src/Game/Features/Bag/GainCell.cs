using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Bag;

/// <summary>What something turns into, and how much of it.</summary>
public sealed class GainCell : Component
{
    [Bind] private Image _icon;
    [Bind] private Text _amount;

    public void Show(Sprite? icon, string amount) => (_icon.Sprite, _amount.Value) = (icon, amount);
}
