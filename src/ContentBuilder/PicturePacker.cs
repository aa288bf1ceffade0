using System.IO.Compression;
using System.Runtime.InteropServices;
using QvEngine.Drawing;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Gives painted pictures the form that the game loads: a third of a PNG file's size, and read several times as fast.</summary>
internal static class PicturePacker
{
    /// <summary>Of JPEG's 100. Beside the painted picture no difference is seen at twice the size.</summary>
    public const int Quality = 88;

    /// <summary>JPEG works on squares of so many pixels. What is transparent gets the colour of its square, or it would blur the edge.</summary>
    private const int Square = 8;

    /// <summary>Colours that are nearly transparent were rounded too much to be worth their bytes.</summary>
    private const int LeastOpacity = 6;

    public static byte[] Pack(SKPixmap painted)
    {
        int columns = (painted.Width + PackedPicture.TileWidth - 1) / PackedPicture.TileWidth, rows = (painted.Height + PackedPicture.TileHeight - 1) / PackedPicture.TileHeight;
        var tiles = new (byte[] Colors, byte[] Opacity)[columns * rows];
        Cores.Share(tiles.Length, i => tiles[i] = PackTile(painted, i % columns * PackedPicture.TileWidth, i / columns * PackedPicture.TileHeight));
        using var file = new MemoryStream();
        file.Write(PackedPicture.Head(painted.Width, painted.Height, tiles));
        foreach (var (colors, opacity) in tiles)
        {
            file.Write(colors);
            file.Write(opacity);
        }

        return file.ToArray();
    }

    private static (byte[] Colors, byte[] Opacity) PackTile(SKPixmap painted, int left, int top)
    {
        int width = Math.Min(PackedPicture.TileWidth, painted.Width - left), height = Math.Min(PackedPicture.TileHeight, painted.Height - top);
        var form = painted.AlphaType == SKAlphaType.Opaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul;
        using var tile = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, form));
        painted.ReadPixels(tile.Info, tile.GetPixels(), tile.RowBytes, left, top);
        return form == SKAlphaType.Opaque ? (PackColors(tile), []) : PackCutOut(tile);
    }

    private static (byte[] Colors, byte[] Opacity) PackCutOut(SKBitmap tile)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(tile.GetPixelSpan());
        byte[] opacity = new byte[pixels.Length];
        for (int i = 0; i < opacity.Length; i++) opacity[i] = (byte)(pixels[i] >> 24);
        if (!opacity.AsSpan().ContainsAnyExcept((byte)0)) return ([], []);
        bool isOpaque = !opacity.AsSpan().ContainsAnyExcept((byte)255);
        if (!isOpaque) FillGaps(pixels, tile.Width, tile.Height);
        return (PackColors(tile), isOpaque ? [] : Deflate(opacity, tile.Width));
    }

    private static byte[] PackColors(SKBitmap tile)
    {
        using var colors = tile.PeekPixels();
        using var packed = colors.Encode(new SKJpegEncoderOptions(Quality, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore));
        return packed!.ToArray();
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
