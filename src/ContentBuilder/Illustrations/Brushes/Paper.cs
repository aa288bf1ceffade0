using SkiaSharp;

namespace ContentBuilder.Illustrations.Brushes;

/// <summary>The faint mottling of painted colour, which takes the plastic smoothness off large surfaces.</summary>
internal static class Paper
{
    private const int Size = 512;

    /// <summary>Pixels of the pattern for each unit of a picture.</summary>
    private const float Density = 1.6f;

    private static readonly Lazy<SKShader> Pattern = new(Mottle);

    /// <summary>Multiplies what is painted by the pattern.</summary>
    public static void Over(SKCanvas c)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Pattern.Value };
        c.DrawPaint(paint);
    }

    private static SKShader Mottle()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Opaque));
        surface.Canvas.Clear(SKColors.White);
        foreach (var (frequency, strength) in new[] { (.012f, .07f), (.05f, .04f), (.32f, .025f) })
        {
            using var clouds = SKShader.CreatePerlinNoiseFractalNoise(frequency, frequency, 3, 5, new SKSizeI(Size, Size));
            using var opaque = SKColorFilter.CreateColorMatrix(
            [
                strength * 1.2f, 0, 0, 0, 1 - (strength * .42f),
                strength * .7f, strength * .5f, 0, 0, 1 - (strength * .42f),
                strength * .8f, 0, strength * .4f, 0, 1 - (strength * .4f),
                0, 0, 0, 0, 1,
            ]);
            using var paint = new SKPaint { Shader = clouds, ColorFilter = opaque, BlendMode = SKBlendMode.Modulate };
            surface.Canvas.DrawPaint(paint);
        }

        using var image = surface.Snapshot();
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScale(1 / Density, 1 / Density));
    }
}
