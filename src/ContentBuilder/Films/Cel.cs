using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>Something that is painted once and then only moved, as painting takes far longer than a picture of a film may.</summary>
internal sealed class Cel
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly SKImage _image;
    private readonly SKRect _area;

    /// <param name="density">Pixels for each unit: about the size at which it is shown.</param>
    public Cel(SKRect area, float density, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(area.Width * density), (int)(area.Height * density), SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Scale(density);
        surface.Canvas.Translate(-area.Left, -area.Top);
        paint(surface.Canvas);
        (_image, _area) = (surface.Snapshot(), area);
    }

    public static Cel Around(float reach, float density, Action<SKCanvas> paint) => new(new SKRect(-reach, -reach, reach, reach), density, paint);

    public static Cel Backdrop(Action<SKCanvas> paint) => new(new SKRect(0, 0, Shot.Width, Shot.Height), 1.25f, paint);

    public void Draw(SKCanvas c, float alpha = 1)
    {
        if (alpha <= 0) return;
        using var paint = new SKPaint { Color = SKColors.White.Fade(alpha) };
        c.DrawImage(_image, _area, Smooth, paint);
    }

    public void Draw(SKCanvas c, SKPoint at, float scale, float alpha = 1, float turn = 0) => c.At(at.X, at.Y, scale, () => Draw(c, alpha), turn);
}
