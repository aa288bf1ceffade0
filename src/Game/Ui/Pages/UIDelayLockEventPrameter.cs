using QvEngine;

namespace Game.Ui.Pages;

/// <summary>On the effect of a page's opening: the player may tap again after so long, while the effect still plays.</summary>
public sealed class UIDelayLockEventPrameter : Component
{
    public float DelayTime { get; set; }
}
