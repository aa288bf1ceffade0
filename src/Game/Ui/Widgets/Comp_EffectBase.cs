using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>Lets the clip that an effect plays take it away: <c>&lt;Event time="1" call="SelfDestroy" /&gt;</c>.</summary>
public class Comp_EffectBase : Component
{
    /// <summary>Whatever the object still waits for does not happen any more.</summary>
    public void SelfDestroy() => GameObject.Destroy();
}
