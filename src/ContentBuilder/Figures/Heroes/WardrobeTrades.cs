using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>What some wear at work, in body units. On the large picture the same clothes have the same colours.</summary>
internal static class WardrobeTrades
{
    public static void Dress(SKCanvas c, Hero h, SKPath body, Tone cloth, Tone trim)
    {
        switch (h.Suit)
        {
            case Suit.Livery: Livery(c, trim); break;
            case Suit.Fur: Fur(c, cloth, trim, Tone.Of(h.HatColor)); break;
            case Suit.Tower: Tower(c, body, trim); break;
            case Suit.Smock: Smock(c, trim); break;
            case Suit.Shawl: Shawl(c, trim); break;
            case Suit.Pyjamas: Pyjamas(c, body, trim); break;
            case Suit.Petals: Petals(c, trim); break;
        }
    }

    /// <summary>Ushers and drummers: two rows of buttons and a stiff collar.</summary>
    private static void Livery(SKCanvas c, Tone facing)
    {
        Wardrobe.Hem(c, "M-34,-42 C-18,-35 20,-35 35,-42", Palette.Gold, 5);
        c.Toy(Shape.Svg("M-19,-102 C-21,-86 -17,-74 -15,-60 L22,-60 C24,-74 28,-86 25,-102 C10,-95 -4,-95 -19,-102Z"), facing, 2.4f, 5);
        foreach (float y in new[] { -88f, -76f, -64f })
            foreach (float x in new[] { -11f, 18f }) c.Toy(Shape.Oval(x, y, 3.6f, 3.6f), Palette.Gold, 1.7f);
        c.Toy(Shape.Svg("M-20,-110 L-23,-99 C-8,-91 14,-91 27,-99 L23,-110 C10,-103 -6,-103 -20,-110Z"), Palette.Gold, 2.2f);
        Wardrobe.Belt(c, Palette.Snow with { Line = Palette.Gold.Line }, false);
    }

    private static void Fur(SKCanvas c, Tone fur, Tone belly, Tone scarf)
    {
        c.Toy(Shape.Oval(2, -48, 25, 25), belly, 0, 6);
        c.Toy(Shape.Balls(-46, -22, 9, -31, -17, 10, -15, -14, 10, 1, -13, 10, 17, -14, 10, 33, -17, 10, 47, -22, 9), fur, 2.8f, 5);
        c.Toy(Shape.Svg("M-30,-92 C-38,-76 -40,-62 -34,-50 L-22,-54 C-26,-66 -22,-80 -16,-90Z"), scarf, 2.4f, 4);
        c.Toy(Shape.Svg("M-27,-108 C-34,-98 -32,-90 -26,-88 C-8,-80 14,-80 29,-88 C35,-92 34,-100 27,-108 C10,-98 -8,-98 -27,-108Z"), scarf, 2.4f, 5);
    }

    private static void Tower(SKCanvas c, SKPath body, Tone stripe)
    {
        c.Inside(body, () =>
        {
            foreach (float y in new[] { -90f, -58f, -26f }) c.Line(FormattableString.Invariant($"M-60,{y} Q0,{y + 13} 60,{y}"), stripe.Base, 15);
            c.Flat(Shape.Oval(42, -50, 16, 60), stripe.Deep.Fade(.3f), 7);
        });
        c.Toy(Shape.Svg("M-6,-66 L-6,-76 C-6,-86 11,-86 11,-76 L11,-66Z"), Palette.Blue, 2.2f, 3);
        c.Toy(Shape.Svg("M-9,-8 L-9,-28 C-9,-41 14,-41 14,-28 L14,-8Z"), Palette.Wood, 2.4f, 4);
    }

    private static void Smock(SKCanvas c, Tone trim)
    {
        Wardrobe.Hem(c, "M-48,-32 C-22,-21 24,-21 49,-32", trim);
        Wardrobe.Collar(c, trim);
        foreach (var (x, y, size, color, turn) in new[] { (-20f, -48f, .36f, "#FF7FB4", 0f), (12f, -60f, .3f, "#FFD02E", 60f), (26f, -42f, .34f, "#3FA9F5", 140f), (0f, -38f, .26f, "#B45CF5", 200f), (-8f, -76f, .24f, "#3FA9F5", 20f) }) Paints.Blot(c, x, y, size, Tone.Of(color), turn);
    }

    private static void Shawl(SKCanvas c, Tone wool)
    {
        Wardrobe.Hem(c, "M-45,-16 C-20,-7 22,-7 46,-16", wool, 6);
        c.Toy(Shape.Svg("M-20,-110 C-34,-104 -38,-92 -38,-84 C-28,-66 -10,-50 3,-40 C16,-50 32,-66 41,-84 C41,-92 36,-104 22,-110 C8,-102 -6,-102 -20,-110Z"), wool, 2.6f, 7);
        c.Line("M-36,-82 C-26,-66 -10,-52 3,-43 C16,-52 30,-66 39,-82", SKColors.White, 4);
        c.Toy(Shape.Oval(3, -90, 6.5f, 5.5f), Palette.Gold, 2);
    }

    private static void Pyjamas(SKCanvas c, SKPath body, Tone trim)
    {
        c.Inside(body, () => c.Line("M-27,-110 L-31,-30 M-13,-110 L-15,-30 M16,-110 L18,-30 M30,-110 L34,-30", trim.Base, 4));
        Wardrobe.Collar(c, trim);
        c.Toy(Shape.Svg("M-37,-64 C-18,-55 20,-55 38,-64 L39,-49 C20,-40 -20,-40 -38,-49Z"), Palette.Wood, 2.4f);
        c.At(2, -53, .62f, () => Studio.Bold(1.9f, () => Pillows.Buckle(c)));
    }

    /// <summary>A skirt that is a flower, with bells along its edge.</summary>
    private static void Petals(SKCanvas c, Tone trim)
    {
        foreach (var (x, y) in new[] { (-38f, -26f), (-14f, -21f), (12f, -21f), (38f, -26f) }) c.At(x, y, .62f, () => Studio.Bold(1.9f, () => Bells.Small(c, 0, 0, 1)));
        c.Toy(Shape.Svg("M-20,-110 C-32,-104 -36,-94 -36,-86 C-22,-76 24,-76 39,-86 C39,-94 34,-104 22,-110 C8,-102 -6,-102 -20,-110Z"), trim, 2.4f, 6);
        c.Toy(Shape.Box(-24, -74, 50, 9.5f, 4.5f), Palette.Gold, 2.2f);
    }
}
