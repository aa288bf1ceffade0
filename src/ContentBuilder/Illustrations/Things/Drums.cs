using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>What a drummer needs, and those who march behind him. Both looks of the hero are painted with it.</summary>
internal static class Drums
{
    private static readonly Tone Coat = Tone.Of("#FFC22E"), Sky = Tone.Of("#3F74D8");

    /// <summary>A stick with a round head, with the grip at (0, 0).</summary>
    public static void Stick(SKCanvas c)
    {
        using (var wood = Ribbon.Of(0, 34, 5, 0, -84, 4.4f)) c.Cloth(wood, Tone.Of("#E0A060"), 2);
        c.Cloth(Shape.Oval(0, -92, 12, 14), Palette.Cream, 2);
    }

    /// <summary>The drum-major's staff, with a crown that hums.</summary>
    public static void Mace(SKCanvas c)
    {
        using (var pole = Ribbon.Of(0, 108, 6, 0, -112, 6)) c.Metal(pole, Palette.Steel, 2);
        for (int i = 0; i < 6; i++)
        {
            float y = 84 - (i * 32);
            c.Line(FormattableString.Invariant($"M-7,{y} Q0,{y - 4} 7,{y - 16}"), Palette.Red.Base, 5);
        }

        c.Metal(Shape.Oval(0, 112, 10, 10), Palette.Gold, 2);
        c.Halo(0, -146, 90, Palette.Sun, .8f);
        c.Metal(Shape.Oval(0, -146, 32, 34), Palette.Gold, 2.4f);
        c.Cloth(Shape.Svg("M-33,-140 C-16,-130 16,-130 33,-140 L32,-154 C16,-144 -16,-144 -32,-154Z"), Sky, 1.7f);
        c.Metal(Shape.Round(3, (-22, -178), (-28, -208), (-11, -194), (0, -218), (11, -194), (28, -208), (22, -178)), Palette.Gold, 2);
    }

    /// <summary>Seen from the front and a little from above, with its middle at (0, 0).</summary>
    public static void Drum(SKCanvas c)
    {
        using var side = Shape.Svg("M-56,-30 L56,-30 L52,34 C28,50 -28,50 -52,34Z");
        c.Cloth(side, Sky, 2.4f);
        c.Inside(side, () =>
        {
            foreach (var (color, width) in new[] { (Palette.Cream.Line, 6.4f), (Palette.Cream.Light, 3.6f) }) c.Line("M-56,-20 L-40,40 L-22,-16 L-6,46 L10,-14 L26,44 L42,-18 L54,36", color, width);
            Studio.Shade(c, side, Sky.Deep.Fade(.55f), 12, .2f);
        });
        using var low = Shape.Svg("M-54,28 C-28,44 28,44 54,28 L52,42 C28,58 -28,58 -52,42Z");
        c.Metal(low, Palette.Gold, 2);
        using var rim = Shape.Oval(0, -30, 60, 17);
        c.Metal(rim, Palette.Gold, 2.4f);
        c.Cloth(Shape.Oval(0, -32, 50, 11.6f), Palette.Snow, 1.6f);
    }

    /// <summary>A tall cap with a peak and a tuft, in head units.</summary>
    public static void Shako(SKCanvas c, Tone t)
    {
        c.Cloth(Shape.Balls(4, -104, 9, -2, -98, 8, 10, -97, 8), Palette.Red, 1.9f);
        using var cap = Shape.Svg("M-48,-30 C-50,-52 -46,-74 -44,-90 C-22,-100 28,-100 48,-90 C50,-74 54,-52 53,-32 C28,-46 -24,-46 -48,-30Z");
        c.Cloth(cap, t, 1.9f);
        using var top = Shape.Svg("M-46,-88 C-22,-99 28,-99 50,-88 L49,-78 C28,-88 -22,-88 -45,-78Z");
        c.Metal(top, Palette.Gold, 1.6f);
        foreach (var (color, width) in new[] { (Palette.Gold.Line, 6f), (Palette.Gold.Base, 3.4f) }) c.Line("M-46,-72 C-24,-44 30,-44 51,-72", color, width);
        c.Metal(Shape.Star(4, -68, 15, 7.5f, 5, 2.4f), Palette.Gold, 1.7f);
        using var peak = Shape.Svg("M-54,-22 C-40,-46 42,-48 60,-26 C54,-14 40,-26 4,-27 C-30,-28 -48,-10 -54,-22Z");
        c.Cloth(peak, Palette.Navy, 1.9f);
    }

    /// <summary>The marshal's: white, with a plume of three colours, a band of laurels and a sun.</summary>
    public static void GrandShako(SKCanvas c)
    {
        foreach (var (x, turn, color) in new[] { (-10f, -24f, "#3F74D8"), (18f, 24f, "#3F74D8"), (4f, 0f, "#E8434A") })
            c.At(x, -88, 1, () =>
            {
                using var plume = Ribbon.Flow(0, 0, 5, -4, -26, 13, 2, -50, 12, 12, -66, 0);
                c.Cloth(plume, Tone.Of(color), 1.8f);
                c.Fold(Tone.Of(color), 1.6f, 0, -6, -2, -28, 6, -54);
            }, turn);
        Shako(c, Tone.Of("#FFF8EA"));
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 4; i++)
                c.At(4 + (side * (20 + (i * 9))), -60 + (i * 7), .62f, () => c.Metal(Shape.Svg("M0,2 C-10,-5 -10,-20 0,-30 C10,-20 10,-5 0,2Z"), Palette.Gold, 2), side * (62 - (i * 12)));
    }

    /// <summary>A tin soldier, about 70 units high, who has just been told to smile.</summary>
    public static void Soldier(SKCanvas c, float x, float y, float size, bool looksLeft = false) => c.At(x, y, size, () =>
    {
        c.Cloth(Shape.Oval(0, 0, 19, 6), Palette.Green, 1.8f);
        foreach (float leg in new[] { -6f, 6f }) c.Cloth(Shape.Box(leg - 5, -22, 10, 22, 4), Palette.Snow, 1.8f);
        using (var gun = Ribbon.Of(15, -14, 2.4f, 18, -66, 2.4f)) c.Cloth(gun, Palette.Wood, 1.5f);
        c.Cloth(Shape.Svg("M-13,-20 C-15,-36 -12,-44 -8,-46 L8,-46 C12,-44 15,-36 13,-20 C6,-16 -6,-16 -13,-20Z"), Coat, 1.9f);
        c.Line("M-11,-42 L10,-22 M11,-42 L-10,-22", Palette.Snow.Base, 3);
        c.Cloth(Shape.Oval(13, -32, 4.6f, 4.6f), Tone.Skin("#FFD3AE"), 1.4f);
        c.Cloth(Shape.Oval(0, -54, 10, 9.6f), Tone.Skin("#FFD3AE"), 1.8f);
        foreach (float eye in new[] { -2f, 5f }) c.Flat(Shape.Oval(eye, -53, 1.5f, 2), Palette.Ink);
        c.Line("M-1,-49 Q2,-46.6 5,-49", Palette.Ink, 1.3f);
        c.Cloth(Shape.Svg("M-10,-58 L-9,-76 C-4,-79 4,-79 9,-76 L10,-58 C4,-62 -4,-62 -10,-58Z"), Sky, 1.8f);
        c.Cloth(Shape.Oval(0, -79, 3.6f, 3.6f), Palette.Red, 1.4f);
    }, 0, looksLeft);
}
