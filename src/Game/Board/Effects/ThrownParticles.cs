using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>What an effect throws upwards. It arrives wherever the target is, near or far.</summary>
public sealed class ThrownParticles : Component
{
    /// <summary>The rest of its life it spends at the target, where it shrinks away.</summary>
    private const float ShareInFlight = 0.9f;

    [Bind] private Particles[] _thrown = [];

    public void SetDistance(float distance)
    {
        foreach (var thrown in _thrown)
        {
            float speed = distance / (thrown.Life.Max * ShareInFlight);
            thrown.Speed = new Between(speed, speed);
        }
    }
}
