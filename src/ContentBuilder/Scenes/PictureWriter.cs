using ContentBuilder.Art;
using QvEngine.Drawing;
using Atlas = ContentBuilder.Atlases.Atlas;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Paints a picture and brings it into the form of its file.</summary>
internal static class PictureWriter
{
    /// <summary>Of 100. Beside the painted picture no difference is seen at twice the size.</summary>
    private const int HostQuality = 90;

    /// <summary>For the package.</summary>
    public static void Write(Picture picture, Output output)
    {
        using var slate = Draw(picture, Atlas.Density);
        using var pixels = PixelsOf(picture, slate.Bitmap);
        output.Write($"picture/{picture.Name}", pixels);
    }

    /// <summary>For a painter who paints more over it.</summary>
    public static SKImage Paint(Picture picture)
    {
        using var slate = Draw(picture, Atlas.Density);
        using var pixels = PixelsOf(picture, slate.Bitmap);
        return SKImage.FromPixelCopy(pixels);
    }

    /// <summary>For whoever wants to look at it.</summary>
    public static void Save(Picture picture, string folder)
    {
        using var slate = Draw(picture, 1);
        using var pixels = PixelsOf(picture, slate.Bitmap);
        using var file = File.Create(Path.Combine(folder, picture.Name.Replace('/', '_') + ".png"));
        pixels.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>For the content host: small, and readable for every client.</summary>
    public static byte[] PaintDownload(Picture picture)
    {
        using var slate = Draw(picture, Atlas.Density);
        using var pixels = slate.Bitmap.PeekPixels();
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, HostQuality));
        return PictureDensity.Mark(data!.AsSpan(), (int)Atlas.Density);
    }

    /// <summary>What was left half transparent in a picture without holes is not meant.</summary>
    private static SKPixmap PixelsOf(Picture picture, SKBitmap bitmap) =>
        new(bitmap.Info.WithAlphaType(picture.IsCutOut ? SKAlphaType.Premul : SKAlphaType.Opaque), bitmap.GetPixels(), bitmap.RowBytes);

    private static Slate Draw(Picture picture, float density)
    {
        var slate = Slate.Take((int)(picture.Width * density), (int)(picture.Height * density));
        using var canvas = new SKCanvas(slate.Bitmap);
        canvas.Scale(density);
        picture.Paint(canvas);
        if (!picture.IsCutOut) Grain.Over(canvas, slate.Bitmap.Info.Size, density);
        canvas.Flush();
        return slate;
    }
}
