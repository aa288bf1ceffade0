using ContentBuilder.Art;
using ContentBuilder.Figures.Monsters;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Helpers;

/// <summary>Helpers who stand or sit upright: hedgehog, dog, ferret, rabbit.</summary>
internal static class Furry
{
    private const string Pear = "M-24,-60 C-38,-30 -32,-6 2,-6 C36,-6 42,-30 28,-60Z";

    private static readonly Tone Pink = Tone.Of("#FFA8B8");
    private static readonly Tone Brown = Tone.Of("#A8683C");

    public static void Hedgehog(Critter m)
    {
        var fur = Tone.Skin("#FFE2B8");
        m.Add("back", "body", c => c.Toy(Shape.Star(-10, -42, 46, 34, 11, 4), Brown, 3, 9));
        m.Add("spines", "head", c =>
        {
            c.Toy(Shape.Star(-2, -90, 66, 50, 13, 5), Brown, 3.2f, 12);
            c.Flat(Shape.Star(-2, -90, 55, 43, 13, 3, -76), Brown.Light.Fade(.55f));
        });
        m.Feet(fur, 14, .85f);
        m.Arm("arm", 28, -48, 18, 7, fur, 78);
        m.Add("pin", "arm", c => c.At(28, -27, 1, () =>
        {
            c.Toy(Shape.Limb(0, 8, 3.6f, 0, -56, 3.6f), Palette.Red, 2.4f);
            c.Toy(Shape.Box(-8.5f, -47, 17, 38, 5), Tone.Of("#F2BE7E"), 2.6f, 5, .3f);
            c.Tube(Shape.Oval(0, 0, 7.5f, 7), fur);
        }, 98));
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg(Pear), fur, 3.2f, 9);
            c.Toy(Shape.Svg("M-12,-52 L20,-52 C22,-42 30,-36 32,-20 C22,-8 -14,-8 -24,-20 C-22,-36 -14,-42 -12,-52Z"), m.Accent, 2.4f, 6);
            c.Flat(Shape.Svg("M4,-18 C-10,-27 -4,-37 4,-30 C12,-37 18,-27 4,-18Z"), SKColors.White);
        });
        m.Arm("arm2", -25, -48, 16, 7, fur, -36);
        m.Add("skull", "head", c =>
        {
            foreach (float x in new[] { -32f, 43f })
            {
                c.Toy(Shape.Oval(x, -108, 11, 11), fur, 2.6f, 3);
                c.Flat(Shape.Oval(x, -108, 6, 6), Pink.Base);
            }

            c.Toy(Shape.Svg("M6,-106 C-8,-124 -40,-114 -41,-82 C-42,-58 -18,-48 6,-48 C30,-48 52,-58 51,-82 C50,-114 20,-124 6,-106Z"), fur, 3, 10);
            Nose(c, 7, -72, 6, Brown with { Base = Brown.Line });
        });
        m.Face(5, -83, .92f, fur);
        m.Add("toque", "head", 4, -122, c => c.At(8, -122, 1, () =>
        {
            c.Toy(Shape.Balls(-20, -26, 15, 0, -33, 18, 20, -26, 15, 0, -18, 16), Palette.Snow, 2.8f, 8);
            c.Toy(Shape.Box(-21, -15, 42, 16, 5), Palette.Snow, 2.6f, 4);
            c.Line("M-9,-19 L-11,-28 M9,-19 L11,-28", Palette.Snow.Deep, 2.2f);
        }, 8), Sway.Ear with { Length = -70 });
    }

    public static void Dog(Critter m)
    {
        Tone white = Palette.Cream, dark = Tone.Of("#8A5236");
        m.Dangle("tail", "body", new(-42, -22), new(-84, -70), c =>
        {
            using var tail = Shape.Svg("M-40,-10 C-74,-8 -98,-40 -88,-80 C-74,-74 -68,-60 -62,-50 C-56,-42 -48,-38 -38,-38Z");
            c.Toy(tail, m.Skin, 3, 8);
            c.Inside(tail, () => c.Toy(Shape.Balls(-90, -70, 16, -72, -72, 14), white, 0, 4));
        }, new Sway(2.4f, .2f, -50));
        foreach (var (name, x) in new[] { ("foot", 48f), ("foot2", -46f) }) m.Add(name, "lift", x, -8, c => Paw(c, x, 17, white));
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg("M-36,-88 C-58,-60 -66,-22 -46,-8 C-20,-2 26,-2 50,-8 C68,-22 62,-60 44,-88Z"), m.Skin, 3.4f, 15);
            c.Toy(Shape.Balls(4, -62, 30, 4, -34, 26), white, 0, 7);
        });
        foreach (var (name, x) in new[] { ("arm", 27f), ("arm2", -19f) })
            m.Add(name, "body", x, -46, c =>
            {
                c.Tube(Shape.Limb(x, -46, 12, x, -12, 12), white);
                Paw(c, x, 15, white);
            });
        m.Add("collar", "body", c => c.Strap("M-34,-76 C-16,-60 26,-60 42,-76", m.Accent, 8));
        m.Add("barrel", "body", 4, -64, c => c.At(4, -47, 1, () =>
        {
            c.Toy(Shape.Svg("M-23,-11 C-10,-18 10,-18 23,-11 C26,-4 26,4 23,11 C10,18 -10,18 -23,11 C-26,4 -26,-4 -23,-11Z"), Palette.Wood, 2.8f, 6);
            c.Strap("M-15,-13 C-17,-4 -17,4 -15,13 M15,-13 C17,-4 17,4 15,13", Palette.Steel, 2.6f);
            c.Toy(Shape.Svg("M0,8 C-15,-2 -7,-12 0,-5 C7,-12 15,-2 0,8Z"), Palette.Red, 1.4f, 2);
        }), new Sway(2, .2f, 40, .7f));
        m.Add("skull", "head", c =>
        {
            using var skull = Shape.Svg("M-48,-108 C-48,-142 -22,-154 5,-154 C34,-154 58,-142 58,-108 C58,-80 36,-70 5,-70 C-26,-70 -48,-80 -48,-108Z");
            c.Toy(skull, m.Skin, 3.4f, 14);
            c.Inside(skull, () => c.Toy(Shape.Svg("M-2,-156 L16,-156 C10,-136 10,-118 16,-106 L-2,-106 C4,-118 4,-136 -2,-156Z"), white, 0, 3));
            c.Toy(Shape.Balls(-8, -87, 18, 22, -87, 18, 7, -94, 15, 7, -82, 15), white, 2.2f, 6);
            Nose(c, 7, -101, 9.5f, dark with { Base = Palette.Ink });
        });
        m.Face(5, -115, 1, mouthBelow: 6);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "head", 5 + (side * 40), -142, c => c.At(5, 0, 1, () =>
                c.Toy(Shape.Svg("M32,-148 C54,-154 72,-130 73,-102 C72,-86 56,-84 51,-98 C48,-116 42,-132 32,-148Z"), dark, 3, 7), 0, side < 0), Sway.Ear with { Speed = 2.6f });
    }

    public static void Ferret(Critter m)
    {
        Tone fur = Tone.Of("#C98E5A"), face = Palette.Cream;
        m.Dangle("tail", "body", new(-16, -18), new(-76, -62), c =>
        {
            using var tail = Shape.Svg("M-12,-8 C-50,0 -86,-22 -82,-76 C-66,-68 -62,-50 -52,-40 C-42,-30 -28,-30 -14,-30Z");
            c.Toy(tail, fur, 3, 8);
            c.Inside(tail, () => c.Toy(Shape.Oval(-78, -66, 24, 22), Tone.Of("#7A4A3A"), 0, 5));
        }, new Sway(2.2f, .22f, -60));
        m.Feet(Brown, 12, .8f);
        m.Arm("arm", 20, -60, 18, 6.4f, Brown, 92);
        m.Add("sparkler", "arm", c => c.At(20, -40, 1, () =>
        {
            c.Strap("M0,4 L0,-24", Palette.Steel, 1);
            c.Halo(0, -31, 22, Palette.Yellow.Base, .8f);
            c.Toy(Shape.Star(0, -31, 14, 5.5f, 7, 1.4f), Palette.Yellow, 1.6f, 2);
        }, 128));
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg("M-16,-80 C-20,-56 -30,-36 -26,-18 C-20,-2 24,-2 29,-18 C33,-36 26,-56 24,-80Z"), fur, 3.2f, 9);
            c.Toy(Shape.Oval(5, -36, 15, 25), face, 0, 5);
            c.Toy(Shape.Round(4, (-20, -74), (28, -74), (6, -48)), Palette.Blue, 2.4f, 4);
        });
        m.Arm("arm2", -17, -58, 17, 6.4f, Brown, -44);
        foreach (var (side, tone) in new[] { (1, m.Accent), (-1, Palette.Blue) })
            m.Add(side > 0 ? "rocket" : "rocket2", "head", 4 + (side * 18), -122, c => c.At(4 + (side * 18), -122, 1, () => Rocket(c, tone), side * 24), Sway.Ear with { Length = -70 });
        m.Add("skull", "head", c =>
        {
            foreach (float x in new[] { -35f, 43f })
            {
                c.Toy(Shape.Oval(x, -122, 14, 14), fur, 2.8f, 4);
                c.Flat(Shape.Oval(x, -121, 8, 8), Pink.Base);
            }

            using var skull = Shape.Svg("M-44,-96 C-42,-124 -20,-135 4,-135 C30,-135 52,-124 53,-96 C52,-76 28,-65 5,-65 C-18,-65 -44,-76 -44,-96Z");
            c.Toy(skull, face with { Line = fur.Line }, 3.3f, 10);
            c.Inside(skull, () =>
            {
                c.Flat(Shape.Svg("M-30,-136 L40,-136 C26,-130 12,-128 5,-120 C-2,-128 -16,-130 -30,-136Z"), fur.Base);
                c.Flat(Shape.Svg("M-40,-94 C-34,-122 -8,-120 6,-108 C20,-120 44,-122 49,-94 C38,-82 18,-84 6,-96 C-6,-84 -28,-82 -40,-94Z"), fur.Base, .6f);
            });
            Nose(c, 6, -89, 5, Pink);
        });
        m.Face(4, -100, .9f, fur);
    }

    public static void Rabbit(Critter m)
    {
        m.Add("tail", "body", -30, -22, c => c.Toy(Shape.Balls(-38, -24, 10, -44, -18, 8, -36, -14, 8), Palette.Snow, 2.6f, 4), Sway.Tip);
        m.Feet(m.Skin, 16, 1.15f);
        m.Arm("arm", 28, -48, 18, 7, m.Skin, 88);
        m.Add("ticket", "arm", c => c.At(28, -25, 1, () =>
        {
            c.Toy(Shape.Box(-11, -36, 22, 34, 4), Palette.Gold, 2.4f, 4, .4f);
            c.Flat(Shape.Star(0, -23, 8, 4, 5, 1), Palette.Red.Base);
            c.Line("M-7,-11 L7,-11", Palette.Gold.Deep, 1.6f);
            c.Tube(Shape.Oval(0, 0, 7.5f, 7), m.Skin);
        }, 108));
        m.Add("trunk", "body", c =>
        {
            using var trunk = Shape.Svg(Pear);
            c.Toy(trunk, m.Skin, 3.2f, 9);
            c.Flat(Shape.Oval(4, -28, 18, 19), SKColors.White.Fade(.85f), 1);
            c.Toy(Shape.Svg("M-24,-60 L-4,-56 L4,-38 L12,-56 L28,-60 C34,-46 36,-34 35,-24 L12,-17 L4,-25 L-4,-17 L-31,-24 C-32,-34 -30,-46 -24,-60Z"), m.Accent, 2.4f, 6);
            c.Toy(Shape.Oval(4, -32, 3.2f, 3.2f), Palette.Gold, 1.4f);
        });
        m.Arm("arm2", -25, -47, 16, 7, m.Skin, -40);
        m.Dangle("ear", "head", new(-12, -116), new(-24, -184), c =>
        {
            c.Toy(Shape.Svg("M-26,-110 C-46,-138 -46,-180 -26,-192 C-4,-182 4,-146 -2,-114Z"), m.Skin, 3.2f, 8);
            c.Toy(Shape.Svg("M-19,-120 C-32,-140 -34,-168 -25,-178 C-13,-168 -8,-144 -10,-122Z"), Pink, 0, 4);
        }, Sway.Ear with { Length = -110, Speed = 2.6f });

        // A four-leaf clover grows where the other ear would be.
        m.Add("clover", "head", 26, -118, c =>
        {
            c.Strap("M24,-116 C26,-126 30,-132 34,-140", Palette.Green, 2.4f);
            for (int leaf = 0; leaf < 4; leaf++) c.At(35, -143, 1, () => c.Toy(Shape.Svg("M0,0 C-18,-12 -8,-24 0,-16 C8,-24 18,-12 0,0Z"), Palette.Green, 2, 3, .3f), (leaf * 90) + 60);
        }, Sway.Tip with { Length = -40 });
        m.Add("skull", "head", c =>
        {
            using var skull = Shape.Svg("M-41,-88 C-40,-114 -20,-125 4,-125 C30,-125 49,-114 50,-88 C60,-62 34,-49 5,-49 C-24,-49 -52,-62 -41,-88Z");
            c.Toy(skull, m.Skin, 3.4f, 12);
            c.Inside(skull, () => c.Flat(Shape.Oval(7, -62, 24, 16), SKColors.White.Fade(.85f), 2));
            Nose(c, 7, -75, 5, Pink);
        });
        m.Face(5, -86, .94f);
    }

    private static void Nose(SKCanvas c, float x, float y, float size, Tone t) =>
        c.Toy(Shape.Round(size * .8f, (x - (size * 1.3f), y - (size * .7f)), (x + (size * 1.3f), y - (size * .7f)), (x, y + size)), t, 1.3f, 2, .6f);

    private static void Paw(SKCanvas c, float x, float wide, Tone t)
    {
        c.Toy(Shape.Oval(x + 1, -7, wide, 10), t, 2.8f, 4);
        c.Line($"M{x - 4},2 L{x - 4},-5 M{x + 6},2 L{x + 6},-5", t.Line, 2);
    }

    private static void Rocket(SKCanvas c, Tone t)
    {
        using var tube = Shape.Box(-8, -38, 16, 40, 3);
        c.Toy(tube, t, 2.4f, 4);
        c.Inside(tube, () => c.Line("M-10,-12 L10,-19 M-10,-25 L10,-32", SKColors.White, 4.4f));
        c.Toy(Shape.Round(3, (-14, -36), (0, -58), (14, -36)), Palette.Gold, 2.4f, 4, .5f);
    }
}
