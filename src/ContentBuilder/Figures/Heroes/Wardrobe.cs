using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>
/// Clothes in body units: neck at y = -108, belt near -60, hips at -42, feet at 0. The frame stretches them. A suit is one big silhouette plus
/// at most four accents.
/// </summary>
internal static class Wardrobe
{
    private const string Straight = "M-20,-108 C-29,-96 -33,-66 -35,-38 C-20,-30 20,-30 36,-38 C34,-66 30,-96 20,-108 C8,-102 -8,-102 -20,-108Z";
    private const string Flared = "M-18,-108 C-26,-95 -25,-80 -22,-70 C-36,-58 -46,-42 -50,-28 C-24,-16 24,-16 51,-28 C46,-42 37,-58 24,-70 C27,-80 26,-95 19,-108 C8,-102 -8,-102 -18,-108Z";
    private const string Long = "M-19,-108 C-31,-86 -40,-44 -47,-11 C-22,-1 22,-1 48,-11 C42,-44 33,-86 20,-108 C8,-102 -8,-102 -19,-108Z";
    private const string Wide = "M-20,-108 C-36,-90 -46,-50 -50,-24 C-24,-13 24,-13 51,-24 C47,-50 38,-90 21,-108 C8,-102 -8,-102 -20,-108Z";

    /// <summary>Whether the skirt hides the legs down to the shoes.</summary>
    public static bool IsLong(Suit suit) => suit is Suit.Robe or Suit.Wax or Suit.Tub or Suit.Gown or Suit.Tower or Suit.Shawl;

    public static void Torso(SKCanvas c, Hero h, Tone accent)
    {
        Tone cloth = Tone.Of(h.Cloth), trim = Tone.Of(h.Trim);
        using var body = Shape.Svg(h.Suit switch
        {
            Suit.Robe or Suit.Wax or Suit.Tub or Suit.Gown or Suit.Tower or Suit.Shawl => Long,
            Suit.Apron or Suit.Frills or Suit.Smock or Suit.Petals => Flared,
            Suit.Raincoat or Suit.Coat or Suit.Fur => Wide,
            _ => Straight,
        });
        switch (h.Suit)
        {
            case Suit.Tin: Tin(c, cloth, trim, accent); break;
            case Suit.Leaves: Leaves(c, Tone.Skin(h.Skin), cloth, trim); break;
            case Suit.Armour: Armour(c, body, cloth, trim, accent); break;
            default:
                c.Toy(body, cloth, 3, 11);
                Folds(c, body, cloth);
                Dress(c, h, body, cloth, trim, accent);
                break;
        }

        // The head's shadow separates the two biggest shapes.
        c.Inside(body, () => c.Flat(Shape.Oval(3, -108, 30, 13), cloth.Line.Fade(.38f), 3));
    }

    /// <summary>Folds fan out below the belt; without them cloth looks like a plastic bell.</summary>
    private static void Folds(SKCanvas c, SKPath body, Tone t) => c.Inside(body, () =>
    {
        c.Line("M-17,-58 C-22,-44 -27,-32 -29,-10 M19,-58 C24,-44 28,-32 30,-10 M2,-54 C1,-40 1,-26 0,-8", t.Deep.Fade(.42f), 3);
        c.Line("M-13,-58 C-17,-44 -21,-32 -23,-12 M23,-58 C28,-46 32,-34 35,-16", t.Light.Fade(.45f), 2);
    });

    private static void Dress(SKCanvas c, Hero h, SKPath body, Tone cloth, Tone trim, Tone accent)
    {
        switch (h.Suit)
        {
            case Suit.Vest: Vest(c, cloth, trim, accent); break;
            case Suit.Robe: Robe(c, trim, accent); break;
            case Suit.Apron: Apron(c, trim, accent); break;
            case Suit.Frills: Frills(c, cloth, trim, accent); break;
            case Suit.Coat: Coat(c, trim); break;
            case Suit.Raincoat: Raincoat(c, cloth, trim); break;
            case Suit.Dungarees: Dungarees(c, body, trim); break;
            case Suit.Sailor: Sailor(c, body, trim, accent); break;
            case Suit.Uniform: Uniform(c, cloth, trim, accent); break;
            case Suit.Gown: Gown(c, trim); break;
            case Suit.Wax: Wax(c, body, cloth, accent); break;
            case Suit.Tub: Scales(c, body, Tone.Skin(h.Skin), cloth, trim); break;
            case >= Suit.Livery: WardrobeTrades.Dress(c, h, body, cloth, trim); break;
            default: Tunic(c, trim, accent); break;
        }
    }

    public static void Hem(SKCanvas c, string line, Tone t, float width = 6.5f)
    {
        c.Line(line, t.Line.Fade(.55f), width + 2.4f);
        c.Line(line, t.Shade, width);
        c.Line(line, t.Light, width * .6f);
    }

    public static void Belt(SKCanvas c, Tone leather, bool hasPouch)
    {
        c.Toy(Shape.Svg("M-34,-67 C-16,-59 18,-59 35,-67 L36,-55 C18,-47 -16,-47 -35,-55Z"), leather, 2.4f);
        c.Toy(Shape.Box(-5, -66, 18, 16, 4.5f), Palette.Gold, 2.2f, 3, .3f);
        c.Flat(Shape.Box(0, -61, 8, 6, 1.6f), leather.Deep);
        if (!hasPouch) return;
        c.Toy(Shape.Box(18, -61, 16, 18, 5.5f), leather, 2.2f);
        c.Line("M19,-53 C23,-50 29,-50 33,-53", leather.Line.Fade(.7f), 2);
        c.Flat(Shape.Oval(26, -51, 2.2f, 2.2f), Palette.Gold.Base);
    }

    private static void Gem(SKCanvas c, float y, Tone accent) => c.Toy(Shape.Regular(4, y, 8.5f, 4, 2), accent, 2.2f, 0, .7f);

    public static void Collar(SKCanvas c, Tone t) => c.Toy(Shape.Svg("M-24,-108 C-15,-91 -3,-84 4,-81 C11,-84 20,-92 25,-108 C10,-100 -10,-100 -24,-108Z"), t, 2.4f, 5);

    private static void Tunic(SKCanvas c, Tone trim, Tone accent)
    {
        Hem(c, "M-34,-42 C-18,-35 20,-35 35,-42", trim);
        Collar(c, trim);
        c.Line("M-25,-97 C-8,-86 12,-74 31,-67", Palette.Wood.Line, 9.5f);
        c.Line("M-25,-97 C-8,-86 12,-74 31,-67", Palette.Wood.Base, 5.5f);
        Belt(c, Palette.Wood, true);
        Gem(c, -82, accent);
    }

    private static void Vest(SKCanvas c, Tone cloth, Tone shirt, Tone accent)
    {
        c.Toy(Shape.Svg("M-12,-107 C-7,-90 -7,-60 -5,-34 L11,-34 C13,-60 13,-90 14,-107 C6,-102 -4,-102 -12,-107Z"), shirt, 2.2f, 5);
        foreach (float y in new[] { -74f, -44f }) c.Toy(Shape.Oval(3.5f, y, 2.6f, 2.6f), Palette.Gold, 1.4f);
        var lapel = cloth with { Base = Ink.Mix(cloth.Base, cloth.Light, .45f) };
        c.Toy(Shape.Round(3, (-18, -109), (-8, -107), (-5, -70), (-24, -91)), lapel, 2.2f, 4);
        c.Toy(Shape.Round(3, (20, -109), (13, -107), (13, -70), (26, -91)), lapel, 2.2f, 4);
        Belt(c, Palette.Wood, true);
        Gem(c, -90, accent);
    }

    private static void Robe(SKCanvas c, Tone trim, Tone accent)
    {
        Hem(c, "M-45,-16 C-20,-7 22,-7 46,-16", trim, 7.5f);
        foreach (var (x, y, r) in new[] { (-24f, -34f, 6.5f), (5f, -28f, 7.5f), (28f, -38f, 5.5f) }) c.Toy(Shape.Star(x, y, r, r * .5f, 5, 1.6f), Palette.Gold, 1.5f);
        Collar(c, trim);
        Belt(c, Palette.Gold with { Line = Palette.Wood.Line }, false);
        Gem(c, -82, accent);
    }

    private static void Apron(SKCanvas c, Tone trim, Tone accent)
    {
        Hem(c, "M-48,-32 C-22,-21 24,-21 49,-32", trim);
        Collar(c, trim);
        c.Toy(Shape.Svg("M-15,-90 L18,-90 C19,-82 19,-76 18,-70 C26,-56 29,-44 30,-31 C14,-24 -12,-24 -28,-31 C-26,-44 -22,-56 -14,-70 C-16,-76 -16,-82 -15,-90Z"), trim, 2.2f, 6);
        c.Toy(Shape.Box(-14, -54, 30, 16, 6), trim with { Base = trim.Shade }, 2, 3);
        c.Flower(-7, -46, 6f, accent);
        c.Flower(10, -47, 6f, Tone.Of("#FF8FB8"));
        c.Toy(Shape.Box(-24, -74, 50, 9.5f, 4.5f), accent, 2.2f);
    }

    private static void Frills(SKCanvas c, Tone cloth, Tone trim, Tone accent)
    {
        foreach (var (y, w) in new[] { (-25f, 49f), (-42f, 40f) })
        {
            var balls = new float[8 * 3];
            for (int i = 0; i < 8; i++) (balls[i * 3], balls[(i * 3) + 1], balls[(i * 3) + 2]) = (w * ((i - 3.5f) / 3.5f) * .93f, y + (6 * (1 - MathF.Abs((i - 3.5f) / 3.5f))), 7.4f);
            using var frill = Shape.Balls(balls);
            c.Toy(frill, trim, 2.2f, 3);
        }

        c.Toy(Shape.Svg("M-14,-107 C-10,-96 -9,-84 -7,-72 L14,-72 C15,-84 16,-96 16,-107 C6,-102 -4,-102 -14,-107Z"), trim, 2.2f, 4);
        c.Line("M-3,-92 L9,-84 M9,-92 L-3,-84 M-2,-82 L9,-75 M9,-82 L-2,-75", cloth.Deep, 2.2f);
        c.Toy(Shape.Box(-24, -75, 49, 10, 5), accent, 2.2f);
        c.Toy(Shape.Svg("M3,-98 C-8,-108 -18,-102 -16,-95 C-14,-88 -6,-92 3,-96 C12,-92 20,-88 22,-95 C24,-102 14,-108 3,-98Z"), accent, 2.2f, 3);
    }

    private static void Coat(SKCanvas c, Tone trim)
    {
        foreach (float y in new[] { -34f, -44f }) Hem(c, $"M{(y < -40 ? -46 : -48)},{y + 4} C-22,{y + 13} 24,{y + 13} {(y < -40 ? 47 : 49)},{y + 4}", y < -40 ? Palette.Steel : trim, 6);
        c.Line("M4,-102 L4,-20", trim.Line.Fade(.5f), 2.6f);
        Collar(c, trim);
        foreach (float y in new[] { -76f, -58f, -22f })
        {
            c.Toy(Shape.Box(-10, y - 3.5f, 28, 7, 3), Palette.Steel, 2, 2);
            c.Toy(Shape.Oval(4, y, 4.2f, 4.2f), Palette.Gold, 1.8f);
        }
    }

    private static void Raincoat(SKCanvas c, Tone cloth, Tone trim)
    {
        Hem(c, "M-48,-29 C-22,-18 24,-18 49,-29", trim, 5);
        c.Line("M5,-102 C4,-70 4,-40 5,-16", cloth.Deep, 3);
        foreach (float y in new[] { -86f, -66f, -46f }) c.Toy(Shape.Oval(13, y, 5, 5), trim, 2, 0, .5f);
        foreach (float x in new[] { -36f, 18f }) c.Toy(Shape.Svg($"M{x},-48 L{x + 20},-48 C{x + 21},-40 {x + 20},-34 {x + 16},-32 L{x + 4},-32 C{x},-34 {x - 1},-40 {x},-48Z"), cloth, 2.2f, 4);
    }

    private static void Dungarees(SKCanvas c, SKPath body, Tone denim)
    {
        // The shirt is checked; the bib and the trousers' top lie over it.
        c.Inside(body, () => c.Line("M-30,-104 L-30,-36 M-16,-108 L-16,-36 M14,-108 L14,-36 M28,-104 L28,-36 M-40,-92 L40,-92 M-40,-80 L40,-80", SKColors.White.Fade(.5f), 3.4f));
        c.Toy(Shape.Svg("M-37,-62 C-18,-55 20,-55 38,-62 L38,-38 C20,-29 -20,-29 -37,-38Z"), denim, 2.6f, 7);
        c.Line("M-18,-84 C-22,-94 -22,-102 -20,-108 M22,-84 C25,-94 25,-102 22,-108", denim.Line, 9);
        c.Line("M-18,-84 C-22,-94 -22,-102 -20,-108 M22,-84 C25,-94 25,-102 22,-108", denim.Base, 5);
        c.Toy(Shape.Svg("M-20,-87 L24,-87 C25,-76 26,-66 27,-56 C14,-52 -10,-52 -23,-56 C-22,-66 -21,-76 -20,-87Z"), denim, 2.4f, 6);
        c.Toy(Shape.Box(-10, -78, 24, 15, 4), denim with { Base = denim.Light }, 2, 3);
        foreach (float x in new[] { -17f, 21f }) c.Toy(Shape.Oval(x, -84, 3.8f, 3.8f), Palette.Gold, 1.8f);
    }

    private static void Sailor(SKCanvas c, SKPath body, Tone trim, Tone sash)
    {
        c.Inside(body, () =>
        {
            c.Flat(body, trim.Base);
            c.Line("M-40,-94 C-14,-86 16,-86 40,-94 M-40,-80 C-14,-72 16,-72 40,-80 M-40,-66 C-14,-58 16,-58 40,-66 M-42,-50 C-14,-42 16,-42 42,-50", Tone.Of("#3C7BD8").Base, 5.5f);
            c.Flat(Shape.Oval(30, -60, 20, 60), trim.Deep.Fade(.3f), 8);
        });
        c.Toy(Shape.Svg("M-21,-108 C-30,-94 -34,-62 -36,-40 C-30,-37 -24,-35 -18,-34 C-16,-62 -14,-90 -10,-106Z"), Palette.Navy, 2.6f, 7);
        c.Toy(Shape.Svg("M21,-108 C30,-94 34,-62 36,-40 C32,-37 28,-36 23,-35 C22,-62 20,-90 15,-106Z"), Palette.Navy, 2.6f, 7);
        c.Toy(Shape.Svg("M-36,-66 C-16,-56 18,-56 36,-66 L37,-53 C18,-44 -16,-44 -37,-53Z"), sash, 2.4f, 5);
        c.Toy(Shape.Svg("M-26,-56 C-34,-46 -36,-36 -32,-28 L-24,-34 L-18,-28 C-16,-38 -18,-48 -20,-54Z"), sash, 2.4f, 4);
    }

    private static void Uniform(SKCanvas c, Tone cloth, Tone trim, Tone accent)
    {
        Hem(c, "M-34,-42 C-18,-35 20,-35 35,-42", accent, 4.5f);
        c.Toy(Shape.Svg("M-13,-107 L5,-70 L16,-107 C6,-102 -4,-102 -13,-107Z"), Palette.Snow, 2.2f, 4);
        c.Toy(Shape.Round(3, (-1, -98), (8, -98), (11, -74), (4, -66), (-2, -74)), accent, 2.2f, 3);
        c.Toy(Shape.Round(3, (-20, -109), (-11, -107), (4, -66), (-20, -84)), trim, 2.2f, 4);
        c.Toy(Shape.Round(3, (22, -109), (15, -107), (5, -66), (24, -84)), trim, 2.2f, 4);
        c.Line("M5,-66 L5,-36", cloth.Line.Fade(.6f), 2.4f);
        foreach (float y in new[] { -59f, -48f }) c.Toy(Shape.Oval(11, y, 3.2f, 3.2f), Palette.Gold, 1.6f);
        c.Toy(Shape.Box(-28, -62, 15, 11, 3), cloth with { Base = cloth.Light }, 2, 3);
    }

    private static void Armour(SKCanvas c, SKPath body, Tone cloth, Tone metal, Tone accent)
    {
        c.Toy(body, cloth, 3, 11);
        Folds(c, body, cloth);
        Hem(c, "M-34,-41 C-18,-34 20,-34 35,-41", Palette.Gold, 5);
        foreach (float x in new[] { -20f, 21f }) c.Toy(Shape.Round(6, (x - 14, -58), (x + 14, -58), (x + 12, -37), (x, -30), (x - 12, -37)), metal, 2.4f, 5);
        using var plate = Shape.Svg("M-26,-105 C-33,-89 -32,-72 -27,-61 C-10,-53 14,-53 29,-61 C33,-74 33,-91 26,-105 C10,-97 -8,-97 -26,-105Z");
        c.Toy(plate, metal, 2.8f, 9, .3f);
        c.Line("M4,-96 L4,-58 M-21,-74 C-8,-66 14,-66 25,-74", metal.Deep.Fade(.5f), 2.6f);
        Belt(c, Palette.Wood, false);
        Gem(c, -84, accent);
    }

    /// <summary>A dressing gown: quilted collar, cord with tassels, striped pyjamas below.</summary>
    private static void Gown(SKCanvas c, Tone trim)
    {
        foreach (var (x, y) in new[] { (-30f, -40f), (-34f, -20f), (24f, -32f), (36f, -18f), (-24f, -76f), (27f, -78f) }) c.Toy(Shape.Star(x, y, 5, 2.6f, 5, 1.4f), Palette.Gold, 1.2f);
        c.Toy(Shape.Svg("M-11,-107 C-6,-84 -4,-60 -8,-6 L13,-6 C14,-60 12,-84 14,-107 C6,-102 -4,-102 -11,-107Z"), Palette.Snow, 2.4f, 5);
        c.Line("M-3,-100 L-1,-8 M7,-100 L8,-8", Palette.Blue.Light, 3);
        c.Toy(Shape.Svg("M-20,-109 L-9,-107 C-4,-86 -2,-70 -3,-58 L-13,-60 C-16,-76 -20,-92 -20,-109Z"), trim, 2.4f, 4);
        c.Toy(Shape.Svg("M22,-109 L13,-107 C10,-86 8,-70 9,-58 L19,-60 C21,-76 23,-92 22,-109Z"), trim, 2.4f, 4);
        c.Line("M-37,-62 C-16,-53 18,-53 38,-62 M6,-56 C10,-46 8,-36 12,-28 M2,-56 C0,-48 -2,-42 -4,-36", Palette.Gold.Line, 8);
        c.Line("M-37,-62 C-16,-53 18,-53 38,-62 M6,-56 C10,-46 8,-36 12,-28 M2,-56 C0,-48 -2,-42 -4,-36", Palette.Gold.Base, 4.4f);
        c.Toy(Shape.Oval(12, -24, 5, 7), Palette.Gold, 2);
        c.Toy(Shape.Oval(-5, -31, 5, 7), Palette.Gold, 2);
    }

    private static void Wax(SKCanvas c, SKPath body, Tone wax, Tone accent)
    {
        c.Inside(body, () => c.Halo(0, -100, 60, SKColor.Parse("#FFE39A"), .7f));
        c.Toy(Shape.Svg("M-30,-104 C-36,-90 -36,-80 -34,-66 C-32,-58 -24,-58 -24,-68 C-22,-76 -14,-76 -13,-68 C-12,-50 -10,-46 -5,-46 C1,-46 0,-60 2,-68 C4,-76 12,-76 13,-68 C14,-58 22,-58 23,-66 C24,-72 30,-70 31,-62 C32,-54 38,-56 37,-66 C37,-80 34,-92 30,-104 C10,-98 -10,-98 -30,-104Z"), wax with { Base = wax.Light }, 2.6f, 6);
        c.Toy(Shape.Svg("M-50,-10 C-56,-22 -40,-26 -30,-20 C-20,-28 -4,-26 2,-19 C14,-27 28,-26 33,-19 C46,-26 58,-18 52,-8 C34,4 -32,4 -50,-10Z"), wax, 2.8f, 6);
        c.Toy(Shape.Regular(4, -86, 9, 4, 2), accent, 2.2f, 0, .8f);
    }

    private static void Scales(SKCanvas c, SKPath body, Tone skin, Tone scales, Tone shell)
    {
        c.Inside(body, () =>
        {
            c.Flat(Shape.Box(-50, -110, 100, 46, 0), skin.Base);
            c.Flat(Shape.Oval(26, -84, 12, 24), skin.Shade.Fade(.8f), 5);
            for (int row = 0; row < 5; row++)
                for (int i = -4; i <= 4; i++) c.Rim(Shape.Oval((i * 11) + (row % 2 * 5.5f), -54 + (row * 10), 6, 6), scales.Deep.Fade(.5f), 2.2f);
        });
        c.Line("M-34,-66 C-16,-56 18,-56 35,-66", Palette.Gold.Line, 8);
        c.Line("M-34,-66 C-16,-56 18,-56 35,-66", Palette.Gold.Base, 4.4f);
        foreach (float x in new[] { -11f, 14f })
        {
            c.Toy(Shape.Svg($"M{x - 12},-84 C{x - 14},-98 {x + 14},-98 {x + 12},-84 C{x + 8},-74 {x - 8},-74 {x - 12},-84Z"), shell, 2.4f, 5);
            c.Line($"M{x},-77 L{x - 6},-90 M{x},-77 L{x},-92 M{x},-77 L{x + 6},-90", shell.Deep.Fade(.6f), 2);
        }
    }

    private static void Tin(SKCanvas c, Tone paint, Tone metal, Tone accent)
    {
        using var barrel = Shape.Svg("M-30,-104 C-40,-92 -40,-52 -32,-40 C-18,-32 20,-32 33,-40 C42,-52 42,-92 31,-104 C10,-98 -10,-98 -30,-104Z");
        c.Toy(barrel, paint, 3.2f, 12, .45f);
        Hem(c, "M-34,-46 C-16,-38 18,-38 35,-46", metal, 6);
        Hem(c, "M-32,-98 C-14,-91 16,-91 33,-98", metal, 5);
        c.Toy(Shape.Oval(2, -70, 17, 17), metal, 2.8f, 5);
        c.Toy(Shape.Oval(2, -70, 11.5f, 11.5f), Palette.Cream, 2);
        c.Line("M2,-70 L9,-77", accent.Deep, 3.4f);
        c.Line("M-6,-70 L-5,-70 M2,-79 L2,-78 M10,-68 L11,-68", Palette.Cream.Line, 2.2f);
        foreach (var (x, y) in new[] { (-28f, -86f), (-29f, -58f), (31f, -86f), (31f, -58f) }) c.Toy(Shape.Oval(x, y, 2.8f, 2.8f), metal, 1.4f);
    }

    private static void Leaves(SKCanvas c, Tone skin, Tone leaf, Tone bark)
    {
        c.Toy(Shape.Svg("M-23,-106 C-36,-94 -40,-62 -38,-40 C-20,-30 22,-30 40,-40 C42,-62 38,-94 24,-106 C8,-101 -8,-101 -23,-106Z"), skin, 3, 12);
        c.Flat(Shape.Oval(3, -66, 23, 20), skin.Light.Fade(.75f), 4);
        c.Flat(Shape.Oval(4, -58, 2.4f, 2), skin.Deep);
        for (int i = 0; i < 7; i++)
        {
            float x = -36 + (i * 12), drop = 8 - MathF.Abs(i - 3) * 2;
            c.Toy(Shape.Svg($"M{x - 8},{-50 + drop} C{x - 11},{-36 + drop} {x - 5},{-28 + drop} {x},{-22 + drop} C{x + 6},{-28 + drop} {x + 11},{-36 + drop} {x + 8},{-50 + drop}Z"), i % 2 == 0 ? leaf : leaf with { Base = leaf.Light }, 2.2f, 4);
        }

        c.Line("M-38,-50 C-18,-40 20,-40 40,-50", bark.Line, 8.5f);
        c.Line("M-38,-50 C-18,-40 20,-40 40,-50", bark.Base, 5);
        c.Line("M-30,-98 C-10,-84 14,-66 38,-58", bark.Line, 8);
        c.Line("M-30,-98 C-10,-84 14,-66 38,-58", bark.Base, 4.4f);
    }
}
