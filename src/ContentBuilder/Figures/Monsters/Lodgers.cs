using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;

namespace ContentBuilder.Figures.Monsters;

/// <summary>Monsters that live in things which somebody else has lost.</summary>
internal static class Lodgers
{
    /// <summary>A hermit crab that has found a teapot.</summary>
    public static void Teapot(Critter m)
    {
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "foot" : "foot2", "lift", 2 + (side * 36), -20, c =>
            {
                foreach (var (near, far) in new[] { (24f, 44f), (38f, 64f) }) c.Toy(Shape.Join(Shape.Limb(2 + (side * near), -22, 6, 2 + (side * far), -16, 6), Shape.Limb(2 + (side * far), -16, 6, 2 + (side * (far + 3)), -1, 4)), m.Skin, 2.8f);
            });
        m.Add("pot", "body", c =>
        {
            c.Rim(Shape.Oval(-58, -70, 19, 23), m.Accent.Line, 17);
            c.Rim(Shape.Oval(-58, -70, 19, 23), m.Accent.Base, 10.4f);
            c.Toy(Shape.Svg("M38,-56 C62,-54 62,-88 80,-104 C86,-110 98,-102 94,-94 C84,-78 88,-38 46,-28Z"), m.Accent, 3.2f, 8, .3f);
            using var pot = Shape.Oval(2, -66, 57, 49);
            c.Toy(pot, m.Accent, 3.4f, 16, .45f);
            c.Inside(pot, () =>
            {
                c.Line("M-62,-92 C-24,-104 28,-104 66,-92", m.Skin.Base, 6);
                foreach (float x in new[] { -40f, 45f }) c.Flower(x, -76, 8, Palette.Red);
            });
            c.Flat(Shape.Oval(4, -40, 44, 31), m.Accent.Line);
        });
        m.Add("lid", "body", 2, -108, c =>
        {
            c.Toy(Shape.Svg("M-34,-104 C-32,-126 36,-126 38,-104 C22,-99 -18,-99 -34,-104Z"), m.Accent, 3, 6, .4f);
            c.Toy(Shape.Oval(2, -126, 9, 8), m.Skin, 2.8f, 3, .5f);
        }, Sway.Ear with { Length = -40, Speed = 4 });
        m.Add("guest", "head", c => c.Toy(Shape.Svg("M-34,-36 C-36,-64 -12,-68 4,-68 C20,-68 44,-64 42,-36 C40,-16 22,-10 4,-10 C-14,-10 -32,-16 -34,-36Z"), m.Skin, 3.2f, 10));
        m.Face(5, -42, .92f);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "arm" : "arm2", "body", 2 + (side * 42), -24, c => c.At(2, 0, 1, () =>
            {
                c.Toy(Shape.Limb(38, -24, 7, 56, -34, 8), m.Skin, 3);
                c.Toy(Shape.Svg("M50,-36 C44,-54 56,-70 72,-70 C70,-62 66,-58 66,-52 C72,-58 78,-60 86,-58 C88,-42 76,-26 62,-28 C56,-28 52,-32 50,-36Z"), m.Skin, 3.2f, 7, .3f);
            }, 0, side < 0));
    }

    /// <summary>A duckling that has moved into a pillow.</summary>
    public static void Pillow(Critter m)
    {
        m.Feet(Tone.Of("#FFA52E"), 20, 1.05f);
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "arm" : "arm2", "body", 2 + (side * 50), -52, c => c.At(2, 0, 1, () => c.Toy(Shape.Svg("M44,-66 C62,-74 82,-60 86,-40 C76,-38 74,-34 66,-36 C60,-30 50,-34 44,-42Z"), Palette.Cream, 3, 6), 0, side < 0));
        m.Wobble("pillow", -20, -108, c =>
        {
            using var pillow = Shape.Svg("M-66,-104 C-58,-114 -46,-104 -36,-104 C-12,-110 18,-110 40,-104 C50,-104 62,-114 70,-104 C78,-94 64,-84 64,-72 C68,-54 68,-42 64,-28 C64,-16 76,-8 68,2 C60,10 48,0 38,2 C14,6 -12,6 -34,2 C-44,0 -56,10 -64,2 C-72,-8 -60,-16 -60,-28 C-64,-42 -64,-54 -60,-72 C-60,-84 -74,-94 -66,-104Z");
            c.Toy(pillow, m.Skin, 3.4f, 17, .2f);
            c.Inside(pillow, () =>
            {
                foreach (float x in new[] { -46f, 50f }) c.Line($"M{x},-112 C{x + 4},-70 {x + 4},-40 {x},10", m.Accent.Base, 9);
            });
        }, new Sway(2.8f, .22f, -80));
        m.Face(5, -54, 1.04f);
        foreach (var (name, x, turn) in new[] { ("plume", -8f, -18f), ("plume2", 8f, 14f) })
            m.Add(name, "pillow_top", x, -106, c => c.At(x, -104, 1, () => c.Toy(Shape.Svg("M-3,2 C-16,-16 -10,-38 2,-46 C14,-36 16,-14 4,2Z"), Palette.Snow, 2.6f, 5), turn), Sway.Ear with { Length = -40 });
    }

    /// <summary>An alarm clock that nobody wants to hear, and somebody inside who likes the noise.</summary>
    public static void Clock(Critter m)
    {
        m.Feet(Palette.Gold, 24, 1);
        m.Add("hammer", "body", 2, -112, c =>
        {
            c.Toy(Shape.Limb(2, -108, 3.4f, 2, -132, 3.4f), Palette.Steel, 2.6f);
            c.Toy(Shape.Box(-9, -142, 22, 13, 5), Palette.Steel, 2.8f, 4, .4f);
        }, new Sway(6, .3f, -50));
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "ear" : "ear2", "body", 2 + (side * 34), -106, c => c.At(2, 0, 1, () =>
            {
                c.Toy(Shape.Limb(28, -100, 3.6f, 34, -112, 3.6f), Palette.Gold, 2.6f);
                c.Toy(Shape.Svg("M12,-112 C12,-134 34,-146 52,-132 C62,-124 62,-112 58,-104Z"), Palette.Gold, 3, 7, .5f);
            }, 0, side < 0), Sway.Ear with { Length = -30, Speed = 6 });
        m.Arm("arm", 50, -58, 16, 7.5f, Palette.Gold, 50);
        m.Add("case", "body", c =>
        {
            c.Toy(Shape.Oval(2, -60, 56, 54), m.Skin, 3.4f, 15, .4f);
            c.Toy(Shape.Oval(4, -58, 44, 42), Palette.Cream, 2.8f, 6);
            for (int i = 0; i < 12; i++) c.At(4, -58, 1, () => c.Line("M0,-38 L0,-33", m.Skin.Deep, i % 3 == 0 ? 5 : 3), i * 30);
        });
        m.Arm("arm2", -48, -58, 16, 7.5f, Palette.Gold, -50);
        m.Face(5, -60, .92f, Palette.Cream);
    }
}
