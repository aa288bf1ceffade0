using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Pictures of the screen without a window.</summary>
public static class Snapshot
{
    private static readonly FrameRenderer Renderer = new();

    /// <summary>The screen as it is now, with so many pixels for each unit.</summary>
    public static SKBitmap Take(float scale = 1)
    {
        var bitmap = new SKBitmap(new SKImageInfo((int)MathF.Round(Screen.Width * scale), (int)MathF.Round(Screen.Height * scale), SKColorType.Bgra8888, SKAlphaType.Premul));
        using var surface = SKSurface.Create(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes);
        Renderer.Draw(surface, bitmap.Width, bitmap.Height);
        return bitmap;
    }

    /// <summary>Writes the screen as it is now into a PNG file.</summary>
    public static void Save(string path, float scale = 1)
    {
        using var bitmap = Take(scale);
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 90);
    }
}
