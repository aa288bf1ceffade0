using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>
/// How a hero stands, as places on the picture: feet near (0, 0), y downwards, a grown hero about 640 high. "Left" and "right" are the
/// viewer's. Begin with the line from head to standing foot, then tilt shoulders and pelvis against each other.
/// </summary>
internal sealed record Pose
{
    public SKPoint Head { get; init; } = new(6, -548);

    /// <summary>Degrees, positive to the right.</summary>
    public float HeadTilt { get; init; }

    public bool LooksLeft { get; init; }
    public float HeadSize { get; init; } = 1.42f;

    /// <summary>The pit of the neck, the waist and the crotch.</summary>
    public SKPoint Neck { get; init; } = new(0, -462);
    public SKPoint Waist { get; init; } = new(0, -368);
    public SKPoint Crotch { get; init; } = new(0, -268);

    /// <summary>Degrees by which the right side is lower.</summary>
    public float Shoulders { get; init; }
    public float Pelvis { get; init; }

    public Limb LeftArm { get; init; }
    public Limb RightArm { get; init; }
    public Limb LeftLeg { get; init; }
    public Limb RightLeg { get; init; }
}
