using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures;

/// <summary>Things held in a hand. (0,0) is the grip; up is -y. Blunt and big: a toy weapon reads at 40 px.</summary>
internal static class GearRack
{
    /// <summary>Lean of a held thing in degrees: blades point away from the face, long poles stay upright.</summary>
    public static float Tilt(Gear g) => g switch
    {
        Gear.Sword or Gear.Dagger => 32,
        Gear.Hammer or Gear.Wand => 24,
        Gear.Staff or Gear.Spear => 7,
        _ => 4,
    };

    public static void Draw(SKCanvas c, Gear g, Tone accent)
    {
        switch (g)
        {
            case Gear.Sword:
                using (var blade = Shape.Round(7, (-10, -14), (-11, -84), (0, -102), (11, -84), (10, -14)))
                    c.Toy(blade, Palette.Steel, 3, 6);
                c.Line("M0,-22 L0,-82", Palette.Steel.Deep.Fade(.45f), 3);
                c.Toy(Shape.Limb(0, -6, 5, 0, 16, 5), Palette.Wood, 2.6f);
                c.Toy(Shape.Box(-22, -20, 44, 12, 6), Palette.Gold, 2.8f);
                c.Toy(Shape.Oval(0, 19, 7, 7), accent, 2.6f, 0, .6f);
                break;
            case Gear.Dagger:
                using (var blade = Shape.Svg("M-8,-12 C-10,-40 -4,-58 12,-70 C14,-46 12,-26 8,-12Z"))
                    c.Toy(blade, Palette.Steel, 2.8f, 5);
                c.Toy(Shape.Box(-14, -16, 28, 9, 4.5f), Palette.Gold, 2.4f);
                c.Toy(Shape.Limb(0, -4, 4.5f, 0, 12, 4.5f), accent, 2.4f);
                break;
            case Gear.Staff:
                c.Toy(Shape.Limb(0, -74, 5, 0, 64, 5), Palette.Wood, 2.8f);
                using (var hook = Shape.Svg("M-7,-68 C-34,-84 -30,-124 2,-126 C34,-124 34,-88 10,-80 C24,-96 18,-112 2,-112 C-14,-112 -16,-92 -2,-80 L6,-68Z"))
                    c.Toy(hook, Palette.Gold, 2.8f);
                c.Halo(1, -98, 34, accent.Light, .75f);
                c.Toy(Shape.Oval(1, -98, 12, 12), accent, 2.6f, 0, .95f);
                break;
            case Gear.Wand:
                c.Toy(Shape.Limb(0, -36, 3.6f, 0, 14, 4.6f), Palette.Cream, 2.6f);
                c.Halo(0, -52, 34, Palette.Sun, .85f);
                using (var star = Shape.Star(0, -52, 20, 10.5f, 5, 5))
                    c.Toy(star, Palette.Gold, 2.8f, 0, .5f);
                break;
            case Gear.Hammer:
                c.Toy(Shape.Limb(0, -60, 5.5f, 0, 26, 5.5f), Palette.Wood, 2.8f);
                c.Toy(Shape.Box(-32, -92, 64, 40, 11), Palette.Steel, 3.2f, 9, .5f);
                c.Toy(Shape.Box(-9, -95, 18, 46, 5), Palette.Gold, 2.6f);
                break;
            case Gear.Spear:
                c.Toy(Shape.Limb(0, -70, 4.6f, 0, 60, 4.6f), Palette.Wood, 2.8f);
                using (var tip = Shape.Svg("M0,-122 C16,-104 16,-88 7,-72 L-7,-72 C-16,-88 -16,-104 0,-122Z"))
                    c.Toy(tip, Palette.Steel, 3, 5);
                c.Toy(Shape.Box(-11, -76, 22, 10, 5), Palette.Gold, 2.4f);
                break;
            case Gear.Bow:
                c.Line("M-8,-62 L-8,58", SKColors.White, 2.4f);
                using (var bow = Shape.Svg("M-12,-66 C22,-50 30,-22 20,-3 C30,18 22,46 -12,62 C-16,58 -14,54 -10,52 C10,38 14,18 8,-2 C14,-22 10,-42 -10,-56 C-14,-58 -16,-62 -12,-66Z"))
                    c.Toy(bow, Palette.Wood, 3);
                c.Toy(Shape.Box(8, -14, 15, 24, 6), accent, 2.4f);
                break;
            case Gear.Book:
                c.At(0, -10, 1, () =>
                {
                    c.Toy(Shape.Box(-26, -28, 54, 46, 7), accent, 3);
                    c.Toy(Shape.Box(-21, -24, 46, 37, 4), Palette.Cream, 1.6f);
                    c.Line("M2,-23 L2,12 M-15,-14 L-4,-14 M-15,-6 L-4,-6 M8,-14 L19,-14 M8,-6 L19,-6", Palette.Cream.Deep, 2.6f);
                }, -8);
                break;
            case Gear.Lute:
                c.At(0, 0, 1, () =>
                {
                    c.Toy(Shape.Limb(0, -66, 5, 0, -14, 6), Palette.Wood, 2.8f);
                    using (var body = Shape.Svg("M0,-26 C22,-22 34,2 26,20 C16,36 -16,36 -26,20 C-34,2 -22,-22 0,-26Z"))
                        c.Toy(body, Tone.Of("#F0A04A"), 3, 8);
                    c.Flat(Shape.Oval(0, 4, 8, 8), Palette.Wood.Line);
                    c.Line("M-3,-64 L-3,22 M3,-64 L3,22", SKColors.White.Fade(.8f), 1.2f);
                }, 24);
                break;
            case Gear.Bomb:
                c.Toy(Shape.Oval(2, -20, 23, 23), Palette.Navy, 3, 9, .8f);
                c.Toy(Shape.Box(-6, -50, 16, 11, 4), Palette.Steel, 2.4f);
                c.Line("M2,-50 C4,-62 14,-64 20,-60", Palette.Wood.Base, 4);
                c.Halo(22, -60, 22, SKColor.Parse("#FFB03A"), .95f);
                using (var spark = Shape.Star(22, -60, 11, 5, 6, 1.5f))
                    c.Toy(spark, Palette.Yellow, 1.6f);
                break;
            case Gear.Shield:
                using (var shield = Shape.Svg("M0,-36 C12,-28 24,-26 32,-27 C34,6 22,30 0,42 C-22,30 -34,6 -32,-27 C-24,-26 -12,-28 0,-36Z"))
                {
                    c.Toy(shield, Palette.Gold, 3.2f);
                    using var inner = Shape.Move(shield, 0, 0, .76f, .76f);
                    c.Toy(inner, accent, 2, 8, .5f);
                }
                using (var star = Shape.Star(0, 0, 13, 6.5f, 5, 3))
                    c.Toy(star, Palette.Cream, 1.8f);
                break;
        }
    }
}
