using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Portraits;

/// <summary>A figure that holds still, and the measures by which a picture frames it. Feet are at (0, 0), whatever size the game shows it in.</summary>
internal sealed class Sitting : IDisposable
{
    /// <summary>A little more than the largest portrait needs.</summary>
    private const float Density = 3;

    /// <summary>Glows and shadows are fainter than this, and may be cut off.</summary>
    private const int Solid = 200;

    private readonly FigurePicture _picture;
    private readonly SKRect _area;

    /// <param name="puppet">The figure. It loses its movements and all looks that are not shown.</param>
    /// <param name="looks">For slots such as "mouth" another look than that at rest.</param>
    public Sitting(Puppet puppet, params (string Slot, string Look)[] looks)
    {
        puppet.Freeze(looks);
        _area = puppet.Area;
        _picture = new FigurePicture(puppet, Density / puppet.Grow, new MoveBook([]));
    }

    public void Dispose() => _picture.Dispose();

    /// <summary>The box round what is solid of some slots, within a part of the figure's space.</summary>
    public SKRect Measure(Func<string, bool> slots, SKRect? within = null)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)_area.Width, (int)_area.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-_area.Left, -_area.Top);
        canvas.ClipRect(within ?? _area);
        Draw(canvas, slots);

        using var pixels = bitmap.PeekPixels();
        SKRect box = Extent.Of(pixels, Solid - 1);
        if (!box.IsEmpty) box.Offset(_area.Location);
        return box;
    }

    /// <summary>With a white light round it, which sets it off from a ground of its own colour.</summary>
    /// <param name="c">Where to.</param>
    /// <param name="hardness">1 is a soft glow, 5 the edge of a sticker.</param>
    public void DrawLit(SKCanvas c, float hardness)
    {
        using var white = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, hardness, 0]);
        using var withoutGlows = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 5, -4]);
        using var solid = SKImageFilter.CreateColorFilter(withoutGlows);
        using var blur = SKImageFilter.CreateBlur(3, 3, solid);
        using var light = SKImageFilter.CreateColorFilter(white, blur);
        using var both = SKImageFilter.CreateMerge(light, null);
        using var paint = new SKPaint { ImageFilter = both };
        c.SaveLayer(paint);
        Draw(c, static slot => slot != "shadow");
        c.Restore();
    }

    private void Draw(SKCanvas c, Func<string, bool> slots) => c.At(0, 0, 1 / _picture.Grow, () => _picture.Draw(c, "idle", 0, slots));
}
