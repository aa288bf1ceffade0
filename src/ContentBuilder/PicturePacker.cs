using System.IO.Compression;
using System.Runtime.InteropServices;
using QvEngine.Drawing;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Turns the PNG and JPEG files that painters wrote into the form that the game loads: a third of the size, and read several times as fast.</summary>
internal static class PicturePacker
{
    /// <summary>Of JPEG's 100. Beside the painted picture no difference is seen at twice the size.</summary>
    private const int Quality = 90;

    /// <summary>JPEG works on squares of so many pixels. What is transparent gets the colour of its square, or it would blur the edge.</summary>
    private const int Square = 8;

    /// <summary>Colours that are nearly transparent were rounded too much to be worth their bytes.</summary>
    private const int LeastOpacity = 6;

    /// <summary>The content host serves its pictures as they are, for any client.</summary>
    public static bool Takes(string path) => (path.EndsWith(".png", StringComparison.Ordinal) || path.EndsWith(".jpg", StringComparison.Ordinal)) && !path.StartsWith("Host/", StringComparison.Ordinal);

    /// <summary>Puts the packed picture in the place of the painted one.</summary>
    /// <returns>Its path.</returns>
    public static string Replace(string folder, string path)
    {
        string painted = Path.Combine(folder, path), packed = Path.ChangeExtension(path, PackedPicture.Ending), file = Path.Combine(folder, packed);
        File.WriteAllBytes(file + ".part", Pack(File.ReadAllBytes(painted)));
        File.Move(file + ".part", file, overwrite: true);
        File.Delete(painted);
        return packed;
    }

    public static byte[] Pack(byte[] painted)
    {
        using var picture = SKBitmap.Decode(painted, SKBitmap.DecodeBounds(painted) with { ColorType = SKColorType.Bgra8888, AlphaType = SKAlphaType.Unpremul });
        var tiles = new List<(byte[] Colors, byte[] Opacity)>();
        for (int top = 0; top < picture.Height; top += PackedPicture.TileHeight)
            for (int left = 0; left < picture.Width; left += PackedPicture.TileWidth)
            {
                int width = Math.Min(PackedPicture.TileWidth, picture.Width - left), height = Math.Min(PackedPicture.TileHeight, picture.Height - top);
                using var tile = new SKBitmap(picture.Info.WithSize(width, height));
                for (int y = 0; y < height; y++) picture.GetPixelSpan().Slice(((top + y) * picture.RowBytes) + (left * sizeof(uint)), tile.RowBytes).CopyTo(tile.GetPixelSpan()[(y * tile.RowBytes)..]);
                tiles.Add(PackTile(tile));
            }

        return [.. PackedPicture.Head(picture.Width, picture.Height, tiles), .. tiles.SelectMany(static tile => (byte[])[.. tile.Colors, .. tile.Opacity])];
    }

    private static (byte[] Colors, byte[] Opacity) PackTile(SKBitmap tile)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(tile.GetPixelSpan());
        byte[] opacity = new byte[pixels.Length];
        for (int i = 0; i < opacity.Length; i++) opacity[i] = (byte)(pixels[i] >> 24);
        if (!opacity.AsSpan().ContainsAnyExcept((byte)0)) return ([], []);
        bool isOpaque = !opacity.AsSpan().ContainsAnyExcept((byte)255);
        if (!isOpaque) FillGaps(pixels, tile.Width, tile.Height);
        using var colors = tile.PeekPixels();
        using var packed = colors.Encode(new SKJpegEncoderOptions(Quality, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore));
        return (packed!.ToArray(), isOpaque ? [] : Deflate(opacity, tile.Width));
    }

    private static void FillGaps(Span<uint> pixels, int width, int height)
    {
        uint fill = 0;
        for (int y = 0; y < height; y += Square)
            for (int x = 0; x < width; x += Square)
            {
                int columns = Math.Min(Square, width - x), bottom = Math.Min(y + Square, height);
                long red = 0, green = 0, blue = 0, sum = 0;
                for (int row = y; row < bottom; row++)
                    foreach (uint pixel in pixels.Slice((row * width) + x, columns))
                    {
                        uint a = pixel >> 24;
                        (sum, red, green, blue) = (sum + a, red + (((pixel >> 16) & 255) * a), green + (((pixel >> 8) & 255) * a), blue + ((pixel & 255) * a));
                    }

                // An empty square goes on with the colour before it, which costs next to nothing.
                if (sum > 0) fill = (uint)((red / sum << 16) | (green / sum << 8) | (blue / sum));
                for (int row = y; row < bottom; row++)
                    foreach (ref uint pixel in pixels.Slice((row * width) + x, columns))
                        if (pixel >> 24 < LeastOpacity) pixel = fill;
            }
    }

    private static byte[] Deflate(byte[] opacity, int width)
    {
        for (int i = opacity.Length - 1; i >= width; i--) opacity[i] -= opacity[i - width];
        using var packed = new MemoryStream();
        using (var writer = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true)) writer.Write(opacity);
        return packed.ToArray();
    }
}
