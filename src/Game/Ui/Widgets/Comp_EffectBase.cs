using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>An effect that can take itself away. The clip that it plays may say when: <c>&lt;Event time="1" call="SelfDestroy" /&gt;</c>.</summary>
public class Comp_EffectBase : Component
{
    /// <summary>Whatever the object still waits for does not happen any more.</summary>
    public void SelfDestroy() => GameObject.Destroy();
}
