using ContentBuilder.Art;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Helpers;

/// <summary>Helpers who are at home in the air: owl, swallow, goose, cloud whale.</summary>
internal static class Winged
{
    private static readonly Tone Orange = Tone.Of("#FF9F2E");

    public static void Owl(Critter m)
    {
        m.Feet(Palette.Gold, 15, .85f);
        Pinion(m, "arm", 38, -62, m.Skin, 58);
        m.Add("letter", "arm", c => c.At(38, -14, 1, () =>
        {
            c.Toy(Shape.Box(-17, -12, 34, 24, 4), Palette.Cream, 2.4f, 4);
            c.Line("M-15,-9 L0,3 L15,-9", Palette.Cream.Line, 2);
            c.Toy(Shape.Oval(0, 3, 4.4f, 4.4f), Palette.Red, 1.4f);
        }, 44));
        m.Add("trunk", "body", c =>
        {
            using var trunk = Shape.Svg("M-40,-70 C-54,-36 -40,-5 2,-5 C44,-5 56,-36 44,-70Z");
            c.Toy(trunk, m.Skin, 3.2f, 12);
            c.Toy(Shape.Oval(5, -34, 29, 26), Palette.Cream, 0, 6);
            c.Line("M8,-26 q4,5 8,0 M20,-33 q4,5 8,0 M12,-16 q4,5 8,0", m.Skin.Base, 2.6f);
            c.Inside(trunk, () => c.Strap("M40,-62 L-24,-24", Palette.Wood, 6));
        });
        m.Add("bag", "body", -24, -38, c => c.At(-22, -22, 1, () =>
        {
            c.Toy(Shape.Box(-10, -25, 20, 16, 2), Palette.Cream, 2);
            c.Toy(Shape.Box(-19, -14, 38, 29, 8), Palette.Red, 2.8f, 6);
            c.Toy(Shape.Svg("M-19,-8 C-19,-16 19,-16 19,-8 C19,6 -19,6 -19,-8Z"), Palette.Red, 2.2f, 4);
            c.Toy(Shape.Oval(0, 2, 4, 4), Palette.Gold, 1.6f);
        }, -8), Sway.Tip);
        Pinion(m, "arm2", -38, -64, m.Skin, -32);
        m.Add("skull", "head", c =>
        {
            c.Toy(Shape.Oval(3, -88, 54, 43), m.Skin, 3.4f, 14);
            c.Toy(Shape.Svg("M6,-106 C-6,-124 -42,-120 -42,-88 C-42,-62 -12,-52 6,-47 C24,-52 52,-62 52,-88 C52,-120 18,-124 6,-106Z"), Palette.Cream with { Line = m.Skin.Deep }, 2.2f, 6);
        });
        m.Face(4, -86, 1.06f, Palette.Cream with { Line = m.Skin.Line });
        m.Add("cap", "head", -4, -122, c => c.At(-6, -124, 1, () =>
        {
            c.Toy(Shape.Svg("M-26,2 C-40,-18 -20,-28 2,-28 C26,-28 42,-18 28,2Z"), m.Accent, 3, 7);
            c.Toy(Shape.Svg("M-28,0 C-10,-8 24,-8 42,2 C44,9 30,9 18,6 C2,3 -14,4 -27,7Z"), Palette.Navy, 2.6f, 3, .4f);
            c.Toy(Shape.Oval(5, -15, 6.4f, 6.4f), Palette.Gold, 1.8f, 0, .6f);
        }, -10), Sway.Ear with { Length = -80 });
    }

    public static void Swallow(Critter m)
    {
        m.Puppet["body"].Shift = new SKPoint(0, -18);
        m.Dangle("tail", "body", new(-20, -26), new(-84, -4), c =>
            c.Toy(Shape.Svg("M-18,-42 C-44,-38 -72,-36 -96,-26 C-80,-20 -64,-20 -52,-19 C-62,-10 -72,0 -78,14 C-52,6 -30,-4 -10,-14Z"), m.Skin, 3, 6), new Sway(2.4f, .3f, 70));
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "wing" : "wing2", "body", side * 30, -50, c => c.At(0, 0, 1, () =>
            {
                using var wing = Shape.Svg("M26,-58 C50,-88 84,-98 106,-94 C102,-82 96,-76 88,-74 C88,-64 80,-58 72,-57 C68,-46 50,-36 28,-38Z");
                c.Toy(wing, m.Skin, 3, 8);
                c.Line("M44,-58 C56,-68 72,-74 86,-75 M44,-49 C54,-54 62,-56 70,-57", m.Skin.Light.Fade(.8f), 2.6f);
            }, 0, side < 0));
        m.Dangle("scarf", "body", new(-22, -44), new(-80, -48), c =>
            c.Toy(Shape.Svg("M-20,-52 C-40,-62 -56,-46 -84,-60 L-78,-48 L-86,-38 C-58,-30 -42,-44 -20,-38Z"), Palette.Yellow, 2.6f, 4), Sway.Cloth);
        m.Feet(Orange, 9, .55f, "body");
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Oval(2, -36, 35, 30), m.Skin, 3.2f, 10);
            c.Toy(Shape.Oval(8, -29, 24, 20), Palette.Snow, 0, 6);
            c.Strap("M-28,-47 C-12,-36 20,-36 34,-47", Palette.Yellow, 9);
        });
        m.Add("tuft", "head", 0, -116, c => c.Toy(Shape.Svg("M12,-116 C8,-134 -8,-144 -26,-142 C-18,-138 -16,-134 -16,-131 C-24,-133 -32,-131 -36,-126 C-26,-124 -22,-118 -20,-110Z"), m.Skin, 2.8f, 5), Sway.Tip with { Length = -50 });
        m.Add("skull", "head", c =>
        {
            using var skull = Shape.Oval(4, -83, 48, 40);
            c.Toy(skull, m.Skin, 3.4f, 13, .2f);
            c.Inside(skull, () =>
            {
                c.Toy(Shape.Balls(-11, -76, 26, 27, -76, 24, 8, -60, 26), Palette.Snow, 0, 4);
                c.Toy(Shape.Oval(9, -46, 24, 15), m.Accent, 0, 5);
                c.Strap("M-46,-98 C-20,-114 28,-116 54,-100", Palette.Wood, 8);
            });
            foreach (float x in new[] { -8f, 22f })
            {
                c.Toy(Shape.Oval(x, -111, 14.5f, 12.5f), Palette.Gold, 2.4f, 3);
                c.Toy(Shape.Oval(x, -111, 9.6f, 8), Tone.Of("#8BEBFF"), 1.4f, 3, .9f);
            }
        });
        m.Face(6, -78, .92f, Palette.Snow with { Line = m.Skin.Line });
    }

    public static void Goose(Critter m)
    {
        var down = Palette.Snow;
        m.Feet(Orange, 15, 1.05f);
        Pinion(m, "arm", 34, -58, down, 84);
        m.Add("fan", "arm", c => c.At(34, -16, 1, () =>
        {
            c.Toy(Shape.Svg("M0,0 L-24,-22 C-22,-34 -14,-34 -11,-33 C-8,-41 8,-41 11,-33 C14,-34 22,-34 24,-22Z"), m.Accent, 2.4f, 5);
            c.Line("M0,0 L-11,-32 M0,0 L11,-32 M0,0 L0,-36", Palette.Gold.Base, 1.8f);
        }, 104));
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg("M2,-104 C6,-80 0,-68 -18,-66 C-36,-66 -50,-72 -64,-84 C-70,-78 -68,-70 -65,-66 C-72,-62 -68,-54 -63,-51 C-60,-22 -36,-8 2,-8 C40,-8 56,-34 46,-58 C40,-72 36,-86 38,-104Z"), down, 3.2f, 13);
            foreach (var (y, wide, count) in new[] { (-70f, 25f, 8), (-82f, 19f, 6) })
                for (int i = 0; i < count; i++)
                {
                    float along = (2f * i / (count - 1)) - 1;
                    c.Toy(Shape.Oval(19 + (along * wide), y + ((1 - (along * along)) * wide * .42f), 4.4f, 4.4f), Tone.Of("#FFD6E8"), 1.3f, 2, .9f);
                }

            c.Toy(Shape.Regular(20, -50, 8.5f, 4, 3), m.Accent, 2, 3, .8f);
        });
        Pinion(m, "arm2", -2, -50, down, -66);
        m.Add("skull", "head", c => c.Toy(Shape.Oval(19, -119, 39, 32), down, 3.3f, 11));
        m.Face(20, -121, .8f, down with { Shade = m.Accent.Light, Line = m.Accent.Line });
        m.Add("tiara", "head", 16, -148, c => c.At(15, -148, 1, () =>
        {
            c.Toy(Shape.Round(2.5f, (-18, 3), (-23, -17), (-10, -9), (0, -25), (10, -9), (23, -17), (18, 3)), Palette.Gold, 2.6f, 4, .5f);
            c.Toy(Shape.Oval(0, -6, 4, 5), m.Accent, 1.4f, 0, .8f);
        }, -8), Sway.Ear with { Length = -80 });
    }

    public static void Whale(Critter m)
    {
        m.Puppet["body"].Shift = new SKPoint(0, -18);
        m.Dangle("tail", "body", new(-40, -44), new(-88, -92), c =>
            c.Toy(Shape.Svg("M-36,-22 C-66,-24 -86,-46 -88,-74 C-102,-76 -112,-88 -112,-102 C-98,-104 -88,-98 -82,-90 C-78,-100 -68,-106 -56,-104 C-56,-90 -62,-80 -72,-75 C-68,-62 -56,-58 -42,-62Z"), m.Skin, 3.2f, 9), new Sway(1.6f, .4f, -220));
        m.Add("wing", "body", 58, -42, c => c.Toy(Shape.Svg("M56,-52 C72,-54 88,-46 92,-32 C80,-26 64,-28 54,-34Z"), m.Skin, 3, 5));
        m.Add("trunk", "body", c =>
        {
            using var trunk = Shape.Svg("M-56,-52 C-56,-90 -24,-108 10,-108 C48,-108 72,-86 72,-54 C72,-20 44,-8 8,-8 C-28,-8 -56,-20 -56,-52Z");
            c.Toy(trunk, m.Skin, 3.4f, 16, .25f);
            c.Inside(trunk, () =>
            {
                c.Toy(Shape.Oval(18, -10, 58, 26), Palette.Snow, 0, 6);
                c.Line("M-8,-30 L-6,-8 M10,-33 L11,-8 M28,-33 L27,-8 M46,-30 L43,-8", Palette.Snow.Deep.Fade(.7f), 2.2f);
            });
        });
        m.Add("cloud", "body", c => c.Toy(Shape.Balls(-48, -8, 13, -28, -6, 17, -2, -2, 16, 24, -3, 15, 46, -7, 15, 63, -11, 11), Palette.Snow, 2.6f, 7));
        m.Add("wing2", "body", -30, -42, c => c.Toy(Shape.Svg("M-26,-50 C-42,-52 -60,-42 -64,-26 C-50,-20 -32,-24 -24,-34 C-21,-40 -22,-47 -26,-50Z"), m.Skin, 2.8f, 5));
        m.Face(16, -64, 1.04f);
        m.Add("bobble", "head", -34, -136, c =>
        {
            c.Line("M-34,-136 L-46,-122", m.Accent.Line, 3);
            c.Toy(Shape.Star(-49, -114, 13, 7, 5, 3), Palette.Yellow, 2.4f, 3, .6f);
        }, Sway.Tip with { Hang = .8f });
        m.Add("cap", "head", c =>
        {
            using var cap = Shape.Svg("M46,-102 C40,-132 16,-152 -12,-150 C-26,-148 -36,-142 -39,-132 C-32,-134 -24,-132 -22,-126 C-26,-116 -28,-106 -28,-96Z");
            c.Toy(cap, m.Accent, 3, 9);
            foreach (var (x, y) in new[] { (-6f, -136f), (18f, -124f), (-10f, -116f) }) c.Flat(Shape.Star(x, y, 6, 3, 5, 1), Palette.Yellow.Light);
            c.Strap("M-28,-96 C-6,-108 26,-110 48,-99", Palette.Snow, 11);
        });
    }

    /// <summary>The wing of a bird on foot, which it uses as an arm. It hangs from (x, y).</summary>
    private static void Pinion(Critter m, string name, float x, float y, Tone t, float turn) => m.Add(name, "body", x, y, c => c.At(x, y, 1, () =>
    {
        c.Tube(Shape.Svg("M0,-8 C14,-8 18,14 14,30 C12,38 8,38 6,34 C4,46 -4,46 -6,35 C-10,38 -14,34 -15,26 C-17,10 -12,-8 0,-8Z"), t);
        c.Line("M6,33 L6,18 M-6,34 L-6,19", t.Deep.Fade(.7f), 2.2f);
    }), turn: turn);
}
