using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Monsters;

/// <summary>A yawn that was held in for a hundred years. It is as soft as a feather bed, and wears the quilt.</summary>
internal static class GreatYawn
{
    public static void Build(Critter m)
    {
        foreach (int side in new[] { 1, -1 })
            m.Add(side > 0 ? "foot" : "foot2", "lift", 4 + (side * 40), -16, c => c.Toy(Shape.Balls(4 + (side * 30), -12, 16, 4 + (side * 48), -10, 15, 4 + (side * 62), -7, 11), m.Skin, 3.4f, 8));
        m.Dangle("quilt", "body", new(0, -140), new(-6, -10), c =>
        {
            using var quilt = Shape.Svg("M-56,-150 C-96,-110 -112,-60 -108,-14 C-90,-4 -78,-18 -60,-8 C-40,0 -20,-14 0,-6 C20,-14 40,0 62,-8 C80,-18 96,-4 112,-14 C114,-60 98,-112 60,-150Z");
            Patches(c, m, quilt);
        }, new Sway(1.4f, .3f, 80));
        Arm(m, "arm2", -1);
        m.Wobble("down", -30, -190, c =>
        {
            using var down = Shape.Balls(-56, -40, 34, -62, -82, 32, -54, -122, 32, -34, -156, 30, 2, -172, 32, 38, -156, 30, 60, -122, 32, 68, -82, 32, 62, -40, 34, 30, -26, 30, -24, -26, 30, 4, -90, 66);
            c.Toy(down, m.Skin, 3.8f, 20, .15f);
            c.Inside(down, () =>
            {
                foreach (var (x, y) in new[] { (-62f, -70f), (-46f, -136f), (52f, -138f), (72f, -66f), (-44f, -34f), (54f, -32f) }) c.Line($"M{x - 12},{y} Q{x},{y + 13} {x + 12},{y}", m.Skin.Deep.Fade(.5f), 4);
            });
            c.Flat(Shape.Oval(4, -52, 40, 32), Palette.Snow.Light.Fade(.55f), 8);
        }, new Sway(1.6f, .16f, -120));
        m.Add("wrap", "body", c =>
        {
            using var wrap = Shape.Svg("M-96,-66 C-56,-46 66,-46 104,-66 C114,-32 104,-8 88,-2 C44,9 -32,9 -80,-2 C-98,-10 -106,-36 -96,-66Z");
            Patches(c, m, wrap);
        });
        Arm(m, "arm", 1);
        m.Add("tuft", "down_top", 4, -196, c =>
        {
            foreach (float turn in new[] { -34f, 30f, -4f }) c.At(4, -196, 1, () => c.Toy(Shape.Svg("M-5,6 C-20,-14 -12,-42 2,-52 C18,-40 20,-12 6,6Z"), Palette.Snow, 2.8f, 6), turn);
        }, Sway.Ear with { Length = -50, Speed = 2 });
        m.Face(6, -124, 1.5f);
    }

    private static void Patches(SKCanvas c, Critter m, SKPath quilt)
    {
        c.Toy(quilt, m.Accent, 3.4f, 14, .2f);
        c.Inside(quilt, () =>
        {
            for (int i = -5; i < 9; i++) c.Line($"M{(i * 34) - 60},-160 l80,170 M{(i * 34) + 20},-160 l-80,170", m.Accent.Light.Fade(.8f), 4);
        });
    }

    private static void Arm(Critter m, string name, int side) => m.Add(name, "body", 4 + (side * 66), -104, c => c.At(4, 0, 1, () =>
        c.Toy(Shape.Balls(66, -102, 17, 82, -88, 17, 94, -70, 18, 96, -52, 17), m.Skin, 3.4f, 9), 0, side < 0));
}
