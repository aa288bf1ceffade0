using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Helmets in head units.</summary>
internal static class Helmets
{
    public static void Horned(SKCanvas c)
    {
        var horn = Tone.Of("#FFF0D2");
        foreach (var (path, x) in new[] { (Ribbon.Flow(-40, -42, 15, -74, -48, 14, -108, -66, 12, -116, -108, 6, -100, -132, 0), -52f), (Ribbon.Flow(42, -42, 14, 74, -50, 13, 106, -70, 11, 112, -110, 6, 96, -134, 0), 54f) })
        {
            c.Cloth(path, horn, 1.6f);
            c.Inside(path, () =>
            {
                for (int i = 0; i < 4; i++) c.Fold(horn, 1.6f, x + (MathF.Sign(x) * i * 14), -66 - (i * 8), x + (MathF.Sign(x) * ((i * 13) + 5)), -48 - (i * 9), x + (MathF.Sign(x) * i * 12), -30 - (i * 8));
            });
            c.Metal(Shape.Oval(x, -46, 8, 16), Palette.Gold, 1.6f);
        }

        using var dome = Shape.Svg("M-54,-18 C-60,-62 -34,-84 2,-84 C40,-84 62,-62 54,-20 C30,-34 -30,-32 -54,-18Z");
        c.Metal(dome, Palette.Steel, 1.7f);
        using var ridge = Shape.Svg("M-6,-86 C0,-90 10,-90 14,-85 C18,-68 18,-48 16,-28 L0,-28 C-4,-48 -6,-68 -6,-86Z");
        c.Metal(ridge, Palette.Gold, 1.4f);
        using var band = Shape.Svg("M-57,-12 C-30,-28 32,-30 57,-14 L56,-30 C32,-44 -30,-42 -57,-28Z");
        c.Metal(band, Palette.Gold, 1.6f);
        foreach (float x in new[] { -40f, -18f, 30f, 48f }) c.Metal(Shape.Oval(x, -29 + (MathF.Abs(x - 4) * .16f), 3, 3), Palette.Steel, 1);
    }

    public static void Fire(SKCanvas c, Tone t)
    {
        using var brim = Shape.Svg("M-92,2 C-86,-22 -60,-34 -50,-30 C-20,-42 34,-42 56,-30 C70,-32 76,-24 74,-16 C50,-28 -30,-30 -56,-12 C-70,-2 -84,10 -92,2Z");
        using var dome = Shape.Svg("M-56,-20 C-60,-62 -34,-84 2,-84 C40,-84 62,-62 58,-24 C32,-40 -30,-38 -56,-20Z");
        c.Cloth(dome, t, 1.8f);
        c.Inside(dome, () => c.Flat(Shape.Oval(-24, -58, 13, 8), SKColors.White.Fade(.6f), 3));
        using var crest = Ribbon.Flow(-34, -66, 4, -12, -88, 7, 14, -90, 8, 44, -76, 5, 54, -58, 2);
        c.Cloth(crest, t, 1.6f);
        c.Cloth(brim, t, 1.8f);
        using var badge = Shape.Svg("M4,-76 C14,-70 24,-70 30,-72 C32,-52 24,-38 5,-30 C-14,-38 -22,-52 -20,-72 C-14,-70 -6,-70 4,-76Z");
        c.Metal(badge, Palette.Gold, 1.6f);
        Magic.Flame(c, 5, -37, .36f, Tone.Of("#F0503E"));
    }

    /// <summary>An open helmet with a plume that the wind takes.</summary>
    public static void Knight(SKCanvas c)
    {
        using var plume = Ribbon.Flow(4, -80, 8, -20, -112, 16, -66, -124, 20, -106, -96, 17, -132, -60, 10, -140, -34, 0);
        c.Cloth(plume, Palette.Blue, 1.7f);
        for (int i = 0; i < 6; i++) c.Fold(Palette.Blue, 2, -22 - (i * 17), -108 + (i * i * 1.4f), -34 - (i * 16), -98 + (i * i * 2), -52 - (i * 14), -90 + (i * i * 2.4f));
        using var dome = Shape.Svg("M-56,-8 C-62,-60 -34,-84 2,-84 C40,-84 64,-62 57,-10 C52,-20 44,-28 34,-32 C10,-40 -20,-38 -36,-28 C-46,-22 -52,-16 -56,-8Z");
        c.Metal(dome, Palette.Steel, 1.8f);
        using var cheek = Shape.Svg("M-58,-12 C-50,-14 -44,-14 -40,-10 C-42,12 -40,28 -32,40 C-46,38 -58,22 -58,-12Z");
        c.Metal(cheek, Palette.Steel, 1.6f);
        using var ridge = Shape.Svg("M-8,-86 C-2,-91 8,-91 12,-86 C17,-68 17,-50 14,-32 L-2,-32 C-6,-50 -8,-68 -8,-86Z");
        c.Metal(ridge, Palette.Gold, 1.5f);
        using var edge = Ribbon.Flow(-57, -8, 4, -38, -28, 5, 2, -36, 5, 38, -30, 5, 57, -10, 4);
        c.Metal(edge, Palette.Gold, 1.4f);
        c.Metal(Shape.Oval(-48, -14, 6, 6), Palette.Gold, 1.3f);
    }
}
