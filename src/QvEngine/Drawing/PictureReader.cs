using QvEngine.Drawing.Memory;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// Unpacks pictures of the content package, and PNG and JPEG files, right into memory as the painting in memory wants it, so that
/// no picture is ever there twice. Works on any thread.
/// </summary>
internal static unsafe class PictureReader
{
    /// <param name="level">How many times a packed picture is halved.</param>
    public static SKImage? Read(SKData? data, int level = 0)
    {
        if (data is null) return null;
        if (PackedPicture.Open(data) is { } packed) return packed.ReadAll(level);
        using var codec = SKCodec.Create(data);
        if (codec is null) return null;
        if (codec.EncodedOrigin != SKEncodedOrigin.TopLeft)
        {
            // A photograph that was taken with the camera on its side.
            using var turned = SKImage.FromEncodedData(data);
            return turned?.ToRasterImage(true);
        }

        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        int stride = TextureLevel.StrideFor(info.Width), rowBytes = stride * sizeof(uint);
        uint* pixels = PixelMemory.AllocateEmpty(stride, info.Height);

        // Of a file that breaks off, the part that is there is shown.
        if (codec.GetPixels(info, (nint)pixels, rowBytes, SKCodecOptions.Default) is SKCodecResult.Success or SKCodecResult.IncompleteInput)
        {
            using var pixmap = new SKPixmap(info, (nint)pixels, rowBytes);
            return SKImage.FromPixels(pixmap, static (address, _) => PixelMemory.Free((void*)address), null);
        }

        PixelMemory.Free(pixels);
        return null;
    }
}
