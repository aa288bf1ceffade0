using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>
/// Fine paper grain over a finished picture: it takes the plastic edge off large gradients and hides their steps. Its noise is the same on every
/// picture and takes long to work out, so it is kept.
/// </summary>
internal static class Grain
{
    private const float Strength = .05f;

    private static readonly Lock Door = new();
    private static readonly Dictionary<float, SKImage> Known = [];

    /// <param name="c">Where to; its units may be larger than pixels.</param>
    /// <param name="size">Of the whole picture, in pixels.</param>
    /// <param name="density">Pixels for each unit.</param>
    public static void Over(SKCanvas c, SKSizeI size, float density)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.Fade(Strength) };
        c.Save();
        c.ResetMatrix();
        c.DrawImage(Noise(size, density), 0, 0, SKSamplingOptions.Default, paint);
        c.Restore();
    }

    /// <summary>At least so large.</summary>
    private static SKImage Noise(SKSizeI size, float density)
    {
        lock (Door)
        {
            if (Known.TryGetValue(density, out var known) && known.Width >= size.Width && known.Height >= size.Height) return known;
            int width = Math.Max(size.Width, known?.Width ?? 0), height = Math.Max(size.Height, known?.Height ?? 0);
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var paint = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.8f, .8f, 2, 7) };
            surface.Canvas.Scale(density);
            surface.Canvas.DrawPaint(paint);
            return Known[density] = surface.Snapshot();
        }
    }
}
