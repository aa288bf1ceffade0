using ContentBuilder.Art;
using QvEngine.Drawing;
using Atlas = ContentBuilder.Atlases.Atlas;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Paints a picture at full density and encodes it for its file.</summary>
internal static class PictureWriter
{
    /// <summary>Of 100. Beside the painted picture no difference is seen at twice the size.</summary>
    private const int HostQuality = 90;

    /// <summary>For the package, which gives it another form at the end: opaque ones as a JPEG that shows no blocks.</summary>
    public static byte[] Paint(Picture picture, float density = Atlas.Density)
    {
        using var bitmap = Draw(picture, density);
        using var pixels = bitmap.PeekPixels();
        using var data = picture.IsCutOut
            ? pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6))
            : pixels.Encode(new SKJpegEncoderOptions(93, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore));
        return data!.ToArray();
    }

    /// <summary>For the content host: small, and readable for every client.</summary>
    public static byte[] PaintDownload(Picture picture)
    {
        using var bitmap = Draw(picture, Atlas.Density);
        using var pixels = bitmap.PeekPixels();
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, HostQuality));
        return PictureDensity.Mark(data!.AsSpan(), (int)Atlas.Density);
    }

    private static SKBitmap Draw(Picture picture, float density)
    {
        var info = new SKImageInfo((int)(picture.Width * density), (int)(picture.Height * density), SKColorType.Rgba8888, SKAlphaType.Premul);
        var bitmap = new SKBitmap(info);
        bitmap.Erase(SKColors.Transparent);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        picture.Paint(canvas);
        // Paper grain takes the plastic edge off large gradients and hides their steps.
        if (!picture.IsCutOut) canvas.Grain(new SKRect(0, 0, picture.Width, picture.Height));
        canvas.Flush();
        return bitmap;
    }
}
