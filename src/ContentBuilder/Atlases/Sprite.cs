using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>One picture of an atlas. Sizes are units of the 720 x 1280 canvas; the painter starts at the upper left corner.</summary>
internal sealed record Sprite(string Name, float Width, float Height, Action<SKCanvas> Paint)
{
    /// <summary>Edges that keep their size when the picture is stretched (left, top, right, bottom).</summary>
    public Border Border { get; init; }

    public SKPoint Pivot { get; init; } = new(.5f, .5f);

    /// <summary>
    /// A picture from a painter that draws round (0,0) in a box of 100 x 100, as all icons and blocks do.
    /// Outlines and shadows get some room round that box.
    /// </summary>
    public static Sprite Icon(string name, float size, Action<SKCanvas> paint) =>
        new(name, size, size, c => c.At(size / 2, size / 2, size / 112, () => paint(c)));
}
