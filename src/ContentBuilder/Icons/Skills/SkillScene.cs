using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons.Skills;

/// <summary>What one hero's own skill does, as a small scene on the hero's colour. The painter fills about 76 x 76 round (0,0).</summary>
internal sealed record SkillScene(string Hero, Element Element, Action<SKCanvas> Paint)
{
    public static IEnumerable<SkillScene> All => [.. RedScenes.All, .. YellowScenes.All, .. GreenScenes.All, .. BlueScenes.All, .. PurpleScenes.All];

    public void Draw(SKCanvas c)
    {
        var t = Palette.Of(Element);
        using var rim = Shape.Box(-47, -47, 94, 94, 25);
        c.Toy(rim, Palette.Gold, 4, 6);
        using var plate = Shape.Box(-40, -40, 80, 80, 19);
        c.Rim(plate, Palette.Gold.Line, 3);
        using (var light = Ink.Glow(-6, -6, 60, Ink.Mix(t.Light, SKColors.White, .55f), t.Light, t.Base, t.Shade)) c.DrawPath(plate, light);
        c.Inside(plate, () =>
        {
            for (int i = 0; i < 9; i++) c.At(0, 0, 1, () => c.Flat(Shape.Round(1, (0, 0), (-8, -70), (8, -70)), SKColors.White.Fade(.22f)), i * 40 + 12);
            Brush.Edge(c, plate, t.Line.Fade(.6f), -1, -2, 5);
        });
        c.At(0, 0, .92f, () => Sticker(c, Paint));
    }

    /// <summary>A thin white edge round the whole scene parts it from a ground of its own colour.</summary>
    private static void Sticker(SKCanvas c, Action<SKCanvas> paint)
    {
        using var white = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 3.2f, 0]);
        using var blur = SKImageFilter.CreateBlur(1.7f, 1.7f);
        using var edge = SKImageFilter.CreateColorFilter(white, blur);
        using var both = SKImageFilter.CreateMerge(edge, null);
        using var layer = new SKPaint { ImageFilter = both };
        c.SaveLayer(layer);
        paint(c);
        c.Restore();
    }
}
