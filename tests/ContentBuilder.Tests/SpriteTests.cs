using System.Collections.Concurrent;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Tests;

public sealed class SpriteTests
{
    /// <summary>These fill their frame on purpose.</summary>
    private static readonly string[] FullBleed = ["dimmer", "fx_sweep", "fx_line", "tavern_bg_pickup_", "shade", "tower_floor_", "tower_ground", "tower_top", "parade_pole", "expedition_view"];

    [Fact]
    public void No_picture_is_cut_off_at_its_edge()
    {
        var cut = new ConcurrentBag<string>();
        var pictures = AtlasBook.All.SelectMany(atlas => atlas.Sprites()).Where(sprite => sprite.Border.IsEmpty && !FullBleed.Any(sprite.Name.StartsWith));
        Parallel.ForEach(pictures, sprite =>
        {
            using var cutout = Cutout.Paint(sprite);
            if (TouchesEdge(cutout.Bitmap)) cut.Add(sprite.Name);
        });
        Assert.Empty(cut);
    }

    [Fact]
    public void Packed_pictures_never_overlap()
    {
        var random = new Random(5);
        var page = new Skyline(1000, 4000);
        var placed = new List<SKRectI>();
        for (int i = 0; i < 600; i++)
        {
            int width = random.Next(5, 120), height = random.Next(5, 120);
            Assert.True(page.TryPlace(width, height, out var corner));
            var rect = SKRectI.Create(corner.X, corner.Y, width, height);
            Assert.True(new SKRectI(0, 0, 1000, page.UsedHeight).Contains(rect));
            Assert.DoesNotContain(placed, other => other.IntersectsWith(rect));
            placed.Add(rect);
        }
        long used = placed.Sum(rect => (long)rect.Width * rect.Height);
        Assert.True(used > .75 * 1000 * page.UsedHeight, $"only {100 * used / 1000 / page.UsedHeight} % of the page is used");
    }

    private static bool TouchesEdge(SKBitmap bitmap)
    {
        const int Visible = 90;
        for (int x = 0; x < bitmap.Width; x++)
            if (bitmap.GetPixel(x, 0).Alpha > Visible || bitmap.GetPixel(x, bitmap.Height - 1).Alpha > Visible) return true;
        for (int y = 0; y < bitmap.Height; y++)
            if (bitmap.GetPixel(0, y).Alpha > Visible || bitmap.GetPixel(bitmap.Width - 1, y).Alpha > Visible) return true;
        return false;
    }
}
