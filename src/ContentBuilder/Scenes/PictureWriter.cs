using ContentBuilder.Art;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Paints a picture at full density and encodes it for its file: opaque ones as a JPEG that shows no blocks.</summary>
internal static class PictureWriter
{
    public static byte[] Paint(Picture picture, float density = Atlas.Density)
    {
        var info = new SKImageInfo((int)(picture.Width * density), (int)(picture.Height * density), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        bitmap.Erase(SKColors.Transparent);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        picture.Paint(canvas);
        // Paper grain takes the plastic edge off large gradients and hides their steps.
        if (!picture.IsCutOut) canvas.Grain(new SKRect(0, 0, picture.Width, picture.Height));
        canvas.Flush();
        using var pixels = bitmap.PeekPixels();
        using var data = picture.IsCutOut
            ? pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6))
            : pixels.Encode(new SKJpegEncoderOptions(93, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore));
        return data!.ToArray();
    }
}
