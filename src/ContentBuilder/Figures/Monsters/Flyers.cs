using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Monsters with wings. They hover a little above their shadow.</summary>
internal static class Flyers
{
    private static void Lift(Critter m, float height) => m.Puppet["body"].Shift = new SKPoint(0, -height);

    /// <summary>Two wings from one drawing of the right one, hinged at (x, y).</summary>
    private static void Wings(Critter m, float x, float y, Action<SKCanvas> paint)
    {
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "wing" : "wing2", "body", side * x, y, c => c.At(0, 0, 1, () => paint(c), 0, side < 0));
    }

    public static void Imp(Critter m)
    {
        Lift(m, 16);
        Wings(m, 34, -70, c => c.At(32, -72, 1, () =>
        {
            c.Toy(Shape.Svg("M0,10 C20,-34 50,-48 80,-46 C71,-33 73,-22 77,-10 C65,-12 57,-6 53,5 C42,-1 34,3 28,15 C18,12 8,16 0,10Z"), m.Accent, 3, 9);
            c.Line("M8,4 C26,-18 46,-30 68,-38 M14,6 C30,-6 42,-8 52,-4", m.Accent.Deep.Fade(.5f), 2.6f);
        }));
        m.Dangle("tail", "body", new(-20, -28), new(-84, -16), c => c.Toy(Shape.Svg("M-18,-34 C-44,-24 -56,-4 -76,-12 L-78,-28 L-98,-12 L-80,6 C-52,16 -34,0 -14,-16Z"), m.Skin, 3), new Sway(2.2f, .25f, 60));
        m.Add("horns", "head", c => c.Toy(Shape.Join(Shape.Svg("M-34,-94 C-48,-112 -46,-132 -36,-142 C-32,-126 -22,-114 -12,-106Z"), Shape.Svg("M38,-94 C52,-112 50,-132 40,-142 C36,-126 26,-114 16,-106Z")), Palette.Cream, 3));
        m.Feet(m.Skin, 14, .9f, "body");
        m.Arm("arm", 42, -52, 12, 7.5f, m.Skin, 52);
        m.Add("ball", "body", c =>
        {
            c.Toy(Shape.Oval(2, -62, 49, 50), m.Skin, 3.4f, 17, .25f);
            c.Flat(Shape.Oval(6, -33, 28, 17), m.Skin.Light.Fade(.7f), 3);
        });
        m.Arm("arm2", -40, -52, 12, 7.5f, m.Skin, -52);
        m.Face(7, -66, 1.12f);
    }

    public static void Firefly(Critter m)
    {
        Lift(m, 20);
        m.Add("lamp", "body", -34, -42, c =>
        {
            c.Halo(-62, -22, 48, SKColor.Parse("#FFE05A"), .85f);
            c.Toy(Shape.Svg("M-34,-58 C-58,-62 -84,-44 -86,-24 C-84,-6 -56,-2 -34,-20Z"), Palette.Yellow, 3.2f, 9, .5f);
            c.Line("M-46,-58 C-54,-46 -54,-24 -46,-12 M-62,-54 C-70,-42 -70,-24 -64,-10", Palette.Yellow.Line, 4);
        }, new Sway(2, .25f, 50));
        Wings(m, 10, -86, c =>
        {
            c.Toy(Shape.Svg("M6,-84 C22,-126 66,-144 84,-128 C92,-108 54,-76 12,-76Z"), Palette.Snow with { Base = SKColor.Parse("#CFF4FF"), Shade = SKColor.Parse("#A0DCF8") }, 2.8f, 6);
            c.Line("M14,-82 C34,-104 56,-118 74,-122", SKColors.White, 2.6f);
        });
        m.Feet(m.Accent, 12, .7f, "body");
        m.Add("shell", "body", c =>
        {
            using var shell = Shape.Svg("M-50,-44 C-50,-80 -24,-98 4,-98 C38,-98 58,-76 56,-46 C54,-16 32,-6 4,-6 C-26,-6 -50,-18 -50,-44Z");
            c.Toy(shell, m.Skin, 3.4f, 15, .4f);
            c.Inside(shell, () => c.Line("M-22,-100 C-34,-70 -32,-34 -20,-4", m.Skin.Line, 4));
            foreach (var (x, y, r) in new[] { (-36f, -66f, 6f), (-38f, -38f, 5f), (-8f, -88f, 5f) }) c.Flat(Shape.Oval(x, y, r, r), m.Accent.Base);
        });
        Feelers(m, 8, -94, m.Accent);
        m.Face(12, -54, 1);
    }

    private static void Feelers(Critter m, float x, float y, Tone knob)
    {
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "feeler" : "feeler2", "head", x + (side * 12), y, c => c.At(x, y, 1, () =>
            {
                c.Line("M10,2 C14,-16 22,-26 34,-30", m.Skin.Line, 5.4f);
                c.Toy(Shape.Oval(36, -31, 7, 7), knob, 2.6f, 0, .7f);
            }, 0, side < 0), Sway.Ear with { Length = -40, Speed = 3 });
    }

    public static void Bird(Critter m)
    {
        Lift(m, 12);
        Wings(m, 40, -56, c =>
        {
            c.Toy(Shape.Svg("M34,-66 C58,-84 88,-82 100,-68 C92,-66 92,-60 94,-54 C84,-54 82,-48 82,-42 C70,-42 62,-36 40,-42Z"), m.Skin, 3, 8);
            c.Line("M50,-62 C64,-70 78,-70 88,-66 M52,-52 C64,-56 72,-56 80,-52", m.Skin.Deep.Fade(.5f), 2.6f);
        });
        m.Add("feet", "body", c =>
        {
            c.Line("M-14,-12 L-14,2 M-22,4 L-14,0 L-6,4 M16,-12 L16,2 M8,4 L16,0 L24,4", Palette.Gold.Line, 8);
            c.Line("M-14,-12 L-14,2 M-22,4 L-14,0 L-6,4 M16,-12 L16,2 M8,4 L16,0 L24,4", Palette.Gold.Base, 3.6f);
        });
        m.Add("crest", "head", 4, -100, c =>
        {
            using var petals = Shape.Svg("M-22,-98 L-40,-122 L-22,-120 L-26,-142 L-8,-128 L4,-150 L14,-128 L34,-142 L28,-120 L48,-120 L30,-98Z");
            c.Toy(petals, m.Accent, 3, 8);
            c.Line("M-4,-104 L-8,-122 M6,-104 L5,-130 M16,-104 L22,-122", m.Accent.Light.Fade(.9f), 3);
            c.Toy(Shape.Svg("M-30,-96 C-26,-110 34,-110 38,-96 C24,-88 -16,-88 -30,-96Z"), m.Skin, 2.8f, 4);
        }, Sway.Ear with { Length = -60, Speed = 3.4f });
        m.Add("ball", "body", c =>
        {
            using var ball = Shape.Star(3, -54, 51, 46, 17, 6);
            c.Toy(ball, m.Skin, 3.4f, 16);
            c.Toy(Shape.Oval(6, -32, 27, 20), Palette.Cream, 2.2f, 7);
            c.Line("M-6,-34 L-2,-30 M8,-28 L12,-24 M14,-40 L18,-36", Palette.Cream.Deep, 2.6f);
        });
        m.Face(6, -66, .96f);
        m.Add("beak", "head", c => c.Toy(Shape.Round(4, (0, -56), (21, -56), (12, -41)), Palette.Gold, 2.8f, 4, .3f));
    }

    public static void Moth(Critter m)
    {
        Lift(m, 18);
        Wings(m, 20, -60, c =>
        {
            c.Toy(Shape.Svg("M18,-48 C44,-52 72,-40 76,-20 C74,0 46,4 32,-14 C24,-24 18,-36 18,-48Z"), m.Accent with { Base = m.Accent.Shade, Light = m.Accent.Base }, 3, 8);
            c.Toy(Shape.Svg("M16,-56 C34,-104 78,-124 104,-112 C114,-84 86,-46 30,-42Z"), m.Accent, 3.2f, 11);
            c.Toy(Shape.Oval(76, -88, 14, 13), Palette.Cream, 2.4f, 4);
            c.Flat(Shape.Oval(77, -88, 7, 6.6f), m.Skin.Line);
            c.Flat(Shape.Oval(74, -91, 2.4f, 2.4f), SKColors.White);
            c.Toy(Shape.Oval(54, -20, 7.5f, 7), Palette.Cream, 2, 3);
        });
        m.Add("ball", "body", c =>
        {
            c.Toy(Shape.Svg("M-24,-40 C-30,-14 -12,0 4,2 C20,0 36,-14 30,-40Z"), m.Skin, 3.2f, 9);
            c.Line("M-22,-22 C-8,-16 16,-16 28,-22 M-14,-9 C-4,-5 12,-5 20,-9", m.Skin.Deep.Fade(.6f), 3.4f);
            c.Toy(Shape.Balls(-26, -42, 11, -10, -36, 12, 8, -34, 12, 26, -38, 11, 32, -48, 9), Palette.Cream, 2.8f, 6);
        });
        Feelers(m, 5, -96, m.Accent);
        m.Add("skull", "head", c => c.Toy(Shape.Balls(-24, -70, 19, 4, -78, 26, 32, -70, 18, 4, -60, 26), m.Skin, 3.4f, 12));
        m.Face(6, -70, .94f);
    }

    public static void Bat(Critter m)
    {
        Lift(m, 16);
        Wings(m, 36, -62, c =>
        {
            c.Toy(Shape.Svg("M30,-74 C52,-104 88,-108 112,-84 C104,-76 104,-64 106,-54 C94,-58 84,-52 80,-42 C70,-50 60,-46 54,-36 C46,-44 38,-44 32,-48Z"), m.Accent, 3, 9);
            c.Line("M38,-68 C60,-86 84,-90 104,-80 M42,-60 C58,-68 70,-64 80,-50", m.Accent.Deep.Fade(.5f), 2.8f);
        });
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "head", 4 + (side * 28), -94, c => c.At(4, 0, 1, () =>
            {
                c.Toy(Shape.Svg("M12,-92 C22,-118 34,-130 46,-132 C54,-116 52,-94 42,-78Z"), m.Skin, 3, 7);
                c.Flat(Shape.Svg("M24,-94 C30,-110 36,-118 43,-121 C47,-110 45,-98 39,-88Z"), SKColor.Parse("#FF9AC0"));
            }, 0, side < 0), Sway.Ear with { Length = -50 });
        m.Add("ball", "body", c =>
        {
            c.Toy(Shape.Oval(3, -58, 47, 46), m.Skin, 3.4f, 16);
            c.Toy(Shape.Oval(6, -32, 25, 16), m.Skin with { Base = m.Skin.Light, Shade = m.Skin.Base }, 0, 6);
        });
        m.Add("feet", "body", c => c.Toy(Shape.Join(Shape.Oval(-10, -10, 9, 7), Shape.Oval(20, -10, 9, 7)), m.Accent, 2.8f, 3));
        m.Face(6, -62, 1);
        m.Add("cap", "head", c => c.Toy(Shape.Svg("M-32,-88 C-28,-108 -6,-118 14,-114 C32,-110 40,-98 42,-84 C20,-94 -10,-96 -32,-88Z"), Palette.Blue, 3, 7));
        m.Dangle("tassel", "head", new(10, -106), new(-52, -108), c =>
        {
            c.Toy(Shape.Svg("M20,-114 C-2,-136 -34,-134 -52,-114 C-54,-106 -46,-102 -40,-108 C-28,-114 -16,-108 -10,-98Z"), Palette.Blue, 3, 6);
            c.Toy(Shape.Oval(-50, -102, 9.5f, 9.5f), Palette.Snow, 2.6f, 4);
        }, new Sway(2.4f, .25f, 50));
        m.Add("brim", "head", c => c.Toy(Shape.Svg("M-38,-84 C-38,-96 -12,-100 6,-99 C26,-98 48,-92 48,-82 C46,-74 24,-86 6,-86 C-12,-87 -36,-76 -38,-84Z"), Palette.Snow, 2.8f, 4));
    }
}
