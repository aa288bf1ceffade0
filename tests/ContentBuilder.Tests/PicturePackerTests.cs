using System.Numerics;
using QvEngine.Drawing;
using QvEngine.Drawing.Memory;
using SkiaSharp;

namespace ContentBuilder.Tests;

public class PicturePackerTests
{
    [Theory]
    [InlineData(40, 30)]
    [InlineData(600, 300)] // more than one tile, the last ones cut
    public void A_packed_picture_looks_like_the_painted_one(int width, int height)
    {
        using var painted = Paint(width, height);
        using var pixels = painted.PeekPixels();
        using var packed = SKData.CreateCopy(PicturePacker.Pack(pixels));
        using var read = PackedPicture.Open(packed)!.ReadAll();
        using var seen = SKBitmap.FromImage(read);
        Assert.Equal((width, height), (seen.Width, seen.Height));
        int sum = 0;
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                var (was, now) = (painted.GetPixel(x, y), seen.GetPixel(x, y));
                Assert.Equal(was.Alpha, now.Alpha);
                int off = Math.Abs(was.Red - now.Red) + Math.Abs(was.Green - now.Green) + Math.Abs(was.Blue - now.Blue);
                sum += off;
            }

        Assert.InRange(sum / (width * height), 0, 3);
    }

    /// <summary>What is drawn small is unpacked small, and looks as if the whole had been made smaller.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)] // smaller than the file itself can give
    public unsafe void A_small_copy_looks_like_the_painted_one(int level)
    {
        const int Width = 601, Height = 299;
        using var painted = Paint(Width, Height);
        using var pixels = painted.PeekPixels();
        using var packed = SKData.CreateCopy(PicturePacker.Pack(pixels));
        using var copies = new TexturePixels(PackedPicture.Open(packed)!);
        var missing = new List<(TexturePixels Pixels, int Tile)>();
        Assert.Equal(level, copies.LevelFor(1 << level));
        copies.Need(Vector2.Zero, new Vector2(Width, Height), level, missing);
        foreach (var (_, tile) in missing) copies.ReadTile(tile);

        int size = 1 << level, sum = 0;
        var copy = copies.Level(level);
        for (int y = 0; y < Height / size; y++)
            for (int x = 0; x < Width / size; x++)
            {
                uint now = copy.Pixels[(y * copy.Stride) + x];
                for (int part = 0; part < 4; part++)
                {
                    int was = 0;
                    for (int i = 0; i < size * size; i++) was += pixels.GetPixelSpan()[(((y * size) + (i / size)) * pixels.RowBytes) + (((x * size) + (i % size)) * 4) + part];
                    sum += Math.Abs((was / (size * size)) - (int)(now >> (part * 8) & 255));
                }
            }

        Assert.InRange((float)sum / (Width / size * (Height / size)), 0, 4);
    }

    [Fact]
    public void A_file_that_breaks_off_is_no_picture()
    {
        using var painted = new SKBitmap(64, 64);
        painted.Erase(SKColors.Gold);
        using var pixels = painted.PeekPixels();
        byte[] packed = PicturePacker.Pack(pixels);
        foreach (int length in (int[])[0, 6, 18, packed.Length - 1])
        {
            using var part = SKData.CreateCopy(packed.AsSpan(0, length));
            Assert.Null(PackedPicture.Open(part));
        }
    }

    private static SKBitmap Paint(int width, int height)
    {
        var painted = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(painted);
        using var ink = new SKPaint { Color = SKColors.Crimson, IsAntialias = true };
        canvas.DrawCircle(width / 2f, height / 2f, height / 3f, ink);
        ink.Color = SKColors.Gold.WithAlpha(90);
        canvas.DrawRect(0, 0, width / 2f, height / 2f, ink);
        return painted;
    }
}
