using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Headgear in head units. A hat may cover the hairline but never the eyes.</summary>
internal static class Hats
{
    public static void Draw(SKCanvas c, Hat hat, Tone t)
    {
        switch (hat)
        {
            case Hat.Wizard:
                using (var cone = Shape.Svg("M-48,-36 C-38,-72 -30,-104 -6,-126 C8,-138 36,-136 52,-116 C58,-106 50,-98 44,-104 C38,-110 30,-108 28,-100 C30,-78 42,-56 50,-36Z"))
                    c.Toy(cone, t, 3, 12);
                using (var band = Shape.Svg("M-50,-44 C-30,-34 32,-34 51,-44 L47,-58 C28,-48 -26,-48 -45,-58Z"))
                    c.Toy(band, Palette.Gold, 2.2f);
                using (var brim = Shape.Svg("M-82,-26 C-84,-40 -40,-48 0,-48 C42,-48 86,-42 84,-28 C82,-16 40,-26 2,-26 C-38,-26 -80,-14 -82,-26Z"))
                    c.Toy(brim, t, 3, 7);
                using (var star = Shape.Star(2, -78, 12, 6, 5, 3))
                    c.Toy(star, Palette.Gold, 2);
                break;
            case Hat.Helmet:
                using (var plume = Shape.Svg("M-4,-68 C-30,-104 -70,-98 -84,-66 C-88,-48 -78,-38 -70,-34 C-70,-52 -50,-64 -20,-60Z"))
                    c.Toy(plume, Palette.Red, 3);
                using (var dome = Shape.Svg("M-53,10 C-64,-38 -40,-72 4,-72 C46,-71 64,-38 53,8 C51,16 44,16 43,8 C43,-10 36,-22 24,-27 L-18,-27 C-34,-23 -41,-8 -42,10 C-43,18 -51,18 -53,10Z"))
                    c.Toy(dome, t, 3, 12, .5f);
                using (var ridge = Shape.Svg("M-4,-72 L10,-72 L12,-27 L-4,-27Z"))
                    c.Toy(ridge, Palette.Gold, 2.2f);
                c.Toy(Shape.Oval(-46, -8, 8, 8), Palette.Gold, 2.2f);
                break;
            case Hat.Crown:
                using (var crown = Shape.Round(4, (-36, -46), (-44, -88), (-20, -68), (2, -98), (24, -68), (48, -88), (40, -46), (2, -40)))
                    c.Toy(crown, Palette.Gold, 3, 8, .3f);
                c.Toy(Shape.Oval(2, -60, 7, 8), Palette.Red, 2);
                c.Toy(Shape.Oval(-22, -58, 4, 5), Palette.Blue, 1.6f);
                c.Toy(Shape.Oval(25, -58, 4, 5), Palette.Blue, 1.6f);
                break;
            case Hat.Horns:
                using (var left = Shape.Svg("M-42,-44 C-66,-44 -84,-62 -80,-92 C-66,-76 -52,-72 -34,-66Z"))
                    c.Toy(left, Palette.Cream, 3);
                using (var right = Shape.Svg("M44,-44 C68,-44 86,-62 82,-92 C68,-76 54,-72 36,-66Z"))
                    c.Toy(right, Palette.Cream, 3);
                using (var dome = Shape.Svg("M-52,-18 C-54,-56 -30,-76 2,-76 C36,-76 58,-56 54,-18 C30,-30 -28,-30 -52,-18Z"))
                    c.Toy(dome, t, 3, 11, .5f);
                using (var rim = Shape.Svg("M-56,-14 C-58,-24 -54,-30 -48,-32 C-26,-42 28,-42 50,-32 C56,-30 60,-24 58,-14 C32,-28 -30,-28 -56,-14Z"))
                    c.Toy(rim, Palette.Gold, 2.6f);
                foreach (var x in new[] { -36f, 2f, 39f })
                    c.Toy(Shape.Oval(x, x == 2 ? -31 : -28, 3.4f, 3.4f), Palette.Cream, 1.2f);
                break;
            case Hat.Wreath:
                foreach (var (x, y) in new[] { (-46f, -26f), (-24f, -46f), (4f, -54f), (32f, -47f), (50f, -26f) })
                {
                    c.Toy(Shape.Svg($"M{x - 16},{y + 3} C{x - 8},{y - 12} {x + 8},{y - 12} {x + 16},{y + 3} C{x + 6},{y + 10} {x - 6},{y + 10} {x - 16},{y + 3}Z"), Palette.Green, 2.2f);
                    Flower(c, x, y, 9, x is < -40 or 4 or > 40 ? Tone.Of("#FF8FB8") : Palette.Snow);
                }
                break;
            case Hat.Goggles:
                c.Line("M-50,-26 C-30,-42 34,-42 51,-26", Tone.Of("#7A4A34").Line, 14);
                c.Line("M-50,-26 C-30,-42 34,-42 51,-26", Tone.Of("#9A6242").Base, 9);
                foreach (var x in new[] { -16f, 22f })
                {
                    c.Toy(Shape.Oval(x, -38, 18, 16), Palette.Gold, 2.8f);
                    c.Toy(Shape.Oval(x, -38, 12, 10.5f), Palette.Blue, 2, 0, .9f);
                }
                break;
            case Hat.Hood:
                using (var hood = Shape.Svg("M-54,22 C-76,-30 -60,-74 -26,-78 C-44,-92 -70,-92 -84,-84 C-66,-108 -16,-108 10,-78 C48,-74 66,-30 54,16 C52,24 45,22 44,12 C44,-10 34,-30 6,-32 C-22,-32 -40,-14 -42,14 C-44,26 -52,28 -54,22Z"))
                    c.Toy(hood, t, 3, 11);
                c.Line("M-42,10 C-39,-16 -20,-30 6,-30 C32,-28 43,-10 43,8", t.Light.Fade(.9f), 3);
                using (var feather = Shape.Svg("M38,-52 C54,-62 66,-86 62,-106 C44,-98 32,-74 34,-54Z"))
                    c.Toy(feather, Palette.Red, 2.4f);
                break;
            case Hat.Beret:
                using (var beret = Shape.Svg("M-56,-32 C-78,-60 -40,-88 4,-82 C44,-80 64,-56 52,-36 C30,-46 -30,-46 -56,-32Z"))
                    c.Toy(beret, t, 3, 11);
                c.Toy(Shape.Oval(-4, -84, 5, 6), t, 2.4f);
                using (var pin = Shape.Star(34, -54, 10, 5, 5, 2))
                    c.Toy(pin, Palette.Gold, 1.8f);
                break;
            case Hat.Ears:
                foreach (var s in new[] { -1f, 1f })
                {
                    using var ear = Shape.Round(6, (s * 50 + 1, -30), (s * 48 + 1, -92), (s * 12 + 1, -60));
                    c.Toy(ear, t, 3);
                    using var inner = Shape.Round(5, (s * 43 + 1, -46), (s * 42 + 1, -78), (s * 24 + 1, -61));
                    c.Flat(inner, SKColor.Parse("#FFB0D8"));
                }
                break;
            case Hat.Bandana:
                using (var knot = Shape.Svg("M-46,-24 C-66,-34 -82,-30 -88,-18 C-76,-16 -66,-14 -60,-4 C-52,-4 -46,-12 -46,-24Z"))
                    c.Toy(knot, t, 2.8f);
                using (var cloth = Shape.Svg("M-53,-14 C-58,-52 -34,-72 4,-72 C42,-71 60,-46 53,-16 C28,-36 -24,-36 -53,-14Z"))
                    c.Toy(cloth, t, 3, 10);
                foreach (var (x, y) in new[] { (-30f, -42f), (-6f, -56f), (10f, -42f), (34f, -46f) })
                    c.Flat(Shape.Oval(x, y, 4, 4), SKColors.White);
                break;
        }
    }

    public static void Flower(SKCanvas c, float x, float y, float r, Tone petals)
    {
        var b = new float[15];
        for (var i = 0; i < 5; i++)
        {
            var a = (i * 72 - 90) * MathF.PI / 180;
            (b[i * 3], b[i * 3 + 1], b[i * 3 + 2]) = (x + MathF.Cos(a) * r * .58f, y + MathF.Sin(a) * r * .58f, r * .52f);
        }
        using var flower = Shape.Balls(b);
        c.Toy(flower, petals, MathF.Max(1.2f, r * .18f));
        c.Toy(Shape.Oval(x, y, r * .34f, r * .34f), Palette.Yellow, r * .1f);
    }
}
