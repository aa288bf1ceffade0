using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>
/// A posed body. Clothes are drawn once, for somebody who stands upright: (0, 0) is the pit of the neck, the waist is at y = 100, the crotch
/// at 200, shoulders end at x = 50. <see cref="Bend(string)"/> moves such a drawing onto the body as it leans and turns.
/// </summary>
internal sealed class Body(Pose pose, Build build)
{
    public Pose Pose => pose;

    public Build Build => build;

    public SKPoint LeftShoulder => At(-44, 17);

    public SKPoint RightShoulder => At(44, 17);

    public SKPoint LeftHip => At(-22, 178);

    public SKPoint RightHip => At(22, 178);

    public SKPoint At(float x, float y)
    {
        float way = y / 200;
        float inside = Math.Clamp(way, -.1f, 1);
        float a = 2 * (inside - .5f) * (inside - 1), b = -4 * inside * (inside - 1), d = 2 * inside * (inside - .5f);
        var middle = new SKPoint((pose.Neck.X * a) + (pose.Waist.X * b) + (pose.Crotch.X * d), (pose.Neck.Y * a) + (pose.Waist.Y * b) + (pose.Crotch.Y * d));
        if (way > 1) middle = new(middle.X + ((pose.Crotch.X - pose.Waist.X) * (way - 1) * .6f), middle.Y + ((y - 200) * MathF.Abs(pose.Crotch.Y - pose.Neck.Y) / 200));
        float step = Math.Clamp(way, 0, 1), turn = (pose.Shoulders + ((pose.Pelvis - pose.Shoulders) * step * step * (3 - (2 * step)))) * MathF.PI / 180;
        float wide = way < .5f ? Mix(build.Shoulders, build.Waist, Math.Clamp(way * 2, 0, 1)) : Mix(build.Waist, build.Hips, Math.Clamp((way - .5f) * 2.6f, 0, 1));
        return new(middle.X + (x * wide * MathF.Cos(turn)), middle.Y + (x * wide * MathF.Sin(turn)));
    }

    public SKPath Bend(string svg)
    {
        using var flat = SKPath.ParseSvgPathData(svg);
        return Bend(flat);
    }

    public SKPath Bend(SKPath flat)
    {
        using var bent = new SKPathBuilder();
        var p = new SKPoint[4];
        using var verbs = flat.CreateRawIterator();
        for (var verb = verbs.Next(p); verb != SKPathVerb.Done; verb = verbs.Next(p))
            switch (verb)
            {
                case SKPathVerb.Move: bent.MoveTo(At(p[0])); break;
                case SKPathVerb.Line:
                    for (int i = 1; i <= 4; i++) bent.LineTo(At(p[0].X + ((p[1].X - p[0].X) * i / 4), p[0].Y + ((p[1].Y - p[0].Y) * i / 4)));
                    break;
                case SKPathVerb.Quad: bent.QuadTo(At(p[1]), At(p[2])); break;
                case SKPathVerb.Conic: bent.ConicTo(At(p[1]), At(p[2]), verbs.ConicWeight()); break;
                case SKPathVerb.Cubic: bent.CubicTo(At(p[1]), At(p[2]), At(p[3])); break;
                case SKPathVerb.Close: bent.Close(); break;
            }

        return bent.Detach();
    }

    private SKPoint At(SKPoint p) => At(p.X, p.Y);

    private static float Mix(float a, float b, float t) => a + ((b - a) * t * t * (3 - (2 * t)));
}
