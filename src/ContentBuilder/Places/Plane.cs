using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Things at one distance: the farther, the more air lies before them and the softer they are.</summary>
/// <param name="Air">0 is near, 0.9 nearly sky.</param>
/// <param name="Blur">How far out of focus.</param>
/// <param name="IsNear">Whether it begins what runs past quickly when a troop walks on.</param>
internal sealed record Plane(float Air, float Blur, bool IsNear)
{
    public List<Phrase> Phrases { get; } = [];

    /// <param name="e">Where to.</param>
    /// <param name="onAir">Whether it is a picture of its own, with nothing behind it.</param>
    public void Paint(Easel e, bool onAir)
    {
        using (var layer = new SKPaint())
        {
            layer.ColorFilter = e.Light.Through(Air);
            if (Blur > 0) layer.ImageFilter = SKImageFilter.CreateBlur(Blur, Blur);
            e.Canvas.SaveLayer(layer);
            Words.Paint(e, Phrases);
            e.Canvas.Restore();
        }
        e.Shine(onAir ? .5f : 1 - Air * .6f, onAir);
    }
}
