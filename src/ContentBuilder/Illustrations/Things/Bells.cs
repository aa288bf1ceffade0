using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Bells of gold, and the flowers after which an island is named. Both looks of their ringer are painted with them.</summary>
internal static class Bells
{
    private static readonly Tone Petal = Tone.Of("#6AA4FF");

    /// <summary>A hand-bell, rung with its mouth up, with the grip at (0, 0).</summary>
    public static void Hand(SKCanvas c) => Hand(c, Palette.Gold, Tone.Of("#3F74D8"));

    /// <summary>The bell that wakes whole valleys, gently.</summary>
    public static void Grand(SKCanvas c)
    {
        c.Halo(0, -130, 130, Palette.Sun, .8f);
        foreach (bool isLeft in new[] { true, false })
            c.At(0, -78, 1, () =>
            {
                foreach (var (turn, reach) in new[] { (-58f, 82f), (-34f, 96f), (-10f, 88f) })
                    c.At(24, 0, 1, () =>
                    {
                        using var feather = Ribbon.Flow(0, 0, 5, reach * .4f, -5, 13, reach * .8f, -6, 12, reach, 4, 0);
                        c.Cloth(feather, Palette.Snow with { Line = Palette.Blue.Line }, 2);
                    }, turn);
            }, 0, isLeft);
        Hand(c, Palette.Gold, Tone.Of("#E8434A"));
    }

    private static void Hand(SKCanvas c, Tone metal, Tone grip)
    {
        using (var handle = Ribbon.Of(0, 44, 10, 0, 4, 7, 0, -38, 9)) c.Cloth(handle, grip, 2.2f);
        c.Metal(Shape.Oval(0, 46, 11, 9), metal, 2);
        using var bell = Shape.Svg("M-16,-36 C-40,-44 -34,-84 -44,-116 C-49,-132 -62,-140 -66,-154 L66,-154 C62,-140 49,-132 44,-116 C34,-84 40,-44 16,-36 C6,-32 -6,-32 -16,-36Z");
        c.Metal(bell, metal, 2.6f);
        c.Inside(bell, () =>
        {
            c.Line("M-46,-100 C-20,-90 20,-90 46,-100 M-42,-90 C-20,-80 20,-80 42,-90", metal.Deep.Fade(.6f), 2.6f);
        });
        c.Metal(Shape.Oval(0, -154, 68, 17), metal, 2.4f);
        c.Flat(Shape.Oval(0, -153, 56, 11.4f), metal.Deep);
        c.Metal(Shape.Oval(4, -158, 15, 15), Palette.Steel, 1.9f);
    }

    /// <summary>A small bell that hangs from (x, y).</summary>
    public static void Small(SKCanvas c, float x, float y, float size, float turn = 0) => c.At(x, y, size, () =>
    {
        c.Metal(Shape.Oval(0, 24, 5, 5), Palette.Steel, 1.5f);
        c.Metal(Shape.Svg("M-4,2 C-12,4 -9,13 -15,22 C-6,27 6,27 15,22 C9,13 12,4 4,2 C2,-2 -2,-2 -4,2Z"), Palette.Gold, 1.9f);
    }, turn);

    /// <summary>A bluebell, worn as a cap, in head units.</summary>
    public static void Flower(SKCanvas c)
    {
        using (var stem = Ribbon.Flow(4, -92, 4.6f, 2, -108, 4, -18, -112, 3.4f)) c.Cloth(stem, Palette.Green, 1.7f);

        // The rim of a bell opens, and its tips turn up.
        foreach (var (x, y, turn, size) in new[] { (-52f, -32f, 62f, 1f), (60f, -32f, -62f, 1f), (-29f, -37f, 30f, 1.1f), (37f, -37f, -30f, 1.1f), (4f, -40f, 0f, 1.2f) })
            c.At(x, y, size, () =>
            {
                using var petal = Shape.Svg("M-17,-12 C-18,4 -9,10 -4,18 C-2,24 4,24 6,18 C10,10 18,4 17,-12 C6,-18 -6,-18 -17,-12Z");
                c.Cloth(petal, Petal with { Base = Ink.Mix(Petal.Base, Petal.Light, .5f) }, 1.8f);
                c.Fold(Petal, 1.5f, 0, -12, 0, 0, 1, 12);
            }, turn);
        using var cap = Shape.Svg("M-56,-36 C-44,-54 -42,-70 -30,-82 C-18,-94 26,-94 38,-82 C50,-70 52,-54 64,-36 C46,-50 26,-54 4,-54 C-18,-54 -38,-50 -56,-36Z");
        c.Cloth(cap, Petal, 1.9f);
        foreach (var (x, end) in new[] { (-10f, -34f), (4f, 4f), (18f, 42f) }) c.Fold(Petal, 2, x, -86, (x + end) / 2, -72, end, -50);
        c.Cloth(Shape.Svg("M4,-96 C-8,-98 -22,-92 -30,-78 C-20,-82 -12,-80 -8,-72 C-4,-80 12,-80 16,-72 C20,-80 28,-82 38,-78 C30,-92 16,-98 4,-96Z"), Palette.Green, 1.7f);
    }

    /// <summary>A carillon for the head.</summary>
    public static void Carillon(SKCanvas c)
    {
        using var arch = Ribbon.Flow(-56, -14, 4, -48, -62, 5.4f, 4, -106, 6.4f, 58, -62, 5.4f, 62, -14, 4);
        c.Metal(arch, Palette.Gold, 1.8f);
        using var band = Ribbon.Flow(-54, -10, 2.6f, -38, -46, 3.6f, 2, -62, 4, 42, -46, 3.6f, 58, -12, 2.6f);
        c.Metal(band, Palette.Gold, 1.7f);
        foreach (var (x, y, size, turn) in new[] { (-34f, -74f, .9f, 8f), (42f, -74f, .9f, -8f), (4f, -94f, 1.2f, 0f) }) Small(c, x, y, size, turn);
    }
}
