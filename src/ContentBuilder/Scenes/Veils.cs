using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The shade round a secret.</summary>
internal static class Veils
{
    public static IEnumerable<Picture> All() =>
    [
        new("story_vignette", 180, 320, Vignette) { IsCutOut = true },
    ];

    private static void Vignette(SKCanvas c)
    {
        using var hole = Shape.Oval(90, 150, 76, 128);
        using var build = new SKPathBuilder(hole) { FillType = SKPathFillType.EvenOdd };
        build.AddRect(new SKRect(-120, -120, 300, 440));
        using var shade = build.Detach();
        c.Flat(shade, Palette.Ink.Fade(.92f), 26);
    }
}
