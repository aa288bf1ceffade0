using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Boards, sheets and rows: the calm ground that texts and pictures stand on.</summary>
internal static class Panels
{
    private static readonly SKColor SheetTop = SKColor.Parse("#FFFBEE"), SheetLow = SKColor.Parse("#FFEFCB");

    /// <summary>Cream board with a thick rounded rim. The sheet is quieter than the rim, so that texts win.</summary>
    public static void Board(SKCanvas c, SKRect r, Tone rim, float radius = 28)
    {
        using var outer = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Drop(outer, 4.5f, .5f);
        c.Toy(outer, rim, 3.5f, 7);
        Sheet(c, new SKRect(r.Left + 8, r.Top + 8, r.Right - 8, r.Bottom - 8), rim, radius - 8);
    }

    /// <summary>The board of a popup: a double rim with a stud in every corner, so that it stands above everything else.</summary>
    public static void Popup(SKCanvas c, SKRect r, Tone rim, Tone inlay)
    {
        using var outer = Shape.Box(r.Left, r.Top, r.Width, r.Height, 34);
        c.Drop(outer, 4.5f, .6f);
        c.Toy(outer, rim, 3.8f, 7);
        using var groove = Shape.Box(r.Left + 7, r.Top + 7, r.Width - 14, r.Height - 14, 28);
        c.Toy(groove, inlay, 2.2f, 4);
        foreach (var (x, y) in new[] { (r.Left + 13, r.Top + 13), (r.Right - 13, r.Top + 13), (r.Left + 13, r.Bottom - 13), (r.Right - 13, r.Bottom - 13) })
            c.Toy(Shape.Oval(x, y, 9, 9), rim, 2.4f, 4, .5f);
        Sheet(c, new SKRect(r.Left + 14, r.Top + 14, r.Right - 14, r.Bottom - 14), inlay, 22);
    }

    private static void Sheet(SKCanvas c, SKRect r, Tone rim, float radius)
    {
        using var sheet = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Rim(sheet, rim.Deep.Fade(.6f), 3);
        c.Fade(sheet, SheetTop, SheetLow);
        c.Inside(sheet, () => Brush.Edge(c, sheet, Palette.Cream.Deep.Fade(.45f), 0, 3, 5));
    }

    /// <summary>Raised card on a board: a row, a tile, a text plate.</summary>
    public static void Card(SKCanvas c, SKRect r, Tone t, float radius = 20, float line = 3)
    {
        using var card = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Drop(card, 4, .32f);
        c.Toy(card, t, line, 6);
    }

    /// <summary>A chosen card glows from behind.</summary>
    public static void Glow(SKCanvas c, SKRect r, SKColor color, float radius = 22)
    {
        using var frame = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Rim(frame, color, 12, 4);
        c.Rim(frame, Palette.Sun, 8, 1.2f);
        c.Rim(frame, SKColors.White, 3.4f);
    }

    /// <summary>Pressed into the board: a place for numbers, lists, empty slots.</summary>
    public static void Inset(SKCanvas c, SKRect r, SKColor top, SKColor low, SKColor shadow, float radius = 18)
    {
        using var hollow = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Fade(hollow, top, low);
        c.Inside(hollow, () =>
        {
            Brush.Edge(c, hollow, shadow, 0, 4, 4);
            Brush.Edge(c, hollow, SKColors.White.Fade(.5f), 0, -1.6f, .8f);
        });
    }

    /// <summary>Title ribbon that overlaps a board's upper edge. Its tails hang behind the band.</summary>
    public static void Ribbon(SKCanvas c, SKRect band, Tone t)
    {
        var tail = t with { Light = t.Base, Base = t.Shade, Shade = t.Deep };
        foreach (float s in new[] { -1f, 1f })
        {
            float x = s < 0 ? band.Left : band.Right;
            using var flag = Shape.Round(5, (x - s * 22, band.Top + 14), (x + s * 30, band.Top + 14), (x + s * 15, band.MidY + 12), (x + s * 30, band.Bottom + 12), (x - s * 22, band.Bottom + 12));
            c.Toy(flag, tail, 3, 6);
            using var fold = Shape.Round(2, (x - s * 22, band.Bottom - 4), (x, band.Bottom - 4), (x - s * 22, band.Bottom + 12));
            c.Flat(fold, t.Line.Fade(.75f));
        }
        using var cloth = Shape.Box(band.Left, band.Top, band.Width, band.Height, 15);
        c.Drop(cloth, 4, .4f);
        c.Toy(cloth, t, 3.4f, 9);
        using var seam = Shape.Box(band.Left + 7, band.Top + 6, band.Width - 14, band.Height - 12, 10);
        c.Fade(Shape.Box(band.Left + 8, band.Top + 5, band.Width - 16, band.Height * .36f, 10), SKColors.White.Fade(.42f), SKColors.White.Fade(.08f));
        c.Rim(seam, t.Light.Fade(.45f), 1.6f);
    }

    /// <summary>Folder tab: round above, open below where it grows out of its page.</summary>
    public static void Tab(SKCanvas c, SKRect r, Tone t, float radius = 18)
    {
        using var tab = Shape.Svg($"M{r.Left},{r.Bottom + 12} L{r.Left},{r.Top + radius} Q{r.Left},{r.Top} {r.Left + radius},{r.Top} L{r.Right - radius},{r.Top} Q{r.Right},{r.Top} {r.Right},{r.Top + radius} L{r.Right},{r.Bottom + 12}Z");
        c.Inside(new SKRect(0, 0, r.Right + 20, r.Bottom), () => c.Toy(tab, t, 3, 6));
    }

    /// <summary>Speech bubble without its tail, which the layout puts where the speaker stands.</summary>
    public static void Bubble(SKCanvas c, SKRect r)
    {
        using var bubble = Shape.Box(r.Left, r.Top, r.Width, r.Height, 26);
        c.Drop(bubble, 4, .35f);
        c.Toy(bubble, Palette.Snow with { Shade = SKColor.Parse("#F1F1FF"), Deep = SKColor.Parse("#D6DCFA"), Line = Palette.Ink }, 3.2f, 7);
    }
}
