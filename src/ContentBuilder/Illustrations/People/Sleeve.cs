using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>What an arm wears, from the shoulder down.</summary>
internal sealed record Sleeve
{
    public string? Glove { get; init; }

    /// <summary>Cloth along the arm, and the share of it that is covered.</summary>
    public string? Color { get; init; }
    public float Reach { get; init; } = 1;

    /// <summary>How much the sleeve opens at its end: 1 tight, 2.6 a wizard's.</summary>
    public float Flare { get; init; } = 1.15f;
    public string? Cuff { get; init; }

    /// <summary>It is of another cloth than the body, so its seam must show.</summary>
    public bool HasSeam { get; init; }

    /// <summary>The turned edge of a glove.</summary>
    public string? GloveCuff { get; init; }

    /// <summary>Metal or leather round the forearm.</summary>
    public string? Bracer { get; init; }

    /// <summary>Plates on the shoulder.</summary>
    public string? Pauldron { get; init; }
    public string PauldronTrim { get; init; } = "#FFCB3C";

    public void Draw(SKCanvas c, SKPoint shoulder, Limb limb, float wide)
    {
        if (Color is not null) Cloth(c, shoulder, limb, wide);
        if (GloveCuff is not null)
        {
            using var edge = Band(Between(limb.Joint, limb.End, .76f), Between(limb.Joint, limb.End, 1.04f), 12.5f * wide * limb.Near, 9.5f * wide * limb.Near);
            c.Cloth(edge, Tone.Of(GloveCuff), 1.8f);
        }

        if (Bracer is not null) Brace(c, limb, wide);
        if (Pauldron is not null) Plates(c, shoulder, limb, wide);
    }

    private void Cloth(SKCanvas c, SKPoint shoulder, Limb limb, float wide)
    {
        var t = Tone.Of(Color!);
        bool isShort = Reach <= .5f;
        SKPoint elbow = limb.Joint, middle = Between(shoulder, elbow, .5f);
        SKPoint end = isShort ? Between(shoulder, elbow, Reach * 2) : Between(elbow, limb.End, (Reach * 2) - 1);
        SKPoint before = isShort ? Between(shoulder, elbow, (Reach * 2) - .16f) : Between(elbow, limb.End, (Reach * 2) - 1.14f);
        float open = (isShort ? 13 : 11.5f * limb.Near) * wide * Flare;
        using var ball = Shape.Oval(shoulder.X, shoulder.Y, 14.5f * wide, 14.5f * wide);
        using var tube = isShort
            ? Ribbon.Tube(shoulder.X, shoulder.Y, 15 * wide, (shoulder.X + end.X) / 2, (shoulder.Y + end.Y) / 2, 15.5f * wide * Flare, end.X, end.Y, open)
            : Ribbon.Tube(
                shoulder.X, shoulder.Y, 14.5f * wide, middle.X, middle.Y, 14.5f * wide, elbow.X, elbow.Y, 12.5f * wide * MathF.Sqrt(Flare),
                (elbow.X + end.X) / 2, (elbow.Y + end.Y) / 2, 12.5f * wide * ((Flare * .6f) + .4f), end.X, end.Y, open);
        using var sleeve = tube.Op(ball, SKPathOp.Union) ?? new SKPath(tube);
        c.Cloth(sleeve, t);
        c.Inside(sleeve, () =>
        {
            float dx = elbow.X - shoulder.X, dy = elbow.Y - shoulder.Y;
            c.Fold(t, 2.2f, elbow.X - (dx * .12f) - (dy * .16f), elbow.Y - (dy * .12f) + (dx * .16f), elbow.X, elbow.Y, elbow.X + (dy * .14f) + (dx * .1f), elbow.Y - (dx * .14f) + (dy * .1f));
            c.Fold(t, 1.8f, elbow.X - (dx * .3f) - (dy * .14f), elbow.Y - (dy * .3f) + (dx * .14f), elbow.X - (dx * .2f), elbow.Y - (dy * .2f), elbow.X + (dy * .08f) - (dx * .06f), elbow.Y - (dx * .08f) - (dy * .06f));
        });
        if (Cuff is null) return;
        using var band = Band(before, end, open * 1.08f, open * 1.14f);
        c.Cloth(band, Tone.Of(Cuff), 1.8f);
    }

    private void Brace(SKCanvas c, Limb limb, float wide)
    {
        var t = Tone.Of(Bracer!);
        SKPoint from = Along(limb, .28f), to = Along(limb, 1.02f);
        using var plate = Band(from, to, 14.5f * wide * MathF.Sqrt(limb.Near), 12.6f * wide * limb.Near);
        c.Metal(plate, t);
        SKPoint edge = Along(limb, .2f), next = Along(limb, .36f);
        using var rim = Band(edge, next, 17 * wide * MathF.Sqrt(limb.Near), 16.6f * wide * MathF.Sqrt(limb.Near));
        c.Metal(rim, Palette.Gold, 1.8f);
    }

    private void Plates(SKCanvas c, SKPoint shoulder, Limb limb, float wide)
    {
        var t = Tone.Of(Pauldron!);
        var trim = Tone.Of(PauldronTrim);
        float turn = MathF.Atan2(limb.Y - shoulder.Y, limb.X - shoulder.X) * 180 / MathF.PI;
        c.At(shoulder.X, shoulder.Y, wide * .98f, () =>
        {
            foreach (float low in new[] { 15f, 5f })
            {
                using var lame = Shape.Svg(FormattableString.Invariant($"M-22,{low} C-10,{low + 8} 12,{low + 8} 24,{low + 1} L21,{low + 14} C10,{low + 20} -8,{low + 20} -18,{low + 13}Z"));
                c.Metal(lame, t, 1.8f);
            }

            using var dome = Shape.Svg("M-26,8 C-31,-16 -14,-31 2,-31 C20,-31 32,-15 28,9 C16,16 -12,16 -26,8Z");
            c.Metal(dome, t);
            c.Fold(t, 1.4f, -14, -20, -19, -8, -17, 4);
            using var edge = Shape.Svg("M-28,1 C-14,9 18,9 30,2 L28,12 C16,19 -12,19 -26,11Z");
            c.Metal(edge, trim, 1.6f);
            using var stud = Shape.Svg("M1,-22 L9,-12 L1,-1 L-7,-12Z");
            c.Metal(stud, trim, 1.5f);
        }, turn - 90);
    }

    private static SKPoint Along(Limb limb, float way) => new(limb.X + ((limb.EndX - limb.X) * way), limb.Y + ((limb.EndY - limb.Y) * way));

    private static SKPoint Between(SKPoint from, SKPoint to, float way) => new(from.X + ((to.X - from.X) * way), from.Y + ((to.Y - from.Y) * way));

    /// <summary>A short tube with slightly bulging ends.</summary>
    public static SKPath Band(SKPoint from, SKPoint to, float wide, float end)
    {
        float dx = to.X - from.X, dy = to.Y - from.Y, length = MathF.Max(.01f, MathF.Sqrt((dx * dx) + (dy * dy)));
        float nx = -dy / length, ny = dx / length, bow = .3f;
        return Shape.Svg(FormattableString.Invariant(
            $"M{from.X + (nx * wide)},{from.Y + (ny * wide)} Q{from.X - (dx / length * wide * bow)},{from.Y - (dy / length * wide * bow)} {from.X - (nx * wide)},{from.Y - (ny * wide)} L{to.X - (nx * end)},{to.Y - (ny * end)} Q{to.X + (dx / length * end * bow)},{to.Y + (dy / length * end * bow)} {to.X + (nx * end)},{to.Y + (ny * end)}Z"));
    }
}
