using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Posters;

/// <summary>The shape of all that hangs on a page: round corners and an outline.</summary>
internal static class Placard
{
    public static Picture Of(string name, float width, float height, Tone tone, Action<SKCanvas> paint) => new(name, width, height, c =>
    {
        using var edge = Shape.Box(3, 3, width - 6, height - 6, MathF.Min(28, height / 5));
        c.Inside(edge, () => paint(c));
        c.Rim(edge, tone.Line, 4);
    })
    { IsCutOut = true };
}
