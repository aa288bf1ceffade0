using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Spreads cutouts over pages. Larger ones go first, so that small ones fill the gaps.</summary>
internal static class AtlasPacker
{
    public const int MaxPage = 4096;

    /// <summary>Pixels round each sprite that repeat its edge; stretched pictures would otherwise pull in their neighbours.</summary>
    public const int Padding = 2;

    public sealed record Page(int Width, int Height, IReadOnlyList<(Cutout Cutout, SKPointI Place)> Sprites);

    public static List<Page> Pack(IEnumerable<Cutout> cutouts)
    {
        var rest = cutouts.OrderByDescending(cutout => cutout.Visible.Height).ThenByDescending(cutout => cutout.Visible.Width)
            .ThenBy(cutout => cutout.Sprite.Name, StringComparer.Ordinal).ToList();
        var pages = new List<Page>();
        while (rest.Count > 0)
        {
            var page = FillPage(rest, WidthFor(rest));
            if (page.Sprites.Count == 0) throw new InvalidOperationException($"sprite '{rest[0].Sprite.Name}' is larger than a page; make it a picture");
            pages.Add(page);
            var placed = page.Sprites.Select(sprite => sprite.Cutout).ToHashSet();
            rest.RemoveAll(placed.Contains);
        }
        return pages;
    }

    /// <summary>The narrowest width that gives a page no higher than wide; a nearly square one wastes least.</summary>
    private static int WidthFor(List<Cutout> cutouts)
    {
        long area = cutouts.Sum(cutout => (cutout.Visible.Width + 2L * Padding) * (cutout.Visible.Height + 2 * Padding));
        int widest = cutouts.Max(cutout => cutout.Visible.Width + 2 * Padding);
        return Math.Min(MaxPage, Math.Max(widest, (int)(Math.Sqrt(area * 1.06) + 8) & ~7));
    }

    private static Page FillPage(List<Cutout> cutouts, int width)
    {
        var skyline = new Skyline(width, MaxPage);
        var placed = new List<(Cutout, SKPointI)>();
        foreach (var cutout in cutouts)
            if (skyline.TryPlace(cutout.Visible.Width + 2 * Padding, cutout.Visible.Height + 2 * Padding, out var corner))
                placed.Add((cutout, new SKPointI(corner.X + Padding, corner.Y + Padding)));
        return new Page(width, skyline.UsedHeight, placed);
    }
}
