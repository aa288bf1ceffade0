using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Figure units as for heroes: feet at (0,0). Small monsters are about 110 high, the golem 200.</summary>
internal static class MonsterRig
{
    public static void Draw(SKCanvas c, Monster m, bool hurt = false)
    {
        var (t, a, e) = (Tone.Of(m.Skin), Tone.Of(m.Accent), Tone.Of(m.Eyes));
        switch (m.Build)
        {
            case Build.Slime:
                using (var body = Shape.Svg("M-62,-8 C-70,-60 -36,-104 -6,-112 C-2,-124 6,-130 12,-132 C12,-124 14,-118 20,-110 C46,-98 72,-56 64,-8 C60,4 44,0 34,2 C20,6 8,0 -6,3 C-22,6 -56,6 -62,-8Z"))
                {
                    c.Toy(body, t, 3.4f, 20, .55f);
                    c.Inside(body, () =>
                    {
                        c.Halo(4, -18, 54, t.Light, .8f);
                        foreach (var (x, y, r) in new[] { (-38f, -24f, 6f), (46f, -34f, 5f), (38f, -16f, 3.4f), (-26f, -12f, 3.6f) })
                            c.DrawCircle(x, y, r, Ink.Fill(SKColors.White.Fade(.5f)));
                    });
                    // Wet things get one hard highlight; it tells jelly from cloth.
                    var side = Brush.Side(c);
                    c.At(-34 * side, -76, 1, () => c.Flat(Shape.Oval(0, 0, 6, 15), SKColors.White.Fade(.9f), .8f), 28 * side);
                    c.Flat(Shape.Oval(-47 * side, -52, 3.4f, 4.6f), SKColors.White.Fade(.85f));
                }
                Face(c, 8, -52, 1.1f, e, t, true, false, hurt);
                break;
            case Build.Mushroom:
                Feet(c, Tone.Of("#B87A4E"), 20);
                using (var stem = Shape.Svg("M-36,-66 C-44,-30 -40,-8 -30,-6 C-12,0 14,0 32,-6 C42,-8 46,-30 38,-66Z"))
                    c.Toy(stem, t, 3.2f, 12);
                Face(c, 6, -38, .95f, e, t, false, true, hurt);
                using (var cap = Shape.Svg("M-74,-62 C-82,-110 -40,-142 2,-142 C46,-142 84,-110 76,-62 C70,-48 40,-60 2,-60 C-36,-60 -68,-48 -74,-62Z"))
                    c.Toy(cap, a, 3.4f, 18, .35f);
                foreach (var (x, y, rx, ry) in new[] { (-40f, -98f, 13f, 11f), (4f, -118f, 16f, 11f), (44f, -92f, 13f, 13f), (6f, -82f, 9f, 7f) })
                    c.Toy(Shape.Oval(x, y, rx, ry), Palette.Cream, 1.8f);
                break;
            case Build.Imp:
                foreach (var s in new[] { -1f, 1f })
                    c.At(s * 32, -72, 1, () =>
                    {
                        using var wing = Shape.Svg("M0,10 C20,-34 50,-48 78,-44 C70,-32 72,-22 76,-10 C64,-12 56,-6 52,4 C42,-2 34,2 28,14 C18,12 8,16 0,10Z");
                        c.Toy(wing, a, 3);
                        c.Line("M8,4 C26,-18 46,-30 66,-36 M14,6 C30,-6 42,-8 50,-4", a.Deep.Fade(.5f), 2.6f);
                    }, 0, s < 0);
                using (var tail = Shape.Svg("M-20,-30 C-50,-20 -58,0 -78,-14 L-82,-28 L-96,-10 L-78,4 C-52,16 -34,0 -14,-16Z"))
                    c.Toy(tail, t, 3);
                using (var horns = Shape.Join(Shape.Svg("M-34,-96 C-48,-112 -46,-130 -36,-140 C-32,-124 -22,-114 -12,-108Z"), Shape.Svg("M38,-96 C52,-112 50,-130 40,-140 C36,-124 26,-114 16,-108Z")))
                    c.Toy(horns, Palette.Cream, 3);
                Feet(c, t, 15);
                using (var ball = Shape.Oval(2, -62, 48, 50))
                    c.Toy(ball, t, 3.4f, 17, .3f);
                c.Flat(Shape.Oval(6, -34, 28, 18), t.Light.Fade(.75f), 3);
                Face(c, 8, -66, 1.15f, e, t, true, true, hurt);
                break;
            case Build.Golem:
                Golem(c, t, a, e);
                break;
            case Build.Ghost:
                using (var sheet = Shape.Svg("M-46,-10 C-56,-70 -40,-126 2,-126 C46,-126 58,-70 50,-10 C42,0 34,-12 26,-12 C16,-12 12,2 2,2 C-8,2 -12,-12 -22,-12 C-30,-12 -38,0 -46,-10Z"))
                    c.Toy(sheet, t, 3.2f, 18, .3f);
                Face(c, 8, -72, 1.1f, e, t, true, false, hurt);
                break;
            case Build.Cactus:
                using (var arms = Shape.Join(Shape.Limb(-34, -44, 13, -62, -52, 13), Shape.Limb(-62, -52, 13, -64, -78, 12), Shape.Limb(34, -36, 13, 62, -40, 13), Shape.Limb(62, -40, 13, 66, -70, 12)))
                    c.Toy(arms, t, 3.2f);
                using (var trunk = Shape.Box(-40, -122, 82, 122, 38))
                    c.Toy(trunk, t, 3.4f, 17, .3f);
                c.Line("M-24,-110 L-24,-96 M-28,-22 L-28,-12 M30,-104 L30,-92 M28,-20 L28,-12 M0,-16 L0,-8", SKColors.White.Fade(.85f), 3);
                Hats.Flower(c, 8, -124, 19, a);
                Face(c, 6, -66, 1.05f, e, t, false, true, hurt);
                break;
        }
    }

    private static void Feet(SKCanvas c, Tone t, float gap)
    {
        foreach (var x in new[] { gap + 3, -gap })
            c.Toy(Shape.Svg($"M{x - 14},-8 C{x - 14},-22 {x + 16},-22 {x + 20},-6 C{x + 22},2 {x + 14},2 {x + 8},2 L{x - 8},2 C{x - 16},2 {x - 14},-2 {x - 14},-8Z"), t, 3);
    }

    private static void Golem(SKCanvas c, Tone t, Tone moss, Tone eyes)
    {
        foreach (var x in new[] { 34f, -34f })
            Rock(c, t, 3.4f, 9, (x - 24, -40), (x + 22, -42), (x + 30, 0), (x - 28, 0));
        Rock(c, t, 3.4f, 12, (62, -132), (102, -124), (112, -74), (76, -70));
        Rock(c, t, 3.6f, 14, (70, -84), (118, -80), (122, -30), (88, -18), (64, -40));
        Rock(c, t, 3.8f, 26, (-72, -150), (-30, -188), (38, -190), (80, -150), (66, -50), (4, -28), (-60, -50));
        c.Line("M-50,-70 L-36,-60 L-40,-48 M50,-92 L38,-84 L42,-70 M-8,-46 L2,-56", t.Deep.Fade(.8f), 4);
        Rock(c, t, 3.4f, 12, (-70, -136), (-108, -122), (-112, -74), (-78, -70));
        Rock(c, t, 3.6f, 14, (-78, -84), (-122, -78), (-126, -30), (-92, -16), (-66, -40));
        c.Line("M-108,-34 L-106,-46 M-94,-28 L-92,-42 M106,-40 L104,-52 M92,-32 L90,-46", t.Deep.Fade(.7f), 4);
        foreach (var (x, y, w) in new[] { (-88f, -128f, 24f), (88f, -128f, 22f) })
            c.Toy(Shape.Balls(x - w * .6f, y, w * .5f, x, y - 5, w * .62f, x + w * .6f, y, w * .5f), moss, 2.8f);
        using (var top = Shape.Balls(-46, -164, 16, -24, -180, 20, 8, -186, 22, 38, -178, 19, 56, -162, 14))
            c.Toy(top, moss, 3, 10);
        c.At(4, -146, 1, () =>
        {
            Hats.Draw(c, Hat.Crown, Palette.Gold);
        }, 4);
        using (var brow = Shape.Round(9, (-50, -142), (2, -128), (62, -142), (58, -122), (4, -108), (-46, -122)))
            c.Toy(brow, t, 3);
        foreach (var x in new[] { -20f, 32f })
        {
            c.Flat(Shape.Oval(x, -108, 15, 12), t.Line);
            c.Halo(x, -107, 26, eyes.Base, .8f);
            c.Toy(Shape.Oval(x, -107, 9, 8), eyes, 0, 0, 1);
        }
        using var mouth = Shape.Round(6, (-22, -84), (38, -84), (30, -62), (-14, -62));
        c.Flat(mouth, t.Line);
        foreach (var x in new[] { -12f, 6f, 22f })
            c.Toy(Shape.Box(x - 5, -85, 13, 11, 3), Palette.Cream, 1);
    }

    /// <summary>Boulder with a lit plane at the upper left, a dark one at the lower right and a few pits.</summary>
    private static void Rock(SKCanvas c, Tone t, float line, float round, params (float X, float Y)[] points)
    {
        using var rock = Shape.Round(round, points);
        c.Toy(rock, t, line);
        var b = rock.Bounds;
        c.Inside(rock, () =>
        {
            if (Brush.Side(c) < 0) c.Scale(-1, 1, b.MidX, 0);
            c.Flat(Shape.Round(3, (b.Left - 4, b.Top - 4), (b.Left + b.Width * .7f, b.Top - 4), (b.Left + b.Width * .46f, b.Top + b.Height * .24f), (b.Left + b.Width * .16f, b.Top + b.Height * .5f), (b.Left - 4, b.Top + b.Height * .46f)), t.Light.Fade(.42f), .6f);
            c.Flat(Shape.Round(3, (b.Right + 4, b.Top + b.Height * .4f), (b.Right + 4, b.Bottom + 4), (b.Left + b.Width * .3f, b.Bottom + 4), (b.Left + b.Width * .76f, b.Top + b.Height * .74f)), t.Deep.Fade(.3f), .6f);
            foreach (var (x, y) in new[] { (.72f, .3f), (.8f, .38f), (.24f, .66f) })
                c.Flat(Shape.Oval(b.Left + b.Width * x, b.Top + b.Height * y, 3.4f, 2.6f), t.Deep.Fade(.45f));
        });
    }

    /// <summary>Two big eyes and a cheeky mouth; grumpy adds slanted brows, fangs one or two teeth.</summary>
    private static void Face(SKCanvas c, float x, float y, float s, Tone iris, Tone skin, bool open, bool grumpy, bool hurt) => c.At(x, y, s, () =>
    {
        if (hurt)
        {
            c.Line("M-28,-11 L-10,0 L-28,10 M30,-11 L12,0 L30,10", skin.Line, 6);
            c.Line("M-12,24 C-8,17 -4,17 0,22 C4,27 8,27 13,19", skin.Line, 5);
            return;
        }
        Head.Eye(c, -17, 0, 11.5f, 13.5f, iris, skin.Line, false);
        Head.Eye(c, 19, 0, 10.5f, 13, iris, skin.Line, true);
        if (grumpy) c.Line("M-32,-20 L-8,-12 M10,-12 L33,-20", skin.Line, 6);
        var blush = SKColor.Parse("#FF6A8A");
        c.Flat(Shape.Oval(-31, 15, 7, 4.5f), blush.Fade(.5f), 2);
        c.Flat(Shape.Oval(33, 15, 6.5f, 4.5f), blush.Fade(.5f), 2);
        if (open)
        {
            using var mouth = Shape.Svg("M-14,15 C-4,19 10,19 19,15 C19,28 10,33 2,33 C-6,33 -14,27 -14,15Z");
            c.Flat(mouth, SKColor.Parse("#6A1F3E"));
            c.Inside(mouth, () =>
            {
                c.Flat(Shape.Oval(3, 33, 10, 6), SKColor.Parse("#FF7A8E"));
                c.Flat(Shape.Round(1.5f, (-10, 14), (-2, 14), (-6, 24)), SKColors.White);
                c.Flat(Shape.Round(1.5f, (8, 14), (16, 14), (12, 24)), SKColors.White);
            });
            c.DrawPath(mouth, Ink.Stroke(skin.Line, 2.6f));
        }
        else
        {
            c.Line("M-11,24 C-6,16 10,16 15,23", skin.Line, 4);
        }
    });
}
