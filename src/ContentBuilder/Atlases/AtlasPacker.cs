using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>Spreads cutouts over pages. Larger ones go first, so that small ones fill the gaps.</summary>
internal static class AtlasPacker
{
    public const int MaxPage = 4096;

    /// <summary>
    /// Pixels round each sprite that repeat its edge; small and stretched pictures would otherwise pull in their neighbours. Sprites also begin at
    /// multiples of it: a pixel of the smaller copies that windows draw from then never mixes two painted lines.
    /// </summary>
    public const int Padding = 4;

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
        long area = cutouts.Sum(cutout => (long)Room(cutout.Visible.Width) * Room(cutout.Visible.Height));
        int widest = cutouts.Max(cutout => Room(cutout.Visible.Width));
        return Math.Min(MaxPage, Math.Max(widest, (int)(Math.Sqrt(area * 1.06) + 8) & ~7));
    }

    private static Page FillPage(List<Cutout> cutouts, int width)
    {
        var skyline = new Skyline(width, MaxPage);
        var placed = new List<(Cutout, SKPointI)>();
        foreach (var cutout in cutouts)
            if (skyline.TryPlace(Room(cutout.Visible.Width), Room(cutout.Visible.Height), out var corner))
                placed.Add((cutout, new SKPointI(corner.X + Padding, corner.Y + Padding)));
        return new Page(width, skyline.UsedHeight, placed);
    }

    /// <summary>What a sprite of this length takes with its padding.</summary>
    private static int Room(int length) => RoundUp(length) + (2 * Padding);

    public static int RoundUp(int length) => (length + Padding - 1) / Padding * Padding;
}
