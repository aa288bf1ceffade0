using QvEngine;

namespace Game.Ui.Tooltips;

/// <summary>The layer of the explaining panels.</summary>
public sealed partial class TooltipView : Component
{
}
