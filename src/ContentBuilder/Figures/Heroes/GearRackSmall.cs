using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>Shields, vessels, books and other things that are broad rather than long.</summary>
internal static class GearRackSmall
{
    public static void Draw(SKCanvas c, Gear gear, Tone accent)
    {
        switch (gear)
        {
            case Gear.Book: c.At(0, -8, 1, () => Book(c, accent, true), -8); break;
            case Gear.Books:
                foreach (var (y, turn, t) in new[] { (0f, -3f, Palette.Red), (-13f, 4f, Palette.Blue), (-26f, -2f, Palette.Green), (-39f, 6f, Palette.Purple) })
                    c.At(turn * .8f, y, 1, () =>
                    {
                        c.Toy(Shape.Box(-27, -12, 54, 13, 4), t, 2.8f, 4);
                        c.Toy(Shape.Box(-22, -8.6f, 50, 6.4f, 2.4f), Palette.Cream, 1.4f, 2);
                    }, turn);
                break;
            case Gear.Lute:
                c.At(0, 0, 1, () =>
                {
                    c.Toy(Shape.Limb(0, -72, 5, 0, -14, 6), Palette.Wood, 2.8f);
                    c.Toy(Shape.Box(-9, -86, 18, 18, 5), Palette.Wood, 2.6f);
                    c.Toy(Shape.Svg("M0,-28 C24,-22 36,2 28,22 C18,38 -18,38 -28,22 C-36,2 -24,-22 0,-28Z"), Tone.Of("#F0A04A"), 3, 8, .25f);
                    c.Flat(Shape.Oval(0, 4, 9, 9), Palette.Wood.Line);
                    c.Rim(Shape.Oval(0, 4, 10, 10), Palette.Gold.Light, 2);
                    c.Line("M-3,-76 L-3,24 M3,-76 L3,24", SKColors.White.Fade(.85f), 1.4f);
                    c.Toy(Shape.Box(-10, 22, 20, 5, 2), Palette.Wood, 1.6f);
                }, 24);
                break;
            case Gear.Bomb:
                c.Toy(Shape.Oval(2, -20, 24, 24), Palette.Navy, 3, 9, .7f);
                c.Toy(Shape.Box(-6, -51, 16, 11, 4), Palette.Steel, 2.4f);
                c.Line("M2,-51 C4,-62 14,-65 20,-61", Palette.Wood.Base, 4);
                c.Halo(22, -61, 22, SKColor.Parse("#FFB03A"), .95f);
                c.Toy(Shape.Star(22, -61, 11, 5, 6, 1.5f), Palette.Yellow, 1.6f);
                c.Toy(Shape.Star(2, -18, 10, 5, 5, 2), Palette.Red, 1.6f);
                break;
            case Gear.Shield:
                using (var shield = Shape.Svg("M0,-38 C12,-30 25,-28 34,-29 C36,6 23,32 0,44 C-23,32 -36,6 -34,-29 C-25,-28 -12,-30 0,-38Z"))
                {
                    c.Toy(shield, Palette.Gold, 3.2f);
                    using var inner = Shape.Move(shield, 0, 0, .76f, .76f);
                    c.Toy(inner, accent, 2, 8, .45f);
                }

                c.Toy(Shape.Star(0, 0, 13.5f, 7, 5, 3), Palette.Cream, 1.8f);
                break;
            case Gear.TinShield:
                c.Toy(Shape.Oval(0, 0, 33, 33), Palette.Steel, 3.2f, 7, .3f);
                c.Toy(Shape.Oval(0, 0, 24, 24), accent, 2.4f, 6, .3f);
                c.Toy(Shape.Svg("M2,-18 L-12,3 L-2,3 L-4,18 L12,-4 L2,-4Z"), Palette.Cream, 2, 3);
                foreach (var (x, y) in new[] { (0f, -28.5f), (28.5f, 0f), (0f, 28.5f), (-28.5f, 0f) }) c.Toy(Shape.Oval(x, y, 2.6f, 2.6f), Palette.Gold, 1.2f);
                break;
            case Gear.Bucket:
                c.Toy(Shape.Svg("M-31,-30 L31,-30 L24,34 C12,41 -12,41 -24,34Z"), accent, 3.2f, 9, .4f);
                c.Line("M-28,-12 C-12,-6 12,-6 28,-12 M-25,20 C-10,27 10,27 25,20", Palette.Steel.Line, 8);
                c.Line("M-28,-12 C-12,-6 12,-6 28,-12 M-25,20 C-10,27 10,27 25,20", Palette.Steel.Base, 4.4f);
                c.Toy(Shape.Oval(0, -30, 32, 9), Palette.Steel, 3, 3);
                c.Flat(Shape.Oval(0, -29, 25, 5.4f), Palette.Blue.Deep);
                c.Flat(Shape.Oval(2, -27.4f, 20, 3.4f), Palette.Blue.Light);
                c.Flat(Shape.Svg("M0,-6 C9,3 10,8 7,14 C4,18 -4,18 -7,14 C-10,8 -4,3 0,-6Z"), Palette.Cream.Light);
                break;
            case Gear.WateringCan:
                c.Rim(Shape.Svg("M-16,-4 C-34,-10 -34,-34 -14,-34"), Palette.Green.Line, 9);
                c.Rim(Shape.Svg("M-16,-4 C-34,-10 -34,-34 -14,-34"), Palette.Green.Base, 4.4f);
                c.Toy(Shape.Svg("M16,-14 L40,-36 L46,-30 L20,2Z"), Palette.Green, 2.8f, 4);
                c.Toy(Shape.Svg("M34,-42 L52,-26 L46,-22 L32,-36Z"), Palette.Gold, 2.6f, 3);
                c.Toy(Shape.Svg("M-17,-34 L19,-34 L23,8 C12,14 -10,14 -20,8Z"), Palette.Green, 3, 8, .4f);
                c.Flower(2, -12, 10, Palette.Snow);
                break;
            case Gear.Teacup:
                c.Line("M-4,-30 C-8,-36 0,-40 -4,-46 M7,-30 C3,-36 11,-40 7,-46", SKColors.White.Fade(.85f), 3.4f, .6f);
                c.Rim(Shape.Oval(20, -12, 7, 7), Palette.Snow.Line, 7);
                c.Rim(Shape.Oval(20, -12, 7, 7), Palette.Snow.Base, 3.4f);
                c.Toy(Shape.Svg("M-18,-26 L20,-26 C20,-8 14,2 1,2 C-12,2 -18,-8 -18,-26Z"), Palette.Snow, 2.8f, 6, .3f);
                c.Toy(Shape.Oval(1, -26, 19, 5), Palette.Snow, 2, 2);
                c.Flat(Shape.Oval(1, -25.4f, 15, 3.2f), Palette.Wood.Base);
                c.Line("M-14,-14 C-4,-10 8,-10 16,-14", accent.Base, 3.6f);
                break;
            case Gear.Cards:
                foreach (var (turn, t) in new[] { (-30f, Palette.Red), (-8f, Palette.Blue), (14f, Palette.Yellow), (36f, Palette.Green) })
                    c.At(0, 6, 1, () =>
                    {
                        c.Toy(Shape.Box(-12, -52, 24, 38, 4.5f), Palette.Cream, 2.6f, 3);
                        c.Toy(Hats.Clover(0, -33, 5), t, 1.5f, 2);
                    }, turn);
                break;
            case Gear.Candle:
                c.Toy(Shape.Oval(0, 2, 22, 6), Palette.Gold, 2.8f, 3);
                c.Toy(Shape.Box(-8, -30, 17, 32, 5), Palette.Cream, 2.6f, 5);
                c.Line("M0,-30 L1,-36", Palette.Ink, 3.4f);
                c.Line("M1,-40 C-4,-48 6,-52 1,-60", SKColors.White.Fade(.7f), 3.4f, .7f);
                break;
            case Gear.Flame:
                c.Halo(0, -20, 40, SKColor.Parse("#FFB648"), .8f);
                c.Toy(Shape.Svg("M0,-50 C14,-32 20,-20 14,-8 C10,2 -10,2 -14,-8 C-18,-18 -6,-26 0,-50Z"), Palette.Yellow, 2.8f, 6);
                c.Flat(Shape.Svg("M0,-28 C7,-18 8,-12 5,-7 C2,-3 -4,-3 -6,-7 C-8,-13 -2,-18 0,-28Z"), Palette.Cream.Light);
                break;
        }
    }

    private static void Book(SKCanvas c, Tone cover, bool isOpen)
    {
        c.Toy(Shape.Box(-28, -29, 58, 47, 7), cover, 3);
        c.Toy(Shape.Svg("M-23,-24 C-14,-28 -4,-27 1,-23 C6,-27 16,-28 25,-24 L25,12 C16,9 6,10 1,14 C-4,10 -14,9 -23,12Z"), Palette.Cream, 1.8f, 4);
        if (isOpen) c.Line("M1,-22 L1,12 M-17,-15 L-5,-14 M-17,-7 L-5,-6 M-17,1 L-8,2 M7,-14 L19,-15 M7,-6 L19,-7", Palette.Cream.Deep, 2.6f);
    }
}
