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
}
