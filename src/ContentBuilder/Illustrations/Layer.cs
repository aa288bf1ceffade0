using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>
/// One piece of a picture with its light: whatever lies over it throws a shadow on it, and the picture grows darker and cooler away from the
/// face. Both are part of the piece, so that still picture and skeleton look the same.
/// </summary>
/// <param name="paint">The piece alone.</param>
/// <param name="hero">Whose picture it is.</param>
internal sealed class Layer(Action<SKCanvas> paint, Illustration hero)
{
    private static readonly SKColor ShadowTint = SKColor.Parse("#A486CE");
    private static readonly SKColor Dusk = SKColor.Parse("#CBBBEE");
    private const float SeamSize = 46;
    private readonly SKColor _rim = SKColor.Parse(hero.Rim);

    /// <summary>What lies over it, softened, one pixel a unit.</summary>
    private SKImage? _above;

    /// <summary>Where that is.</summary>
    private SKPoint _place;

    /// <summary>The box round what it paints; all else need not be touched.</summary>
    private SKRect _bounds = hero.Area;

    /// <summary>Eyes and glows lie on a surface and throw no shadow.</summary>
    public bool IsFlat { get; init; }

    /// <summary>Light itself has no shade.</summary>
    public bool IsLight { get; init; }

    /// <summary>Where it grows out of what lies below: there it throws no shadow.</summary>
    public SKPoint? Seam { get; init; }

    public void Draw(SKCanvas c)
    {
        c.Save();
        c.ClipRect(_bounds);
        if (IsLight) Plain(c);
        else
        {
            c.SaveLayer();
            Plain(c);
            if (_above is not null) Shadow(c, _above);
            Air(c);
            if (!IsFlat) Paper.Over(c);
            c.Restore();
        }

        c.Restore();
    }

    /// <summary>Gives each layer its size and the shadows of those over it.</summary>
    public static void Shade(IReadOnlyList<Layer> layers, SKRect area)
    {
        var size = new SKImageInfo((int)area.Width, (int)area.Height);
        using var above = SKSurface.Create(size);
        using var own = SKSurface.Create(size);
        foreach (var surface in new[] { above, own })
        {
            surface.Canvas.Clear();
            surface.Canvas.Translate(-area.Left, -area.Top);
        }

        for (int i = layers.Count - 1; i >= 0; i--)
        {
            own.Canvas.Clear();
            layers[i].Plain(own.Canvas);
            layers[i]._bounds = Visible(own, area);
            if (layers[i].IsLight) continue;
            layers[i].Soften(above);
            if (layers[i].IsFlat) continue;
            if (layers[i].Seam is { } seam)
            {
                using var rub = Ink.Glow(seam.X, seam.Y, SeamSize, SKColors.Black, SKColors.Black, SKColors.Black.Fade(0));
                rub.BlendMode = SKBlendMode.DstOut;
                own.Canvas.DrawCircle(seam, SeamSize, rub);
            }

            own.Draw(above.Canvas, area.Left, area.Top, null);
        }
    }

    private static SKRect Visible(SKSurface surface, SKRect area)
    {
        const float Margin = 3;
        using var pixels = surface.PeekPixels();
        SKRect box = Extent.Of(pixels, 0);
        if (box.IsEmpty) return SKRect.Empty;
        box.Inflate(Margin, Margin);
        box.Offset(area.Location);
        return box;
    }

    /// <summary>Only where this layer paints: most are small.</summary>
    private void Soften(SKSurface above)
    {
        const int Margin = 2;
        if (_bounds.IsEmpty) return;
        var (left, top) = ((int)(_bounds.Left - hero.Area.Left) - Margin, (int)(_bounds.Top - hero.Area.Top) - Margin);
        using var shape = above.Snapshot();
        using var soft = SKSurface.Create(new SKImageInfo((int)_bounds.Width + (2 * Margin), (int)_bounds.Height + (2 * Margin)));
        soft.Canvas.Translate(-left, -top);
        using var dark = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 1.1f, -.1f]);
        foreach (var (dx, dy, blur, strength) in new[] { (5f, 12f, 9f, .6f), (2.2f, 4.5f, 1.6f, .6f) })
        {
            using var filter = SKImageFilter.CreateBlur(blur, blur);
            using var paint = new SKPaint { ImageFilter = filter, ColorFilter = dark, Color = SKColors.White.Fade(strength) };
            soft.Canvas.DrawImage(shape, new SKPoint(dx, dy), SKSamplingOptions.Default, paint);
        }

        _above = soft.Snapshot();
        _place = new SKPoint(hero.Area.Left + left, hero.Area.Top + top);
    }

    private void Shadow(SKCanvas c, SKImage above)
    {
        using var multiply = new SKPaint { BlendMode = SKBlendMode.Modulate };
        c.SaveLayer(multiply);
        c.Clear(SKColors.White);
        using var tint = SKColorFilter.CreateBlendMode(ShadowTint, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = tint };
        c.DrawImage(above, _place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        c.Restore();
    }

    /// <summary>The face stands in the light; a lamp colours what is near it.</summary>
    private void Air(SKCanvas c)
    {
        var face = hero.Pose.Head;
        using (var dusk = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(new(face.X - 40, face.Y + 30), 680, [SKColors.White, SKColors.White, Dusk], [0, .34f, 1], SKShaderTileMode.Clamp),
        }) c.DrawPaint(dusk);
        if (hero.Lamp is not { } lamp) return;
        using var shine = Ink.Glow(lamp.X, lamp.Y, lamp.Radius, lamp.Color.Fade(.5f), lamp.Color.Fade(.2f), lamp.Color.Fade(0));
        shine.BlendMode = SKBlendMode.SrcATop;
        c.DrawCircle(lamp.X, lamp.Y, lamp.Radius, shine);
    }

    private void Plain(SKCanvas c) => Studio.LitBy(_rim, () => paint(c));
}
