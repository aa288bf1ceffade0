/*
 * Draws moths, bedding, weather and small finds as icons, each method layering its shapes from
 * back to front. IconBook adds the list to its dictionary directly, not through IconFamilies, and
 * runs a painter when its name is asked for. Some painters build on others: Invitation seals with
 * Moth, Cart is loaded with Pillow, and Fog fetches its lamp from IconBook, so a change to one of
 * these shows in the other.
 */
using ContentBuilder.Art;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>The Moth Parade's signs, its rules of the day, and the clues that scouts bring home.</summary>
internal static class ParadeIcons
{
    private const float Outline = 3.8f;

    private static readonly Tone Lilac = Tone.Of("#C9A4F5"), Bedtime = Tone.Of("#6F82EA");

    /// <summary>
    /// The names carry no prefix, yet IconBook needs them to differ from those of the other
    /// families, in more than case, or its dictionary cannot be built.
    /// </summary>
    public static readonly Icon[] All =
    [
        new("moth", Moth), new("nightcap", Nightcap), new("pillow", Pillow),
        new("foot_bath", FootBath), new("pinwheel", Pinwheel), new("fog", Fog), new("storm", Storm),
        new("moth_dust", MothDust), new("scarf", Scarf), new("invitation", Invitation), new("slipper", Slipper), new("cart", Cart), new("snuffer", Snuffer),
    ];

    private static void Moth(SKCanvas c)
    {
        // One wing pair, drawn to the right of x 0, serves both sides through flip. The lower wing
        // comes before the upper, which overlaps it, and the body after the loop hides where the
        // wings meet.
        foreach (bool left in new[] { true, false })
            c.At(0, 0, 1, () =>
            {
                c.Toy(Shape.Svg("M2,4 C22,0 44,14 36,32 C28,46 6,34 2,14Z"), Palette.Gold, Outline, 6);
                c.Toy(Shape.Svg("M2,-6 C12,-28 38,-38 47,-28 C52,-10 36,12 2,10Z"), Lilac, Outline, 8);
                c.Toy(Shape.Oval(30, -13, 8, 8), Palette.Yellow, 2);
                c.Flat(Shape.Oval(30, -13, 3.4f, 3.4f), Palette.Purple.Deep);
                c.Line("M3,-22 C5,-32 9,-38 16,-42", Lilac.Line, 4);
            }, flip: left);
        c.Toy(Shape.Oval(0, 12, 9, 22), Palette.Cream, Outline, 5);
        c.Toy(Shape.Oval(0, -14, 12, 11), Palette.Cream, Outline, 5);
        foreach (float x in new[] { -4.5f, 4.5f }) c.Flat(Shape.Oval(x, -14, 2.2f, 3), Palette.Ink);
    }

    private static void Nightcap(SKCanvas c)
    {
        using var cap = Shape.Svg("M-38,28 C-36,-14 -18,-44 10,-42 C32,-40 42,-16 42,4 C34,-6 26,-14 18,-14 C20,0 24,14 24,28Z");
        c.Toy(cap, Bedtime, Outline, 10);
        // The stripes start and end beyond the cap, as at x -44, and are cut off at its outline,
        // so they need not follow its curve.
        c.Inside(cap, () => c.Line("M-44,4 Q-10,-8 26,8 M-34,-22 Q-6,-30 16,-14 M20,-44 L22,-14", Palette.Snow.Shade.Fade(.85f), 7));
        // The brim spans y 22 to 43 and so hides the cap's lower edge at 28.
        c.Toy(Shape.Box(-45, 22, 76, 21, 10), Palette.Snow, Outline, 6);
        c.Toy(Shape.Star(39, 10, 11, 9, 7, 3), Palette.Yellow, 3.2f, 4);
    }

    private static void Pillow(SKCanvas c)
    {
        using var pillow = Shape.Svg("M-46,-33 Q-38,-33 -33,-29 C-14,-39 14,-39 33,-29 Q38,-33 46,-33 Q46,-26 42,-20 C50,-8 50,8 42,20 Q46,26 46,33 Q38,33 33,29 C14,39 -14,39 -33,29 Q-38,33 -46,33 Q-46,26 -42,20 C-50,8 -50,-8 -42,-20 Q-46,-26 -46,-33Z");
        // The copy of the tone takes its shadow and line from the bedtime blue, which keeps a
        // white pillow visible on a light ground. Palette.Snow itself is unchanged.
        c.Toy(pillow, Palette.Snow with { Shade = Palette.Snow.Deep, Deep = Bedtime.Base, Line = Bedtime.Line }, Outline, 16);
        c.Line("M-37,-24 L-28,-17 M37,-24 L28,-17 M-37,24 L-28,17 M37,24 L28,17", Bedtime.Base, 3);
        c.At(0, 0, .62f, () => c.Toy(Shape.Svg(Marks.Moon), Palette.Yellow, 3.6f));
    }

    private static void FootBath(SKCanvas c)
    {
        using var tub = Shape.Svg("M-45,2 L45,2 L37,36 C20,48 -20,48 -37,36Z");
        c.Toy(tub, Palette.Wood, Outline, 8);
        c.Inside(tub, () =>
        {
            c.Line("M-24,8 L-20,46 M0,8 L0,46 M24,8 L20,46", Palette.Wood.Deep, 2.6f);
            c.Line("M-44,22 Q0,38 44,22", Palette.Gold.Base, 6);
        });
        // The rim covers the tub's straight upper edge, and the smaller oval of water leaves 8 of
        // wood at the sides and 5 in front.
        c.Toy(Shape.Oval(0, 2, 46, 14), Palette.Wood, Outline, 4);
        c.Toy(Shape.Oval(0, 2, 38, 9), Palette.Blue, 2, 5);
        foreach (float x in new[] { -22f, 0f, 22f })
        {
            // The curve is relative to its start, so x alone places each wisp. The middle one ends
            // at -8 - 38 = -46, the outer ones at -38.
            string steam = $"M{x},-8 c-10,-10 10,-20 0,{(x == 0 ? -38 : -30)}";
            // The same path is stroked wide and then narrow, which leaves a border of 2.5 on each
            // side of the white.
            c.Line(steam, Palette.Snow.Line, 11);
            c.Line(steam, SKColors.White, 6);
        }
    }

    private static void Pinwheel(SKCanvas c)
    {
        c.Toy(Shape.Limb(4, -10, 3.5f, -8, 46, 3.5f), Palette.Wood, 3);
        // The sails come after the stick so that they cover its upper end at (4,-10).
        c.At(4, -12, .78f, () => Tokens.Pinwheel(c, Palette.Green, Palette.Yellow), 20);
        c.Line("M12,34 L34,34 c12,0 10,-14 2,-11 M-46,22 L-24,22 M-40,34 L-22,34", Palette.Blue.Light, 4.4f);
    }

    private static void Fog(SKCanvas c)
    {
        c.Halo(0, -8, 50, Palette.Sun, .8f);
        // Looked up while painting, since IconBook needs this class's list before it can answer.
        // The banks of fog follow, so that they lie in front of the lamp.
        c.At(0, -8, .8f, () => IconBook.Paint(c, "lamp"));
        c.Toy(Shape.Balls(-38, 4, 9, -27, 0, 11, -17, 6, 8), Palette.Snow, 2.6f, 5);
        c.Toy(Shape.Balls(-30, 34, 11, -12, 28, 15, 10, 31, 14, 28, 24, 14, 39, 34, 9), Palette.Snow, 2.6f, 8);
    }

    private static void Storm(SKCanvas c)
    {
        // The bolt begins near y 4 and the cloud reaches down to 17, so the cloud, drawn later,
        // hides the bolt's top and it seems to strike out of it.
        c.At(2, 26, .95f, () => c.Toy(Shape.Svg(Marks.Bolt), Palette.Yellow, 3.4f));
        c.Line("M-26,26 L-30,38 M30,24 L26,36", Palette.Blue.Light, 5);
        c.Toy(Shape.Balls(-31, -2, 16, -14, -20, 22, 14, -22, 20, 31, -3, 16, -8, 0, 17, 12, 0, 17), Tone.Of("#9A96DC"), Outline, 11);
        foreach (float x in new[] { -12f, 12f }) c.Flat(Shape.Oval(x, -8, 3.6f, 4.6f), Palette.Ink);
        // The brows fall towards the middle, from y -19 to -13, and the mouth arches upwards,
        // which makes the face cross.
        c.Line("M-20,-19 L-6,-13 M20,-19 L6,-13 M-7,7 Q0,0 7,7", Palette.Ink, 3.2f);
    }

    private static void MothDust(SKCanvas c)
    {
        // Three rows of paving, 20 apart and 18 high, leave joints of 2. The middle row is shifted
        // by about half a stone, as paving is laid.
        foreach (var (x, y) in new[] { (-22f, -6f), (22f, -6f), (-42f, 14f), (0f, 14f), (42f, 14f), (-22f, 34f), (22f, 34f) })
            c.Toy(Shape.Box(x - 19, y - 9, 38, 18, 9), Palette.Stone, 2.4f, 5);
        c.Toy(Shape.Svg("M-34,22 C-20,16 -12,-10 0,-10 C12,-10 20,16 34,22 C16,30 -16,30 -34,22Z"), Lilac, 2.6f, 8);
        foreach (var (x, y, size) in new[] { (-26f, -26f, 11f), (6f, -34f, 14f), (32f, -20f, 9f), (2f, 12f, 8f) })
            c.Toy(Shape.Star(x, y, size, size * .38f, 4, 1.5f), Palette.Yellow, 1.8f);
    }

    private static void Scarf(SKCanvas c)
    {
        const string Way = "M-52,16 C-36,-44 -10,-34 0,-4 C10,28 36,30 50,-14";
        // The fringes go first so that the scarf covers their inner ends.
        c.Line("M-60,22 l-3,13 M-53,24 l-3,13 M-46,26 l-3,13 M44,-24 l4,-13 M51,-22 l4,-13 M58,-20 l4,-13", Palette.Gold.Shade, 4);
        // One path is stroked at 33, 27 and 19 to give outline, shade and cloth. The last is moved
        // by (-1,-2), so more shade shows at the lower right.
        c.Line(Way, Palette.Red.Line, 33);
        c.Line(Way, Palette.Red.Shade, 27);
        c.At(-1, -2, 1, () => c.Line(Way, Palette.Red.Base, 19));
        foreach (var (x, y, size) in new[] { (-45f, 2f, 6f), (-24f, -22f, 7.5f), (0f, -2f, 5f), (21f, 18f, 7f), (45f, -2f, 5.5f) })
            c.Toy(Shape.Star(x, y, size, size * .75f, 6, 2), Palette.Cream with { Line = Palette.Red.Line }, 1.8f);
    }

    /// <summary>
    /// The letter is 108 wide; MoneyIcons paints it at .84 for ap_advent, which makes it about 91.
    /// </summary>
    public static void Invitation(SKCanvas c)
    {
        c.Toy(Shape.Box(-54, -36, 108, 72, 8), Lilac, 3, 8);
        c.Line("M-50,32 L-12,0 M50,32 L12,0", Lilac.Deep, 2.4f);
        c.Toy(Shape.Round(7, (-54, -36), (54, -36), (0, 16)), Lilac with { Base = Lilac.Light }, 2.6f, 5);
        // The seal sits over the flap's point. At .34 the moth is about 32 wide and fits within
        // the seal's inner radius of 20.
        c.Toy(Shape.Star(0, 6, 23, 20, 10, 4), Palette.Red, 2.6f, 5);
        c.At(0, 6, .34f, () => Moth(c));
    }

    private static void Slipper(SKCanvas c)
    {
        c.Toy(Shape.Box(-58, 20, 116, 16, 8), Palette.Cream, 3, 4);
        c.Toy(Shape.Oval(-26, 17, 28, 8), Tokens.Rose with { Base = Tokens.Rose.Deep }, 3, 4);
        // The ears are drawn upwards from their foot, so the turn swings them about it. The toe
        // that follows covers both feet.
        foreach (var (x, turn) in new[] { (8f, -32f), (24f, -10f) })
            c.At(x, -8, 1, () =>
            {
                c.Toy(Shape.Oval(0, -17, 8, 20), Tokens.Rose, 3, 5);
                c.Flat(Shape.Oval(0, -17, 3.4f, 12), Palette.Cream.Base);
            }, turn);
        c.Toy(Shape.Svg("M-16,24 C-18,-22 52,-24 58,16 Q58,24 50,24Z"), Tokens.Rose, 3, 9);
        c.Line("M24,4 q5,5 10,0", Palette.Ink, 2.8f);
        c.Toy(Shape.Oval(55, 9, 5, 4), Palette.Red, 2);
    }

    private static void Cart(SKCanvas c)
    {
        // The pillows are drawn at half size before the cart, whose side then hides their lower
        // parts. The last one lies on top of the other two.
        foreach (var (x, y, turn) in new[] { (-26f, -8f, -12f), (16f, -10f, 10f), (-6f, -30f, -4f) }) c.At(x, y, .5f, () => Pillow(c), turn);
        c.Toy(Shape.Limb(36, 10, 3, 62, -4, 3), Palette.Wood, 2.6f);
        c.Toy(Shape.Round(5, (-54, 0), (44, 0), (38, 28), (-48, 28)), Palette.Wood, 3, 6);
        foreach (float x in new[] { -28f, 20f })
        {
            c.Toy(Shape.Oval(x, 30, 14, 14), Palette.Gold, 3, 4);
            c.Toy(Shape.Oval(x, 30, 4.5f, 4.5f), Palette.Red, 2);
        }
    }

    private static void Snuffer(SKCanvas c)
    {
        c.Toy(Shape.Box(-38, 20, 16, 26, 4), Palette.Cream, 2.6f, 4);
        c.Line("M-30,20 L-30,13", Palette.Ink, 2.6f);
        c.Toy(Shape.Limb(-26, -36, 3.4f, 54, 6, 5), Palette.Wood, 2.8f);
        // The bell comes after the pole to cover its end. Its mouth stays at about y 8, above the
        // wick that ends at 13.
        c.Toy(Shape.Svg("M-30,-44 C-18,-42 -14,-14 -4,2 C-14,10 -46,10 -56,2 C-46,-14 -42,-42 -30,-44Z"), Palette.Gold, 3, 8, .5f);
        c.Toy(Shape.Oval(55, 7, 7, 7), Palette.Gold, 2.8f);
    }
}
