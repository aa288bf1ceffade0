using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Stones with a lit top, a clear side and a dark one.</summary>
internal static class Rocks
{
    public static void Boulder(Easel e, Phrase p) => Block(e, p.Color("#A9A6C8"), 0, 0, e.Luck(32, 44), e.Luck(34, 54), p);

    public static void Pile(Easel e, Phrase p)
    {
        var t = p.Color("#A9A6C8");
        Block(e, t, 30, -6, 30, 46, p);
        Block(e, t, -22, -2, 36, 66, p);
        Block(e, t, 16, 6, 24, 26, p);
    }

    /// <summary>pillar X Y SIZE: a needle of rock, for the middle distance or the frame.</summary>
    public static void Pillar(Easel e, Phrase p)
    {
        var t = p.Color("#A9A6C8");
        Block(e, t, 26, 0, 34, 110, p);
        Block(e, t, -16, 4, 38, 190, p);
        Block(e, t, -48, 8, 24, 70, p);
    }

    public static void Arch(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#A9A6C8");
        using var arch = Shape.Svg("M-104,4 C-112,-60 -96,-132 -40,-150 C10,-166 76,-150 98,-100 C112,-66 104,-30 110,4 L56,4 C54,-30 60,-62 40,-84 C16,-104 -26,-98 -40,-72 C-52,-46 -44,-20 -48,4Z");
        c.Toy(arch, t, 3, 18);
        c.Inside(arch, () =>
        {
            foreach (string crack in new[] { "M-90,-60 L-50,-56", "M-60,-130 L-34,-92", "M10,-156 L14,-98", "M76,-134 L44,-86", "M106,-60 L52,-52", "M-98,-24 L-48,-20", "M104,-20 L56,-24" }) c.Line(crack, t.Deep.Fade(.5f), 3);
            if (p.Has("moss")) Moss(e, "M-120,-150 L120,-170 L104,-96 Q92,-120 78,-116 Q60,-138 44,-128 Q20,-146 0,-138 Q-24,-146 -44,-126 Q-66,-124 -82,-100Z");
        });
    }

    /// <summary>A rock of a lit top and two sides; it may wear moss or snow.</summary>
    public static void Block(Easel e, Tone t, float x, float y, float half, float high, Phrase p) => e.Canvas.At(x, y, 1, () =>
    {
        var c = e.Canvas;
        float lean = e.Luck(-.12f, .12f) * half, cut = e.Luck(.1f, .35f) * half;
        (float, float)[] outline =
        [
            (-half, 4), (-half * e.Luck(.98f, 1.12f), -high * .45f), (-half * .62f + lean, -high * .9f), (lean - half * .1f, -high), (half * .5f + lean, -high * e.Luck(.82f, .95f)), (half * 1.02f, -high * .5f), (half * 1.05f, 4), (half * .3f, 8), (-half * .4f, 8),
        ];
        using var rock = Shape.Round(half * .16f, outline);
        c.Toy(rock, t, 2.6f, half * .3f);
        c.Inside(rock, () =>
        {
            c.Flat(Shape.Round(3, (cut, -high * .74f), (half * .5f + lean, -high), (half * 1.3f, -high * .5f), (half * 1.3f, 12), (cut + half * .12f, 12)), t.Deep.Fade(.38f));
            c.Flat(Shape.Round(3, (-half * .62f + lean, -high * 1.02f), (lean, -high * 1.1f), (half * .55f + lean, -high), (cut, -high * .74f), (-half * .55f, -high * .72f)), Ink.Mix(t.Light, SKColors.White, .3f).Fade(.9f));
            c.Line($"M{-half * .5f},{-high * .4f} l{half * .3f},{high * .12f} l{-half * .05f},{high * .14f}", t.Deep.Fade(.55f), 2.4f);
            if (p.Has("moss") || p.Has("snow"))
            {
                var cover = p.Has("snow") ? Palette.Snow : Tone.Of("#7CCB4A");
                c.Toy(Shape.Svg($"M{-half * 1.2f},{-high * 1.2f} L{half * 1.2f},{-high * 1.2f} L{half * .9f},{-high * .62f} Q{half * .6f},{-high * .78f} {half * .4f},{-high * .64f} Q{half * .15f},{-high * .84f} {-half * .1f},{-high * .62f} Q{-half * .4f},{-high * .8f} {-half * .6f},{-high * .56f} Q{-half * .8f},{-high * .7f} {-half * 1.2f},{-high * .4f}Z"), cover, 1.6f, 6);
            }
        });
    });

    private static void Moss(Easel e, string outline) => e.Canvas.Toy(Shape.Svg(outline), Tone.Of("#7CCB4A"), 2, 7);
}
