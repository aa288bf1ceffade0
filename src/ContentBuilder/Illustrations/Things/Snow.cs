using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>The stock of the ice-cream stall on Eiderdown Pass. Both looks of its keeper are painted with it.</summary>
internal static class Snow
{
    private static readonly Tone Waffle = Tone.Of("#E8A85A"), Wool = Tone.Of("#FF8A3A"), Ice = Tone.Of("#BFE8FF"), Berry = Tone.Of("#FFB4CC");

    /// <summary>A ball, dented by the hand that has formed it.</summary>
    public static void Ball(SKCanvas c, float x, float y, float r, Tone? t = null) => c.At(x, y, r / 30, () =>
    {
        using var ball = Shape.Svg("M-30,0 C-32,-18 -16,-31 2,-30 C20,-31 32,-16 30,2 C31,20 16,31 -2,30 C-20,31 -29,18 -30,0Z");
        c.Cloth(ball, t ?? Palette.Snow, 2.2f);
        foreach (var (dx, dy, size) in new[] { (-10f, 6f, 5f), (10f, -8f, 4f), (8f, 14f, 3.4f) }) c.Flat(Shape.Oval(dx, dy, size, size * .6f), (t ?? Palette.Snow).Shade.Fade(.8f), .6f);
    });

    /// <summary>A cone as long as an arm, upright with the grip at (0, 0). The upper scoop flies first.</summary>
    public static void Cone(SKCanvas c) => Cone(c, Waffle);

    /// <summary>The same for an ice palace: five scoops, and a sparkler in them.</summary>
    public static void GrandCone(SKCanvas c)
    {
        c.Halo(0, -160, 120, Palette.Blue.Light, .8f);
        foreach (float x in new[] { -44f, 44f }) Ball(c, x, -104, 27, x < 0 ? Berry : Ice);
        using (var stick = Ribbon.Of(20, -190, 2.6f, 38, -246, 2.2f)) c.Metal(stick, Palette.Steel, 1.6f);
        c.Halo(40, -254, 44, Palette.Sun);
        c.Glow(Shape.Star(40, -254, 24, 8, 8, 1.5f), Palette.Yellow, 7);
        Cone(c, Palette.Gold);
    }

    private static void Cone(SKCanvas c, Tone waffle)
    {
        Ball(c, 2, -176, 31);
        foreach (var (x, y, turn, color) in new[] { (-10f, -188f, 30f, "#FF6A6A"), (12f, -180f, -40f, "#3FA9F5"), (2f, -196f, 80f, "#FFC83A"), (18f, -194f, 10f, "#8ADF5A") })
            c.At(x, y, 1, () => c.Cloth(Shape.Box(-6, -2, 12, 4, 2), Tone.Of(color), 1), turn);
        Ball(c, -24, -128, 34, Ice);
        Ball(c, 26, -126, 34, Berry);
        using var cone = Shape.Svg("M-56,-112 C-24,-96 26,-96 58,-112 L12,44 C8,56 -6,56 -10,44Z");
        c.Cloth(cone, waffle, 2.4f);
        c.Inside(cone, () =>
        {
            for (int i = -5; i < 10; i++)
            {
                c.Line(FormattableString.Invariant($"M{-90 + (i * 22)},-130 L{-20 + (i * 22)},60"), waffle.Deep.Fade(.55f), 2.4f);
                c.Line(FormattableString.Invariant($"M{90 - (i * 22)},-130 L{20 - (i * 22)},60"), waffle.Deep.Fade(.55f), 2.4f);
            }

            Studio.Shade(c, cone, waffle.Shade.Fade(.7f), 12, .2f);
        });
        using var drip = Shape.Svg("M-58,-116 C-24,-100 26,-100 60,-116 C60,-98 50,-96 46,-104 C42,-82 30,-86 28,-100 C18,-76 6,-82 4,-98 C-6,-80 -18,-86 -22,-100 C-28,-86 -38,-90 -40,-104 C-48,-94 -58,-100 -58,-116Z");
        c.Cloth(drip, Palette.Snow, 1.7f);
    }

    /// <summary>Earmuffs over two small horns, in head units.</summary>
    public static void Muffs(SKCanvas c)
    {
        foreach (var (x, y, turn) in new[] { (-25f, -58f, -24f), (31f, -58f, 24f) })
            c.At(x, y, 1, () =>
            {
                c.Cloth(Shape.Svg("M-10,6 C-11,-12 -5,-26 3,-32 C9,-24 12,-10 10,6 C4,11 -4,11 -10,6Z"), Palette.Cream, 1.9f);
                c.Line("M-8,-4 Q0,0 9,-5 M-5,-15 Q1,-12 7,-16", Palette.Cream.Deep, 1.8f);
            }, turn);
        using (var band = Ribbon.Flow(-55, 0, 4.5f, -50, -48, 5.5f, 3, -74, 6, 54, -48, 5.5f, 60, 0, 4.5f)) c.Metal(band, Palette.Blue, 1.8f);
        foreach (float x in new[] { -54f, 58f })
        {
            using var muff = Shape.Balls(x, 4, 17, x - 5, -8, 11, x + 5, -7, 11, x - 6, 14, 11, x + 6, 13, 11);
            c.Cloth(muff, Wool, 1.9f);
            c.Line(FormattableString.Invariant($"M{x - 8},-6 Q{x - 2},2 {x - 9},10 M{x + 3},-8 Q{x + 8},0 {x + 3},12"), Wool.Deep.Fade(.6f), 1.8f);
        }
    }

    /// <summary>A crown that is never quite the same the next morning.</summary>
    public static void Icicles(SKCanvas c)
    {
        foreach (var (x, high, turn) in new[] { (-36f, 34f, -26f), (40f, 34f, 26f), (-17f, 46f, -11f), (22f, 46f, 12f), (2f, 58f, 0f) })
            c.At(x, -52 - (high * .06f), 1, () => c.Metal(Shape.Svg(FormattableString.Invariant($"M-9,8 L-6,{-high * .55f} L0,{-high} L7,{-high * .55f} L9,8Z")), Ice, 1.8f), turn);
        using var band = Ribbon.Flow(-54, -10, 2.6f, -38, -46, 3.6f, 2, -62, 4, 42, -46, 3.6f, 56, -12, 2.6f);
        c.Metal(band, Palette.Gold, 1.7f);
        Ball(c, 2, -52, 10);
    }
}
