using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>An effect that is copied by others than the factory, and therefore clears itself away when it has played.</summary>
public sealed class PassingEffect : Component
{
    [Bind] private float _duration = 1;

    protected override void OnCreated() => CallLater(_duration, GameObject.Destroy);
}
