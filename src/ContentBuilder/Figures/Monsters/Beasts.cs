using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Monsters on legs: fox, squirrel, clockwork mouse, bell.</summary>
internal static class Beasts
{
    public static void Fox(Critter m)
    {
        var cream = Palette.Cream;
        m.Dangle("tail", "body", new(-30, -24), new(-84, -78), c =>
        {
            using var tail = Shape.Svg("M-26,-12 C-58,-4 -96,-22 -98,-58 C-99,-82 -86,-100 -70,-106 C-72,-88 -60,-78 -50,-66 C-42,-54 -30,-44 -18,-36Z");
            c.Toy(tail, m.Skin, 3.2f, 12);
            c.Inside(tail, () => c.Toy(Shape.Svg("M-110,-66 C-96,-60 -88,-72 -80,-66 C-72,-62 -68,-74 -56,-76 L-60,-116 L-110,-116Z"), cream, 2.2f, 6));
        }, new Sway(1.8f, .3f, -70));
        foreach (var (name, x) in new[] { ("foot", 34f), ("foot2", -20f) }) Leg(m, name, x);
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg("M-40,-34 C-42,-62 -10,-72 18,-68 C44,-64 50,-40 42,-18 C30,-6 -22,-6 -36,-14 C-40,-20 -40,-28 -40,-34Z"), m.Skin, 3.2f, 12);
            c.Toy(Shape.Svg("M8,-48 C26,-50 40,-42 40,-26 C38,-14 24,-10 14,-14 C6,-22 4,-38 8,-48Z"), cream, 2.2f, 6);
        });
        foreach (var (name, x) in new[] { ("paw", 20f), ("paw2", -32f) }) Leg(m, name, x);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "head", 16 + (side * 26), -100, c => c.At(14, 0, 1, () =>
            {
                c.Toy(Shape.Svg("M16,-90 C22,-116 34,-132 44,-136 C54,-122 54,-102 46,-84Z"), m.Skin, 3, 7);
                c.Flat(Shape.Svg("M26,-94 C30,-110 36,-120 42,-124 C47,-114 46,-102 41,-92Z"), m.Skin.Deep);
            }, 0, side < 0), Sway.Ear with { Length = -60 });
        m.Add("skull", "head", c =>
        {
            using var skull = Shape.Svg("M-42,-62 C-46,-96 -14,-108 14,-108 C44,-108 72,-94 68,-60 C66,-48 76,-44 78,-38 C64,-24 40,-18 14,-18 C-12,-18 -36,-24 -52,-40 C-48,-46 -42,-50 -42,-62Z");
            c.Toy(skull, m.Skin, 3.4f, 14);
            c.Inside(skull, () => c.Toy(Shape.Svg("M14,-56 C32,-62 62,-58 84,-40 L60,0 L-30,0 L-56,-42 C-34,-58 -4,-62 14,-56Z"), cream, 2.2f, 8));
            c.Flat(Shape.Svg("M10,-46 C14,-49 26,-49 30,-46 C28,-38 22,-36 20,-36 C18,-36 12,-38 10,-46Z"), Palette.Ink);
        });
        m.Face(14, -62, .95f);
        m.Add("cap", "head", 18, -104, c =>
        {
            c.Toy(Shape.Svg("M-12,-100 C-8,-124 10,-134 30,-130 C50,-128 62,-112 66,-96 C58,-100 54,-106 48,-108 C46,-102 46,-98 46,-96 C28,-104 6,-106 -12,-100Z"), m.Accent, 3, 8);
            c.Toy(Shape.Oval(68, -92, 8, 8), Palette.Snow, 2.4f, 3);
            c.Toy(Shape.Svg("M-18,-98 C-16,-108 6,-110 22,-108 C38,-108 52,-104 52,-96 C50,-90 30,-100 16,-98 C0,-98 -16,-90 -18,-98Z"), Palette.Snow, 2.6f, 4);
        });
    }

    private static void Leg(Critter m, string name, float x) => m.Add(name, "lift", x, -22, c =>
    {
        c.Toy(Shape.Limb(x, -24, 10, x + 1, -8, 9), m.Skin, 3, 5);
        c.Toy(Shape.Svg($"M{x - 10},-10 C{x - 4},-14 {x + 6},-14 {x + 12},-9 C{x + 18},-4 {x + 14},2 {x + 8},2 L{x - 8},2 C{x - 14},2 {x - 13},-6 {x - 10},-10Z"), Tone.Of("#6A4256"), 2.8f, 4);
    });

    public static void Squirrel(Critter m)
    {
        m.Dangle("tail", "body", new(-20, -20), new(-62, -128), c =>
        {
            using var tail = Shape.Svg("M-12,-8 C-50,4 -84,-24 -82,-70 C-80,-112 -58,-148 -28,-146 C-6,-142 -4,-116 -22,-110 C-34,-108 -38,-118 -36,-122 C-54,-104 -40,-62 -14,-44Z");
            c.Toy(tail, m.Skin, 3.2f, 14);
            c.Inside(tail, () => c.Line("M-24,-18 C-56,-22 -68,-62 -62,-94 C-58,-116 -46,-132 -32,-134", m.Skin.Light.Fade(.9f), 8, 1));
        }, new Sway(1.9f, .28f, -90));
        m.Feet(m.Skin, 16, 1.05f);
        m.Arm("arm", 26, -44, 16, 7.5f, m.Skin, 74);
        m.Add("trunk", "body", c =>
        {
            c.Toy(Shape.Svg("M-28,-52 C-40,-26 -34,-6 2,-4 C36,-6 42,-26 30,-52Z"), m.Skin, 3.2f, 10);
            c.Toy(Shape.Oval(4, -26, 20, 19), Palette.Cream, 2.2f, 6);
        });
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "head", 4 + (side * 26), -102, c => c.At(4, 0, 1, () => c.Toy(Shape.Svg("M14,-96 C18,-118 26,-130 34,-134 C42,-122 44,-104 38,-90Z"), m.Skin, 3, 6), 0, side < 0), Sway.Ear with { Length = -50 });
        m.Add("skull", "head", c =>
        {
            using var skull = Shape.Svg("M-42,-74 C-42,-100 -20,-110 4,-110 C30,-110 52,-98 50,-72 C56,-62 54,-52 44,-48 C30,-38 -20,-38 -36,-48 C-48,-54 -48,-64 -42,-74Z");
            c.Toy(skull, m.Skin, 3.4f, 13);
            c.Inside(skull, () => c.Flat(Shape.Oval(6, -42, 34, 20), Palette.Cream.Base));
            c.Flat(Shape.Oval(8, -61, 5, 3.8f), m.Skin.Line);
        });
        m.Face(5, -74, .92f);
        m.Add("acorn", "arm", c => c.At(26, -22, 1, () =>
        {
            c.Toy(Shape.Svg("M-12,-2 C-12,14 -4,20 0,24 C4,20 12,14 12,-2Z"), m.Accent, 2.8f, 5, .4f);
            c.Toy(Shape.Svg("M-15,-2 C-15,-14 15,-14 15,-2 C8,2 -8,2 -15,-2Z"), Palette.Wood, 2.8f, 4);
            c.Line("M0,-11 L2,-17", Palette.Wood.Line, 4.4f);
        }, -74));
        m.Arm("arm2", -24, -44, 16, 7.5f, m.Skin, -40);
    }

    public static void Mouse(Critter m)
    {
        m.Add("key", "body", -46, -52, c =>
        {
            c.Toy(Shape.Limb(-36, -52, 4.6f, -58, -54, 4.6f), Palette.Gold, 2.8f);
            foreach (float y in new[] { -66f, -42f })
            {
                c.Rim(Shape.Oval(-66, y, 8, 10), Palette.Gold.Line, 11);
                c.Rim(Shape.Oval(-66, y, 8, 10), Palette.Gold.Base, 5.6f);
            }
        });
        m.Dangle("tail", "body", new(-40, -18), new(-92, -26), c =>
        {
            c.Line("M-36,-16 C-56,-2 -70,-30 -92,-22", m.Skin.Line, 9);
            c.Line("M-36,-16 C-56,-2 -70,-30 -92,-22", m.Accent.Base, 4.4f);
        }, new Sway(2.2f, .25f, 60));
        foreach (var (name, x) in new[] { ("wheel", 28f), ("wheel2", -24f) })
            m.Add(name, "lift", x, -12, c =>
            {
                c.Toy(Shape.Star(x, -12, 15, 12, 9, 2), Palette.Gold, 2.8f, 4);
                c.Toy(Shape.Oval(x, -12, 5.4f, 5.4f), Palette.Steel, 2);
                c.Line($"M{x - 9},-12 L{x - 7},-12 M{x + 7},-12 L{x + 9},-12", Palette.Gold.Deep, 3);
            });
        m.Add("shell", "body", c =>
        {
            c.Toy(Shape.Svg("M-52,-22 C-54,-66 -18,-84 10,-82 C40,-80 70,-56 74,-32 C76,-22 66,-16 56,-15 L-44,-13 C-50,-14 -52,-18 -52,-22Z"), m.Skin, 3.4f, 14, .35f);
            c.Line("M-20,-78 C-28,-58 -28,-34 -22,-15", m.Skin.Deep.Fade(.6f), 3);
            foreach (var (x, y) in new[] { (-32f, -58f), (-36f, -30f), (60f, -24f) }) c.Toy(Shape.Oval(x, y, 3, 3), Palette.Gold, 1.4f);
        });
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "head", 12 + (side * 26), -78, c =>
            {
                float x = 12 + (side * 29);
                c.Toy(Shape.Oval(x, -94, 21, 22), m.Skin, 3.2f, 6, .3f);
                c.Toy(Shape.Oval(x + 1, -92, 12.5f, 13.5f), m.Accent, 2, 4);
            }, Sway.Ear with { Length = -50, Speed = 5 });
        m.Face(16, -50, .92f);
        m.Add("nose", "head", c => c.Toy(Shape.Oval(76, -32, 7.5f, 6.8f), m.Accent, 2.6f, 0, .7f));
    }

    public static void Bell(Critter m)
    {
        m.Feet(Palette.Red, 17, 1);
        m.Add("clapper", "body", 2, -60, c =>
        {
            c.Toy(Shape.Limb(2, -50, 4, 2, -18, 4), Palette.Gold, 2.8f);
            c.Toy(Shape.Oval(2, -15, 11, 10), Palette.Gold, 3, 5, .5f);
        }, new Sway(2.2f, .1f, 34, .6f));
        m.Arm("arm", 42, -62, 17, 7.5f, Palette.Red, 46);
        m.Add("bell", "body", c =>
        {
            c.Toy(Shape.Svg("M-58,-24 C-44,-38 -46,-70 -38,-92 C-30,-112 34,-112 42,-92 C50,-70 48,-38 62,-24 C62,-14 52,-14 44,-17 C20,-24 -16,-24 -40,-17 C-50,-14 -58,-14 -58,-24Z"), m.Skin, 3.4f, 15, .5f);
            c.Line("M-45,-36 C-20,-43 24,-43 49,-36", m.Skin.Deep.Fade(.7f), 3.4f);
        });
        m.Arm("arm2", -40, -62, 17, 7.5f, Palette.Red, -46);
        m.Face(5, -72, .95f);
        m.Add("cap", "head", 2, -106, c =>
        {
            c.Toy(Shape.Svg("M-24,-104 C-27,-122 -26,-132 -24,-136 C-10,-142 16,-142 30,-136 C32,-130 33,-120 29,-104 C14,-110 -10,-110 -24,-104Z"), m.Accent, 3, 7);
            c.Line("M-25,-112 C-10,-118 14,-118 30,-112", Palette.Gold.Line, 8);
            c.Line("M-25,-112 C-10,-118 14,-118 30,-112", Palette.Gold.Light, 4.4f);
        }, Sway.Ear with { Length = -70, Speed = 4 });
    }
}
