using ContentBuilder.Illustrations.People;

namespace ContentBuilder.Illustrations;

/// <summary>
/// The band that runs across the screen when a hero uses the skill, as data. Places are as in an illustration, but (0, 0) is the middle of
/// the band, which shows about 480 x 170 units. Head, hat and weapon burst out over its upper edge.
/// </summary>
internal sealed record CutIn
{
    public const float Width = 720, Height = 500, Scale = 1.5f;

    /// <summary>Where (0, 0) is on the picture.</summary>
    public static readonly SkiaSharp.SKPoint Middle = new(360, 328);

    public required Pose Pose { get; init; }
    public required Features Face { get; init; }

    /// <summary>From back to front, without what the band cuts off anyway.</summary>
    public required Action<Stage>[] Pieces { get; init; }

    /// <summary>A head on the left of the band that looks to the right, where one arm does something.</summary>
    public static Pose LookRight(float y, float tilt, float size, Limb arm) => new()
    {
        Head = new(-84, y),
        HeadTilt = tilt,
        HeadSize = size * Smaller,
        Neck = new(-92, y + 86),
        Waist = new(-100, 190),
        Crotch = new(-100, 290),
        RightArm = arm,
    };

    /// <summary>The same the other way round.</summary>
    public static Pose LookLeft(float y, float tilt, float size, Limb arm) => new()
    {
        Head = new(86, y),
        LooksLeft = true,
        HeadTilt = tilt,
        HeadSize = size * Smaller,
        Neck = new(96, y + 86),
        Waist = new(104, 190),
        Crotch = new(104, 290),
        LeftArm = arm,
    };

    private const float Smaller = .9f;

    /// <summary>Where the speed lines come from.</summary>
    public SkiaSharp.SKPoint Focus { get; init; } = new(70, 10);
}
