using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>What a leg wears. Shaft: the share of the shin, and of the thigh beyond 1, that the boot covers.</summary>
internal sealed record Legwear(string Boots, float Shaft = .6f)
{
    public string? Trousers { get; init; }
    public string Cuff { get; init; } = "#FFCB3C";
    public string Sole { get; init; } = "#5A3A46";

    /// <summary>A second colour of the trousers, in rings.</summary>
    public string? Stripes { get; init; }
    public bool IsMetal { get; init; }
    public bool HasHeel { get; init; }

    public void Draw(SKCanvas c, SKPoint hip, Limb limb, float wide)
    {
        var t = Tone.Of(Boots);
        bool isLeft = MathF.Abs(limb.Turn) > 90;
        float size = 1.02f * limb.Near * MathF.Sqrt(wide), turn = isLeft ? limb.Turn - 180 : limb.Turn;
        float reach = MathF.Min(1, Shaft);
        SKPoint over = new(limb.X + ((hip.X - limb.X) * (Shaft - 1)), limb.Y + ((hip.Y - limb.Y) * (Shaft - 1)));
        SKPoint top = new(limb.EndX + ((limb.X - limb.EndX) * reach), limb.EndY + ((limb.Y - limb.EndY) * reach));
        c.At(limb.EndX, limb.EndY, size, () => Below(c), turn, isLeft);
        using (var foot = Foot())
        using (var shaft = Shaft > 1
            ? Ribbon.Tube(over.X, over.Y, 21 * wide, limb.X, limb.Y, 16.5f * wide, Between(limb, .34f).X, Between(limb, .34f).Y, 17 * wide, limb.EndX, limb.EndY, 10.5f * size)
            : Ribbon.Tube(top.X, top.Y, 18.5f * wide, Between(limb, 1 - (reach * .62f)).X, Between(limb, 1 - (reach * .62f)).Y, 17 * wide, Between(limb, .8f).X, Between(limb, .8f).Y, 11.6f * size, limb.EndX, limb.EndY, 11 * size))
        {
            var place = SKMatrix.CreateTranslation(limb.EndX, limb.EndY).PreConcat(SKMatrix.CreateRotationDegrees(turn)).PreConcat(SKMatrix.CreateScale(isLeft ? -size : size, size));
            foot.Transform(place);
            using var ankle = Shape.Oval(limb.EndX, limb.EndY, 11.4f * size, 11.4f * size);
            using var joined = Shape.Join(shaft, foot, ankle);
            using var boot = Ribbon.Soften(joined, 7 * size);
            if (IsMetal) c.Metal(boot, t);
            else c.Cloth(boot, t);
            c.Inside(boot, () => c.At(limb.EndX, limb.EndY, size, () => Creases(c, t), turn, isLeft));
        }

        if (Shaft > 1) top = over;
        SKPoint way = Shaft > 1 ? limb.Joint : limb.End;
        float length = MathF.Max(1, SKPoint.Distance(top, way));
        SKPoint low = new(top.X + ((way.X - top.X) * 13 / length), top.Y + ((way.Y - top.Y) * 13 / length)), high = new(top.X - ((way.X - top.X) * 8 / length), top.Y - ((way.Y - top.Y) * 8 / length));
        float open = Shaft > 1 ? 24 : 21.5f;
        using var cuff = Sleeve.Band(high, low, open * wide, (open - 3) * wide);
        if (IsMetal) c.Metal(cuff, Tone.Of(Cuff));
        else c.Cloth(cuff, Tone.Of(Cuff));
        if (IsMetal) Knee(c, limb, wide, t);
    }

    private static SKPoint Between(Limb limb, float way) => new(limb.X + ((limb.EndX - limb.X) * way), limb.Y + ((limb.EndY - limb.Y) * way));

    private void Knee(SKCanvas c, Limb limb, float wide, Tone t) => c.At(limb.X, limb.Y, wide, () =>
    {
        using var wing = Shape.Svg("M-20,-4 C-12,-14 12,-14 20,-4 C16,10 8,16 0,24 C-8,16 -16,10 -20,-4Z");
        c.Metal(wing, t);
        using var cap = Shape.Oval(0, -3, 12.5f, 13);
        c.Metal(cap, Tone.Of(Cuff), 1.8f);
    }, (MathF.Atan2(limb.EndY - limb.Y, limb.EndX - limb.X) * 180 / MathF.PI) - 90);

    /// <summary>Sole and heel.</summary>
    private void Below(SKCanvas c)
    {
        if (HasHeel)
        {
            using var heel = Shape.Svg("M-17,10 L-15,33 L-6,33 L-2,16Z");
            c.Cloth(heel, Tone.Of(Sole), 1.8f);
        }

        using var sole = Shape.Svg(HasHeel ? "M-16,16 C-6,18 10,30 26,33 L48,33 C56,33 54,24 46,22 L0,6Z" : "M-18,20 L-18,34 L48,34 C57,33 56,24 50,20Z");
        c.Cloth(sole, Tone.Of(Sole), 1.8f);
    }

    private SKPath Foot() => Shape.Svg(HasHeel
        ? "M-11,-14 C-13,-4 -18,6 -17,15 C-12,21 2,21 14,28 L44,29.5 C53,29.5 52,20 44,15 C34,9 22,4 15,-6 C12,-10 12,-12 11,-14Z"
        : "M-11,-14 C-13,-2 -19,8 -18.5,20 C-18,27 -15,29 -9,29 L42,29 C53,29 54,19 47,12 C39,5 26,3 17,-6 C13,-10 12,-12 11,-14Z");

    private void Creases(SKCanvas c, Tone t)
    {
        c.Fold(t, 1.5f, 17, -5, 9, 2, -2, 1);
        c.Fold(t, 1.3f, 13, -12, 6, -8, -3, -9);
        if (!HasHeel) c.Fold(t, 1.2f, 30, 28, 28, 18, 33, 8);
        c.Flat(Shape.Oval(36, 13, 6, 2.6f), t.Light.Fade(.75f), .8f);
        if (!IsMetal) return;

        // Plates over the instep.
        c.Line("M-22,-12 Q0,-4 20,-14 M-24,2 Q2,10 26,-4 M8,30 Q14,14 34,4", t.Line.Fade(.75f), 1.7f);
        c.Line("M-22,-10 Q0,-2 20,-12 M-24,4 Q2,12 26,-2 M10,31 Q16,16 36,6", SKColors.White.Fade(.7f), 1.3f);
    }
}
