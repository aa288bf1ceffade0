using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Clothes in figure units. A suit is one big silhouette plus at most three small accents.</summary>
internal static class Wardrobe
{
    public static void Cape(SKCanvas c, Tone t)
    {
        using var cape = Shape.Svg("M-22,-108 C-52,-84 -72,-40 -76,-12 C-62,-18 -54,-6 -42,-10 C-30,-2 -18,-10 -8,-8 L22,-100Z");
        c.Toy(cape, t, 3, 10);
        c.Line("M-30,-88 C-44,-60 -52,-36 -54,-16 M-18,-86 C-24,-60 -30,-36 -30,-14", t.Deep.Fade(.4f), 3);
    }

    public static void Legs(SKCanvas c, Hero h, float stride)
    {
        var (suit, skin, legs) = (h.Suit, Tone.Skin(h.Skin), Tone.Of(h.Legs));
        var tone = suit == Suit.Armour ? Tone.Of(h.Trim) : Tone.Of(h.Boots);
        foreach (var (x, lift) in new[] { (17f + stride * 9, -3f - stride * 7), (-15f - stride * 10, -stride * 2) })
        {
            if (suit != Suit.Robe)
                c.Toy(Shape.Limb(MathF.Sign(x) * 13, -46, 11, x, -18 + lift, 9.5f), suit == Suit.Dress ? skin : legs, 2.8f);
            using var boot = Shape.Svg("M-12,-20 C-4,-22 6,-22 11,-20 C11,-14 14,-12 20,-10 C26,-7 26,1 19,1 L-10,1 C-15,1 -15,-6 -12,-20Z");
            c.At(x - 1, lift, 1, () =>
            {
                c.Toy(boot, tone, 2.8f, 7);
                if (suit != Suit.Robe)
                    c.Toy(Shape.Box(-14, -25, 27, 8, 4), tone with { Base = Ink.Mix(tone.Base, tone.Light, .6f) }, 2.4f);
            }, x > 0 ? -stride * 14 : stride * 10);
        }
    }

    public static void Torso(SKCanvas c, Suit suit, Tone cloth, Tone trim, Tone accent)
    {
        using var tunic = suit switch
        {
            Suit.Robe => Shape.Svg("M-20,-108 C-32,-84 -40,-42 -46,-10 C-22,-2 22,-2 46,-10 C42,-42 34,-84 20,-108 C8,-102 -8,-102 -20,-108Z"),
            Suit.Dress => Shape.Svg("M-19,-108 C-26,-94 -24,-78 -22,-70 C-36,-58 -46,-42 -50,-28 C-24,-16 24,-16 50,-28 C46,-42 36,-58 24,-70 C26,-78 26,-94 19,-108 C8,-102 -8,-102 -19,-108Z"),
            _ => Shape.Svg("M-21,-108 C-30,-94 -34,-62 -36,-38 C-20,-30 20,-30 37,-38 C35,-62 31,-94 21,-108 C8,-102 -8,-102 -21,-108Z"),
        };
        c.Toy(tunic, cloth, 3, 11);
        // Folds fan out below the belt; without them cloth looks like a plastic bell.
        c.Inside(tunic, () =>
        {
            c.Line("M-18,-56 C-22,-44 -26,-34 -27,-14 M18,-56 C22,-44 25,-34 27,-14", cloth.Deep.Fade(.5f), 3);
            c.Line("M-14,-56 C-17,-44 -20,-34 -21,-16 M22,-56 C26,-46 29,-36 31,-18", cloth.Light.Fade(.4f), 2);
        });
        var hem = suit switch { Suit.Robe => "M-44,-15 C-20,-7 22,-7 44,-15", Suit.Dress => "M-47,-32 C-22,-21 24,-21 47,-32", _ => "M-34,-43 C-18,-36 20,-36 35,-43" };
        c.Line(hem, trim.Shade, 6.5f);
        c.Line(hem, trim.Light, 4);
        switch (suit)
        {
            case Suit.Armour:
                Armour(c, trim);
                break;
            case Suit.Vest:
                Vest(c, cloth, trim);
                break;
            case Suit.Dress:
                Dress(c, trim, accent);
                return;
            case Suit.Robe:
                foreach (var (x, y, r) in new[] { (-24f, -34f, 6f), (4f, -28f, 7f), (27f, -38f, 5f) })
                    using (var star = Shape.Star(x, y, r, r * .5f, 5, 1.4f))
                        c.Toy(star, Palette.Gold, 1.4f);
                Collar(c, trim);
                break;
            default:
                Collar(c, trim);
                c.Line("M-24,-96 C-8,-84 12,-72 30,-66", Palette.Wood.Line, 9);
                c.Line("M-24,-96 C-8,-84 12,-72 30,-66", Palette.Wood.Base, 5);
                break;
        }
        c.Toy(Shape.Svg("M-34,-66 C-16,-58 18,-58 35,-66 L36,-55 C18,-47 -16,-47 -35,-55Z"), Palette.Wood, 2.4f);
        c.Toy(Shape.Box(-5, -65, 17, 15, 4), Palette.Gold, 2.2f);
        if (suit is Suit.Vest or Suit.Tunic)
        {
            c.Toy(Shape.Box(18, -60, 15, 17, 5), Palette.Wood, 2.2f);
            c.Flat(Shape.Oval(25.5f, -51, 2, 2), Palette.Gold.Base);
        }
        Gem(c, accent);
    }

    private static void Gem(SKCanvas c, Tone accent)
    {
        using var gem = Shape.Regular(4, -82, 8.5f, 4, 2);
        c.Toy(gem, accent, 2.2f, 0, .7f);
    }

    private static void Collar(SKCanvas c, Tone trim)
    {
        using var collar = Shape.Svg("M-24,-108 C-14,-90 -2,-84 4,-82 C10,-84 20,-92 24,-108 C10,-100 -10,-100 -24,-108Z");
        c.Toy(collar, trim, 2.4f, 5);
    }

    private static void Armour(SKCanvas c, Tone metal)
    {
        foreach (var x in new[] { -19f, 20f })
            using (var tasset = Shape.Round(5, (x - 13, -56), (x + 13, -56), (x + 11, -36), (x, -30), (x - 11, -36)))
                c.Toy(tasset, metal, 2.4f, 5);
        using var plate = Shape.Svg("M-25,-104 C-32,-88 -31,-72 -26,-62 C-10,-54 14,-54 28,-62 C32,-74 32,-90 25,-104 C10,-96 -8,-96 -25,-104Z");
        c.Toy(plate, metal, 2.8f, 9, .35f);
        c.Line("M-20,-74 C-8,-66 14,-66 24,-74", metal.Deep.Fade(.6f), 2.6f);
        foreach (var (x, rx, ry) in new[] { (-27f, 15f, 12f), (28f, 13f, 11f) })
        {
            c.Toy(Shape.Oval(x, -95, rx, ry), metal, 2.8f, 0, .5f);
            c.Toy(Shape.Oval(x, -91, 3, 3), Palette.Gold, 1.4f);
        }
    }

    private static void Vest(SKCanvas c, Tone cloth, Tone shirt)
    {
        using var front = Shape.Svg("M-11,-106 C-6,-90 -6,-60 -4,-36 L10,-36 C12,-60 12,-90 13,-106 C6,-102 -4,-102 -11,-106Z");
        c.Toy(front, shirt, 2.2f, 5);
        using var lapels = Shape.Join(Shape.Round(3, (-17, -108), (-7, -106), (-4, -72), (-22, -92)), Shape.Round(3, (19, -108), (12, -106), (12, -72), (25, -92)));
        c.Toy(lapels, cloth with { Base = Ink.Mix(cloth.Base, cloth.Light, .35f) }, 2.2f, 4);
    }

    private static void Dress(SKCanvas c, Tone trim, Tone accent)
    {
        Collar(c, trim);
        using (var apron = Shape.Svg("M-15,-68 L17,-68 C24,-54 28,-42 29,-30 C14,-24 -12,-24 -27,-30 C-25,-42 -22,-54 -15,-68Z"))
            c.Toy(apron, trim, 2.2f, 6);
        Hats.Flower(c, -10, -42, 6.5f, accent);
        Hats.Flower(c, 13, -45, 6.5f, Tone.Of("#FF8FB8"));
        c.Toy(Shape.Box(-24, -75, 49, 10, 5), accent, 2.2f);
        Gem(c, accent);
    }
}
