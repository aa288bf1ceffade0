using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>The tools of the town's trades.</summary>
internal static class GearRackTown
{
    public static void Draw(SKCanvas c, Gear gear, Tone accent)
    {
        switch (gear)
        {
            case Gear.Ladle: Ladle(c); break;
            case Gear.Trumpet: Trumpet(c, accent); break;
            case Gear.Purse: Purse(c); break;
            case Gear.Spyglass: Spyglass(c, accent); break;
            case Gear.Stamp: Stamp(c, accent); break;
            case Gear.PaperLantern: PaperLantern(c); break;
        }
    }

    private static void Ladle(SKCanvas c)
    {
        var copper = Tone.Of("#F09A5A");
        c.Toy(Shape.Limb(0, -62, 4.4f, 0, 20, 5.2f), copper, 2.8f);
        c.Toy(Shape.Svg("M-25,-84 L25,-84 C25,-48 -25,-48 -25,-84Z"), copper, 3, 7, .5f);
        c.Toy(Shape.Oval(0, -84, 25, 8), copper, 2.6f, 2);
        c.Flat(Shape.Oval(0, -83.5f, 20, 4.6f), Palette.Yellow.Base);
        c.Line("M-8,-96 C-16,-104 -2,-108 -9,-118 M8,-96 C0,-106 14,-110 7,-122", SKColors.White.Fade(.85f), 3.6f);
    }

    private static void Trumpet(SKCanvas c, Tone accent)
    {
        c.Toy(Shape.Svg("M3,-64 L40,-64 L31,-46 L40,-28 L3,-28Z"), accent, 2.6f, 5);
        c.Toy(Shape.Star(18, -46, 9, 4.5f, 5, 2), Palette.Cream, 1.4f);
        c.Toy(Shape.Svg("M-4,28 L-4,-66 C-5,-84 -12,-94 -23,-101 L23,-101 C12,-94 5,-84 4,-66 L4,28Z"), Palette.Gold, 2.8f, 5, .4f);
        c.Toy(Shape.Oval(0, -101, 24, 7), Palette.Gold, 2.6f, 2);
        c.Flat(Shape.Oval(0, -101, 17, 3.6f), Palette.Gold.Deep);
        c.Toy(Shape.Oval(0, 29, 8, 4), Palette.Gold, 2.2f);
    }

    private static void Purse(SKCanvas c)
    {
        var leather = Tone.Of("#C9824A");
        c.Toy(Shape.Svg("M-8,4 L-15,-16 C-6,-12 6,-12 15,-16 L8,4Z"), leather, 2.6f, 3);
        c.Toy(Shape.Svg("M-8,4 C-36,22 -32,54 0,54 C32,54 36,22 8,4Z"), leather, 3, 8, .3f);
        c.Toy(Shape.Oval(0, 33, 12, 12), Palette.Gold, 2.2f, 3, .6f);
        c.Flat(Shape.Star(0, 33, 7, 3.4f, 5, 1.5f), Palette.Gold.Deep);
    }

    private static void Spyglass(SKCanvas c, Tone accent)
    {
        c.Toy(Shape.Box(-5.5f, -14, 11, 34, 3), Palette.Gold, 2.6f);
        c.Toy(Shape.Box(-8.5f, -42, 17, 32, 3), Palette.Wood, 2.6f, 4);
        c.Toy(Shape.Box(-12, -70, 24, 32, 4), accent, 2.8f, 5, .4f);
        c.Toy(Shape.Oval(0, -71, 14, 6.5f), Palette.Gold, 2.4f);
        c.Flat(Shape.Oval(0, -71.5f, 9.5f, 3.4f), Palette.Blue.Light);
    }

    private static void Stamp(SKCanvas c, Tone accent)
    {
        c.Toy(Shape.Limb(0, -24, 5, 0, 12, 8), Palette.Wood, 2.8f);
        c.Toy(Shape.Oval(0, -42, 24, 24), Palette.Wood, 3, 5);
        c.Toy(Shape.Oval(0, -42, 18, 18), accent, 2, 4);
        c.Flat(Shape.Star(0, -42, 12, 6, 5, 2.5f), Palette.Cream.Light);
    }

    private static void PaperLantern(SKCanvas c)
    {
        var paper = Tone.Of("#FF9A4A");
        c.Line("M0,22 L0,-70 C0,-104 34,-108 36,-88", Palette.Wood.Line, 9);
        c.Line("M0,22 L0,-70 C0,-104 34,-108 36,-88", Palette.Wood.Base, 4.6f);
        c.Halo(36, -62, 46, Palette.Sun, .8f);
        c.Toy(Shape.Box(27, -88, 18, 52, 3), Palette.Gold, 2.2f);
        c.Toy(Shape.Oval(36, -62, 23, 21), paper, 2.8f, 5, .4f);
        c.Line("M30,-81 C20,-70 20,-54 30,-43 M42,-81 C52,-70 52,-54 42,-43", paper.Deep.Fade(.5f), 2);
    }
}
