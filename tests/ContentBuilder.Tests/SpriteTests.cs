using System.Collections.Concurrent;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Tests;

public sealed class SpriteTests
{
    /// <summary>These fill their frame on purpose.</summary>
    private static readonly string[] FullBleed = ["dimmer", "fx_sweep", "fx_line", "fx_curtain", "tavern_bg_pickup_", "shade", "tower_floor_", "tower_ground", "tower_top", "parade_pole", "expedition_view"];

    [Fact]
    public void No_picture_is_cut_off_at_its_edge()
    {
        var cut = new ConcurrentBag<string>();
        var pictures = AtlasBook.All.SelectMany(atlas => atlas.Sprites()).Where(sprite => sprite.Border.IsEmpty && !FullBleed.Any(sprite.Name.StartsWith));
        Parallel.ForEach(pictures, sprite =>
        {
            using var cutout = Cutout.Paint(sprite);
            if (TouchesEdge(cutout)) cut.Add(sprite.Name);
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

    private static bool TouchesEdge(Cutout cutout)
    {
        var (bitmap, place) = (cutout.Bitmap, cutout.Visible);
        var columns = Enumerable.Range(0, bitmap.Width);
        var rows = Enumerable.Range(0, bitmap.Height);
        return (place.Top == 0 && columns.Any(x => IsSeen(x, 0))) || (place.Bottom == cutout.Size.Height && columns.Any(x => IsSeen(x, bitmap.Height - 1)))
            || (place.Left == 0 && rows.Any(y => IsSeen(0, y))) || (place.Right == cutout.Size.Width && rows.Any(y => IsSeen(bitmap.Width - 1, y)));

        bool IsSeen(int x, int y) => bitmap.GetPixel(x, y).Alpha > 90;
    }
}
