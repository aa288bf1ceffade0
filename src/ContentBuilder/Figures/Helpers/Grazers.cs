using ContentBuilder.Art;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Helpers;

/// <summary>Helpers on all fours: kid goat, tortoise.</summary>
internal static class Grazers
{
    private static readonly Tone Pink = Tone.Of("#FFA8B8");

    public static void Goat(Critter m)
    {
        Tone wool = Palette.Cream, patch = Tone.Of("#E0A868");
        void Hoof(string name, float x) => m.Add(name, "body", x, -28, c =>
        {
            c.Toy(Shape.Limb(x, -32, 9, x, -10, 7.5f), wool, 2.8f, 4);
            c.Toy(Shape.Round(4, (x - 8, -10), (x + 8, -10), (x + 10, 2), (x - 9, 2)), Palette.Wood, 2.6f, 3);
        });

        m.Add("tail", "body", -44, -50, c => c.Toy(Shape.Svg("M-40,-44 C-56,-44 -66,-58 -62,-74 C-50,-72 -40,-64 -36,-54Z"), patch, 2.8f, 5), Sway.Tip with { Length = -30 });
        Hoof("arm", 32);
        Hoof("leg", -16);
        Hoof("leg2", -34);
        Hoof("arm2", 12);
        m.Add("trunk", "body", c =>
        {
            using var trunk = Shape.Oval(-2, -42, 46, 25);
            c.Toy(trunk, wool, 3.2f, 11);
            c.Inside(trunk, () => c.Toy(Shape.Balls(-32, -56, 15, -17, -60, 14), patch, 0, 4));
            c.Strap("M-4,-56 C8,-44 30,-44 42,-55", m.Accent, 7);
        });
        m.Add("bell", "body", 21, -46, c =>
        {
            c.Toy(Shape.Oval(21, -24, 3.6f, 3.6f), Palette.Gold, 1.8f);
            c.Toy(Shape.Svg("M9,-26 C14,-32 11,-46 21,-46 C31,-46 28,-32 33,-26 C26,-23 16,-23 9,-26Z"), Palette.Gold, 2.4f, 4, .6f);
        }, new Sway(2.2f, .12f, 26, .7f));
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "head", 16 + (side * 38), -104, c => c.At(16, 0, 1, () =>
            {
                c.Toy(Shape.Svg("M34,-112 C52,-118 72,-106 76,-86 C58,-82 42,-88 34,-98Z"), patch, 2.8f, 5);
                c.Flat(Shape.Svg("M44,-106 C54,-107 64,-101 68,-91 C58,-90 49,-95 44,-100Z"), Pink.Base);
            }, 0, side < 0), Sway.Ear with { Length = 30 });
        m.Add("skull", "head", c =>
        {
            foreach (bool isLeft in new[] { false, true })
                c.At(16, 0, 1, () =>
                {
                    c.Toy(Shape.Svg("M12,-120 C12,-138 22,-150 34,-150 C32,-140 32,-128 30,-116Z"), Palette.Gold, 2.8f, 4);
                    c.Line("M16,-132 L30,-130 M21,-141 L31,-139", Palette.Gold.Deep.Fade(.7f), 2);
                }, 0, isLeft);
            c.Toy(Shape.Svg("M-29,-88 C-29,-116 -8,-126 16,-126 C42,-126 62,-114 62,-88 C62,-64 42,-52 18,-52 C-8,-52 -29,-64 -29,-88Z"), wool, 3.4f, 12);
            c.Toy(Shape.Balls(5, -122, 9, 17, -126, 11, 28, -121, 8, 15, -116, 8), patch, 2.2f, 4);
            c.Toy(Shape.Round(3, (13, -79), (26, -79), (19.5f, -71)), Pink, 1.4f);
        });
        m.Add("flower", "head", c =>
        {
            c.Strap("M26,-68 C38,-64 50,-64 60,-68", Palette.Green, 1.6f);
            c.Flower(64, -68, 11, Pink);
        });
        m.Face(17, -88, .9f, wool with { Line = Palette.Wood.Line });
    }

    public static void Tortoise(Critter m)
    {
        void Stump(string name, float x) => m.Add(name, "body", x, -20, c =>
        {
            c.Toy(Shape.Round(8, (x - 10, -28), (x + 10, -28), (x + 14, 2), (x - 12, 2)), m.Skin, 3, 5);
            foreach (float toe in new[] { -5f, 2f, 9f }) c.Flat(Shape.Oval(x + toe, -2, 2.6f, 3), Palette.Cream.Base);
        });

        m.Add("tail", "body", -68, -22, c => c.Toy(Shape.Round(4, (-62, -30), (-90, -26), (-62, -14)), m.Skin, 2.8f, 3), Sway.Tip);
        Stump("arm", 36);
        m.Add("bells", "body", -20, -90, c =>
        {
            c.Strap("M-20,-92 L-20,-110", Palette.Steel, 3);
            c.Toy(Shape.Oval(-20, -112, 4.6f, 4.6f), Palette.Steel, 2);
            foreach (int side in new[] { -1, 1 })
                c.At(-20 + (side * 27), -93, 1, () =>
                {
                    c.Toy(Shape.Oval(0, -18, 3.6f, 3.6f), Palette.Gold, 2);
                    c.Toy(Shape.Svg("M-16,0 C-16,-22 16,-22 16,0 C8,3 -8,3 -16,0Z"), Palette.Gold, 2.6f, 5, .6f);
                }, side * 28);
        }, Sway.Ear with { Length = -60, Speed = 5 });
        m.Add("neck", "body", c => c.Toy(Shape.Limb(22, -30, 15, 48, -52, 16), m.Skin, 3, 6));
        Stump("leg", 14);
        Stump("leg2", -46);
        m.Add("shell", "body", c =>
        {
            c.Toy(Shape.Svg("M-72,-26 C-74,-72 -50,-97 -20,-97 C12,-97 34,-72 32,-26Z"), m.Accent, 3.4f, 14, .3f);
            c.Line("M-70,-52 L-52,-54 M-56,-82 L-44,-74 M16,-82 L4,-74", m.Accent.Deep.Fade(.6f), 2.6f);
            c.Strap("M-72,-25 C-44,-16 4,-16 32,-25", Palette.Yellow, 9);
            c.Toy(Shape.Oval(-22, -57, 29, 29), Palette.Gold, 2.6f, 4);
            c.Toy(Shape.Oval(-22, -57, 23, 23), Palette.Cream, 1.6f, 4);
            for (int hour = 0; hour < 12; hour++) c.At(-22, -57, 1, () => c.Flat(Shape.Oval(0, -18.5f, 1.4f, hour % 3 == 0 ? 3 : 1.4f), Palette.Wood.Deep), hour * 30);
            c.Line("M-22,-57 L-31,-63", Palette.Ink, 3.8f);
        });
        m.Add("wheel", "body", -22, -57, c =>
        {
            c.Line("M-22,-57 L-11,-69", Palette.Red.Shade, 3);
            c.Toy(Shape.Oval(-22, -57, 3, 3), Palette.Gold, 1.2f);
        });
        m.Add("skull", "head", c =>
        {
            c.Toy(Shape.Oval(52, -72, 39, 33), m.Skin, 3.3f, 11, .2f);
            c.At(68, -102, 1, () =>
            {
                c.Toy(Shape.Round(4, (0, 0), (-17, -11), (-17, 11)), Pink, 2.2f, 3);
                c.Toy(Shape.Round(4, (0, 0), (17, -11), (17, 11)), Pink, 2.2f, 3);
                c.Toy(Shape.Oval(0, 0, 4.6f, 4.6f), Pink, 2);
            }, 22);
        });
        m.Face(53, -73, .82f);
    }
}
