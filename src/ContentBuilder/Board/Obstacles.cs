using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Things in the way, in the same 100 x 100 cell. Matt materials, so that candy always wins the eye.</summary>
internal static class Obstacles
{
    /// <summary>damage 0..2 adds cracks and takes a chip out of the rim.</summary>
    public static void Stone(SKCanvas c, int damage)
    {
        using var rock = damage < 2
            ? Shape.Round(13, (-40, -28), (-18, -43), (22, -42), (42, -24), (44, 20), (28, 41), (-24, 42), (-44, 22))
            : Shape.Round(11, (-40, -24), (-20, -42), (4, -40), (12, -28), (26, -38), (42, -20), (36, 2), (44, 22), (26, 41), (-24, 42), (-43, 24), (-34, 4));
        c.Drop(rock, 6, .5f);
        c.Toy(rock, Palette.Stone, 3.6f, 15);
        c.Inside(rock, () =>
        {
            using (var facet = Shape.Round(8, (-36, -26), (-14, -36), (18, -34), (8, -8), (-24, -4)))
                c.Flat(facet, Palette.Stone.Light.Fade(.8f), 1);
            foreach (var (x, y, r) in new[] { (24f, 6f, 4f), (30f, 18f, 2.6f), (-28f, 24f, 3.4f), (-14f, 30f, 2.2f) })
                c.Flat(Shape.Oval(x, y, r, r * .8f), Palette.Stone.Deep.Fade(.5f));
            if (damage > 0) Crack(c, "M-6,-46 L2,-24 L-10,-8 L6,8 L-2,22 M2,-24 L18,-14");
            if (damage > 1) Crack(c, "M6,8 L24,16 L44,10 M-10,-8 L-30,0 L-46,-4 M-2,22 L10,34 L6,48 M-30,0 L-34,14");
        });
        using var moss = Shape.Balls(-30, 34, 9, -18, 38, 9, -6, 40, 7);
        if (damage == 0) c.Toy(moss, Palette.Green, 2.4f);
    }

    private static void Crack(SKCanvas c, string line)
    {
        c.At(1.6f, 1.8f, 1, () => c.Line(line, Palette.Stone.Light, 4));
        c.Line(line, Palette.Stone.Line, 4.4f);
    }

    public static void Box(SKCanvas c)
    {
        var t = Palette.Wood;
        using var box = Shape.Box(-42, -42, 84, 84, 13);
        c.Drop(box, 6, .5f);
        c.Toy(box, t, 3.6f, 10);
        foreach (var y in new[] { -15f, 13f })
            c.Line($"M-40,{y} L40,{y}", t.Deep, 3.4f);
        c.Line("M-30,-30 L-8,-30 M4,-26 L26,-26 M-24,0 L10,0 M-10,28 L24,28 M-30,24 L-20,24", t.Shade.Fade(.7f), 2.6f);
        c.At(0, 0, 1, () => c.Toy(Shape.Box(-9, -50, 18, 100, 5), Tone.Of("#E3A35E") with { Line = t.Line }, 2.8f, 5), 45);
        foreach (var (x, y, turn) in new[] { (-1, -1, 0f), (1, -1, 90f), (1, 1, 180f), (-1, 1, 270f) })
            c.At(x * 31, y * 31, 1, () =>
            {
                c.Toy(Shape.Round(5, (-14, -14), (15, -14), (12, -2), (-2, 12), (-14, 15)), Palette.Gold, 2.8f, 4);
                c.Flat(Shape.Oval(-4, -4, 3.2f, 3.2f), Palette.Gold.Line);
            }, turn);
    }

    public static void Log(SKCanvas c)
    {
        var bark = Tone.Of("#A0683C");
        using var log = Shape.Box(-46, -29, 92, 60, 27);
        c.Drop(log, 6, .5f);
        c.Toy(log, bark, 3.6f, 13);
        c.Line("M-18,-17 L8,-17 M18,-14 L30,-14 M-10,-2 L22,-2 M-16,14 L6,14 M16,13 L32,13", bark.Deep, 3.6f);
        c.Toy(Shape.Oval(-29, 1, 18, 27), Tone.Of("#F4CC8C") with { Line = bark.Line }, 3, 7);
        c.DrawOval(-29, 1, 11, 18, Ink.Stroke(Palette.Wood.Base, 3));
        c.DrawOval(-29, 1, 4.5f, 8.5f, Ink.Stroke(Palette.Wood.Base, 3));
        using var leaf = Shape.Svg("M14,-27 C12,-44 26,-52 42,-48 C42,-34 32,-24 14,-27Z");
        c.Toy(leaf, Palette.Green, 2.8f);
        c.Line("M17,-29 L33,-42", Palette.Green.Deep, 2.4f);
    }

    public static void Egg(SKCanvas c)
    {
        using var egg = Shape.Svg("M0,-46 C22,-46 36,-12 36,10 C36,32 20,43 0,43 C-20,43 -36,32 -36,10 C-36,-12 -22,-46 0,-46Z");
        c.Drop(egg, 6, .5f);
        c.Toy(egg, Palette.Cream, 3.6f, 16);
        c.Inside(egg, () =>
        {
            var mint = Tone.Of("#58CFC0");
            foreach (var (x, y, r) in new[] { (-18f, -10f, 8f), (10f, -24f, 6.5f), (20f, 6f, 9f), (-6f, 16f, 7f), (-30f, 20f, 6f), (14f, 34f, 6f), (-10f, -34f, 4f) })
                c.Flat(Shape.Oval(x, y, r, r), mint.Base);
            Brush.Edge(c, egg, Palette.Cream.Deep.Fade(.7f), -6, -10, 7);
        });
        c.Flat(Shape.Oval(-14, -26, 5, 9), SKColors.White.Fade(.95f), .8f);
    }

    public static void Butterfly(SKCanvas c)
    {
        var (wing, spot) = (Tone.Of("#FF7FC0"), Tone.Of("#FFD24A"));
        foreach (var s in new[] { 1f, -1f })
            c.At(0, 0, 1, () =>
            {
                using var low = Shape.Svg("M2,4 C20,2 36,14 34,28 C32,42 14,44 4,22Z");
                c.Drop(low, 5, .35f);
                c.Toy(low, Tone.Of("#A77BFF"), 3.2f);
                using var top = Shape.Svg("M2,4 C4,-22 22,-46 38,-42 C52,-36 46,2 24,10 C14,13 6,10 2,4Z");
                c.Drop(top, 5, .35f);
                c.Toy(top, wing, 3.2f, 9, .4f);
                c.Toy(Shape.Oval(30, -22, 8, 9), spot, 1.8f);
                c.Flat(Shape.Oval(22, 26, 5, 5), SKColors.White.Fade(.85f));
            }, 0, s < 0);
        c.Line("M-2,-22 C-6,-38 -12,-42 -17,-42 M2,-22 C6,-38 12,-42 17,-42", Palette.Ink, 3.4f);
        c.Toy(Shape.Limb(0, -18, 7.5f, 0, 22, 5), Tone.Of("#7A4FB8"), 2.8f);
        c.Flat(Shape.Oval(-3, -19, 1.8f, 2.4f), SKColors.White);
        c.Flat(Shape.Oval(3.4f, -19, 1.8f, 2.4f), SKColors.White);
    }

    /// <summary>Lies over a block: the block's colour must stay readable between the threads.</summary>
    public static void Web(SKCanvas c)
    {
        const string rays = "M0,0 L-46,-46 M0,0 L0,-47 M0,0 L46,-46 M0,0 L47,0 M0,0 L46,46 M0,0 L0,47 M0,0 L-46,46 M0,0 L-47,0";
        const string rings = "M-15,-15 Q0,-11 0,-20 Q4,-12 15,-15 Q12,-3 20,0 Q12,3 15,15 Q3,12 0,20 Q-3,12 -15,15 Q-12,3 -20,0 Q-12,-3 -15,-15 M-31,-31 Q-4,-26 0,-38 Q4,-26 31,-31 Q26,-4 38,0 Q26,4 31,31 Q4,26 0,38 Q-4,26 -31,31 Q-26,4 -38,0 Q-26,-4 -31,-31";
        c.At(0, 2, 1, () => c.Line(rays + rings, Palette.Ink.Fade(.5f), 4));
        c.Line(rays + rings, SKColors.White, 2.3f);
        c.At(24, 24, .9f, () =>
        {
            c.Line("M-10,-4 L-20,-10 M-11,2 L-21,4 M10,-4 L20,-10 M11,2 L21,4 M-8,8 L-15,15 M8,8 L15,15", Palette.Ink, 3);
            c.Toy(Shape.Oval(0, 0, 12, 11), Palette.Navy, 2.4f, 0, .4f);
            c.Flat(Shape.Oval(-4, -1, 3.6f, 4.4f), SKColors.White);
            c.Flat(Shape.Oval(4.5f, -1, 3.6f, 4.4f), SKColors.White);
            c.Flat(Shape.Oval(-3.4f, 0, 1.8f, 2.4f), Palette.Ink);
            c.Flat(Shape.Oval(4.6f, 0, 1.8f, 2.4f), Palette.Ink);
        });
    }

    /// <summary>Lies over a block and holds it until a match next to it breaks the lock.</summary>
    public static void Chain(SKCanvas c)
    {
        var t = Palette.Steel;
        foreach (var turn in new[] { 45f, -45f })
            c.At(0, 0, 1, () =>
            {
                for (var i = -2; i <= 2; i++)
                {
                    var flat = i % 2 != 0;
                    var (rx, ry) = flat ? (11f, 4.5f) : (13f, 8.5f);
                    using var ring = Ink.Stroke(t.Line, flat ? 9 : 10.5f);
                    c.DrawRoundRect(new SKRect(i * 21 - rx, -ry, i * 21 + rx, ry), ry, ry, ring);
                    using var metal = Ink.Stroke(flat ? t.Shade : t.Base, flat ? 4.4f : 5.6f);
                    c.DrawRoundRect(new SKRect(i * 21 - rx, -ry, i * 21 + rx, ry), ry, ry, metal);
                    if (!flat)
                        c.Line($"M{i * 21 - 7},-9.5 L{i * 21 + 5},-9.5", SKColors.White, 2.2f);
                }
            }, turn);
        c.At(0, 2, .84f, () => SocialIcons.Lock(c));
    }
}
