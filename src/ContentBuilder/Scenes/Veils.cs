using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What comes between two scenes, and the shade round a secret.</summary>
internal static class Veils
{
    public static IEnumerable<Picture> All() =>
    [
        new("wipe_flame", 360, 640, Flame) { IsCutOut = true },
        new("story_vignette", 180, 320, Vignette) { IsCutOut = true },
    ];

    /// <summary>
    /// The map of a change of scenes: dark parts are covered first. So the old scene goes out like a flame that shrinks, and the new one is lit
    /// by one that grows.
    /// </summary>
    private static void Flame(SKCanvas c)
    {
        using var flame = Shape.Round(6, [.. Enumerable.Range(0, 90).Select(static i => Edge(i * MathF.Tau / 90))]);
        c.Clear(SKColors.Black);
        for (int step = 4; step < 256; step++)
        {
            float size = 9.4f * MathF.Pow(1 - (step / 256f), 1.25f);
            c.At(180, 336, size, () => c.Flat(flame, new SKColor((byte)step, (byte)step, (byte)step)));
        }
    }

    /// <summary>A point of the flame, by its angle from the top. Each ray from the middle meets the edge once, so that smaller flames lie within larger ones.</summary>
    private static (float X, float Y) Edge(float angle)
    {
        float reach = 46 + Tongue(.16f, .36f, 40) + Tongue(-.56f, .2f, 17) + Tongue(MathF.PI, 1.2f, -5);
        return (MathF.Sin(angle) * reach, -MathF.Cos(angle) * reach);

        float Tongue(float at, float width, float length)
        {
            float away = MathF.IEEERemainder(angle - at, MathF.Tau) / width;
            return length * MathF.Exp(-away * away);
        }
    }

    private static void Vignette(SKCanvas c)
    {
        using var hole = Shape.Oval(90, 150, 76, 128);
        using var build = new SKPathBuilder(hole) { FillType = SKPathFillType.EvenOdd };
        build.AddRect(new SKRect(-120, -120, 300, 440));
        using var shade = build.Detach();
        c.Flat(shade, Palette.Ink.Fade(.92f), 26);
    }
}
