using System.Numerics;
using QvValues;

namespace QvEngine.Animation.Emitters;

/// <summary>One live particle. Code may change it through <see cref="Particles.Live"/>.</summary>
public struct Particle
{
    /// <summary>In the emitter's own space, or on the screen if the emitter's particles stay behind.</summary>
    public Vector2 Position;

    public Vector2 Velocity;

    /// <summary>Seconds that it was given at its birth.</summary>
    public float Life;

    /// <summary>Seconds until it is gone.</summary>
    public float Remaining;

    public float Size;

    /// <summary>In degrees, against the clock.</summary>
    public float Rotation;

    public Color Color;

    internal float Spin;

    /// <summary>Chooses its sprite, and keeps it out of step with its neighbours.</summary>
    internal int Seed;

    /// <summary>How much of its life has passed, 0..1.</summary>
    public readonly float Age => Life <= 0 ? 1 : Math.Clamp(1 - (Remaining / Life), 0, 1);
}
