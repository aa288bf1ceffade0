namespace ContentBuilder.Figures;

/// <summary>
/// How a figure stands. Swing: weapon arm -1..1. Tilt: head in degrees. Off: the near hand. Stride: feet apart 0..1.
/// Two heroes on one picture should never share a pose.
/// </summary>
internal readonly record struct Pose(float Swing, float Tilt, float OffX, float OffY, float Stride)
{
    public static readonly Pose Idle = new(0, -2, -46, -56, 0);
    public static readonly Pose Guard = new(.35f, 2, -48, -62, .35f);
    public static readonly Pose Hip = new(.1f, 4, -40, -62, .2f);
    public static readonly Pose Wave = new(.1f, -7, -68, -124, .15f);
    public static readonly Pose Cheer = new(1, -6, -66, -118, .3f);
    public static readonly Pose Leap = new(1, 5, -62, -76, 1);
}
