using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Hammers and axes, upright with the grip at (0, 0).</summary>
internal static class Mallets
{
    public static void Hammer(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 92, 7, 0, -120, 7.5f)) c.Cloth(shaft, Palette.Wood);
        for (int i = 0; i < 6; i++) c.Line(FormattableString.Invariant($"M-7,{34 - (i * 10)} L7,{28 - (i * 10)}"), Palette.Wood.Line.Fade(.6f), 2);
        c.Metal(Shape.Oval(0, 94, 11, 10), Palette.Gold);
        using var head = Shape.Svg("M-66,-172 C-70,-154 -70,-126 -66,-108 C-52,-102 -42,-112 -26,-114 L30,-114 C44,-112 52,-104 64,-108 C70,-126 70,-154 64,-172 C52,-176 44,-168 30,-166 L-26,-166 C-42,-168 -52,-178 -66,-172Z");
        c.Metal(head, Palette.Steel, 2.6f);
        foreach (float x in new[] { -28f, 18f }) c.Metal(Shape.Box(x, -169, 12, 58, 4), Palette.Gold);
        using var star = Shape.Svg("M5,-158 L-7,-138 L3,-138 L-4,-122 L13,-143 L3,-143Z");
        c.Glow(star, Palette.Yellow, 5);
    }

    /// <summary>The same hammer as it comes down on whoever looks: its face is at (0, 0), its shaft runs back to the hand.</summary>
    public static void HammerBlow(SKCanvas c, SKPoint hand)
    {
        using (var shaft = Ribbon.Tube(hand.X, hand.Y, 6, hand.X * .3f, hand.Y * .3f, 10)) c.Cloth(shaft, Palette.Wood);
        using var far = Shape.Regular(hand.X * .3f, hand.Y * .3f, 40, 8, 6, 22);
        using var face = Shape.Regular(0, 0, 58, 8, 7, 22);
        using var middle = Shape.Regular(hand.X * .15f, hand.Y * .15f, 49, 8, 6, 22);
        using var side = Shape.Join(far, middle, face);
        using var block = Ribbon.Soften(side, 4);
        c.Metal(block, Palette.Steel with { Light = Palette.Steel.Base, Base = Palette.Steel.Shade, Shade = Palette.Steel.Deep });
        c.Metal(face, Palette.Steel, 2);
        using var rim = Shape.Regular(0, 0, 47, 8, 6, 22);
        c.Metal(rim, Palette.Gold, 1.6f);
        using var plate = Shape.Regular(0, 0, 39, 8, 5, 22);
        c.Metal(plate, Palette.Steel, 1.4f, 30);
        using var bolt = Shape.Svg("M8,-30 L-18,5 L-2,5 L-10,30 L19,-6 L3,-6Z");
        c.Glow(bolt, Palette.Yellow, 8);
    }

    public static void FireAxe(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 120, 6.4f, 0, -150, 6)) c.Cloth(shaft, Palette.Red);
        c.Cloth(Shape.Box(-8, 40, 16, 44, 5), Tone.Of("#5A4A78"), 1.8f);
        using var head = Shape.Svg("M-10,-160 L14,-160 C34,-166 52,-184 62,-190 C76,-160 76,-120 62,-92 C52,-98 34,-116 14,-122 L-10,-122 L-58,-136 L-62,-146Z");
        c.Metal(head, Palette.Steel, 2.4f);
        c.Inside(head, () => c.Flat(Shape.Svg("M50,-196 C62,-160 62,-122 50,-88 L90,-88 L90,-196Z"), SKColors.White.Fade(.75f)));
        c.Metal(Shape.Box(-12, -166, 24, 50, 5), Palette.Gold, 1.8f);
    }

    /// <summary>Good for pancakes, better for foreheads.</summary>
    public static void Pan(SKCanvas c)
    {
        using (var handle = Ribbon.Of(0, 30, 7, 0, -62, 6)) c.Cloth(handle, Tone.Of("#A8543E"));
        c.Metal(Shape.Oval(0, 30, 5, 5), Palette.Gold, 1.4f);
        c.Metal(Shape.Oval(0, -118, 62, 62), Palette.Navy, 2.6f);
        c.Metal(Shape.Oval(0, -118, 49, 49), Tone.Of("#6A6AA8"), 2, 40);
        c.Cloth(Shape.Balls(-14, -124, 18, 12, -130, 19, 18, -108, 16, -8, -102, 19), Palette.Snow, 1.6f);
        c.Toy(Shape.Oval(2, -117, 13, 13), Palette.Yellow, 1.6f, 5, .6f);
        c.Flat(Shape.Svg("M-34,-134 C-26,-154 -8,-162 8,-160 C-8,-154 -20,-144 -26,-126Z"), SKColors.White.Fade(.6f), 1);
    }

    /// <summary>A whole young tree, with a leaf that has not noticed yet.</summary>
    public static void Log(SKCanvas c)
    {
        using var log = Shape.Svg("M-14,60 C-18,20 -24,-60 -36,-130 C-40,-160 -34,-176 0,-180 C34,-176 42,-160 38,-130 C26,-60 18,20 14,60 C6,66 -6,66 -14,60Z");
        c.Cloth(log, Palette.Wood, 2.6f);
        c.Inside(log, () =>
        {
            foreach (float x in new[] { -20f, -6f, 10f, 24f }) c.Fold(Palette.Wood, 2.4f, x * 1.2f, -166, x, -70, x * .4f, 50);
            c.Flat(Shape.Oval(4, -96, 10, 13), Palette.Wood.Deep.Fade(.7f));
        });
        c.Cloth(Shape.Oval(1, -168, 35, 13), Tone.Of("#F2D09A"), 2);
        c.Rim(Shape.Oval(1, -168, 20, 7), Palette.Wood.Shade, 1.8f);
        using (var twig = Ribbon.Flow(30, -120, 6, 50, -136, 5, 60, -156, 3)) c.Cloth(twig, Palette.Wood, 1.8f);
        foreach (float turn in new[] { -20f, 40f }) c.At(60, -154, 1, () => c.Cloth(Shape.Svg("M0,2 C-10,-5 -10,-20 0,-30 C10,-20 10,-5 0,2Z"), Palette.Green, 1.7f), turn);
    }
}
