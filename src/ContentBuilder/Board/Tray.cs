using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>The board itself: golden frame, dark well and one cup for each cell.</summary>
internal static class Tray
{
    public static void Frame(SKCanvas c, SKRect r)
    {
        using var tray = Shape.Box(r.Left, r.Top, r.Width, r.Height, 26);
        c.Drop(tray, 3, .35f);
        c.Toy(tray, Palette.Gold, 3.5f, 6);
        using var well = Shape.Box(r.Left + 7, r.Top + 7, r.Width - 14, r.Height - 14, 20);
        c.Fade(well, SKColor.Parse("#4350A6"), SKColor.Parse("#4F5BB6"));
        c.Rim(well, Palette.Gold.Line, 2.4f);
        c.Inside(well, () => Brush.Edge(c, well, Palette.Ink.Fade(.6f), 0, 6, 7));
    }

    public static void Cell(SKCanvas c, bool light)
    {
        using var cup = Shape.Box(-46, -46, 92, 92, 18);
        c.Flat(cup, SKColor.Parse(light ? "#7280DA" : "#6170CC").Fade(.8f));
        c.Inside(cup, () => Brush.Edge(c, cup, Palette.Navy.Line.Fade(.35f), 0, 4, 4));
    }

    /// <summary>A cell that does not belong to the board: a hole through the tray, with a golden lip and nothing below but the dark.</summary>
    public static void Hole(SKCanvas c)
    {
        using var lip = Shape.Box(-46.5f, -46.5f, 93, 93, 18);
        c.Toy(lip, Palette.Gold, 2.4f, 4);
        using var shaft = Shape.Box(-41, -41, 82, 82, 13);
        c.Fade(shaft, SKColor.Parse("#2E1C4A"), SKColor.Parse("#4A2A5E"));
        c.Rim(shaft, Palette.Gold.Line, 2.4f);
        c.Inside(shaft, () => Brush.Edge(c, shaft, SKColor.Parse("#1E1236").Fade(.9f), 0, 12, 14));
    }

    /// <summary>Found match: the cells light up below the sweets before they burst.</summary>
    public static void Lit(SKCanvas c, SKRect r)
    {
        using var lit = Shape.Box(r.Left, r.Top, r.Width, r.Height, 22);
        c.Rim(lit, Palette.Yellow.Base, 14, 7);
        c.Fade(lit, SKColor.Parse("#FFF9C8"), SKColor.Parse("#FFD86A"));
        c.Rim(lit, SKColors.White, 4);
    }

    /// <summary>Cat's paw that shows the player a good move.</summary>
    public static void Paw(SKCanvas c)
    {
        var fur = Tone.Of("#FFF3E2") with { Line = SKColor.Parse("#8A4A3A") };
        var pad = Tone.Of("#FF8FA8");
        using var arm = Shape.Svg("M-19,6 C-22,26 -22,40 -20,52 C-8,57 8,57 20,52 C22,40 22,26 19,6Z");
        using var paw = Shape.Svg("M0,-47 C10,-50 17,-44 18,-37 C30,-40 37,-30 34,-20 C44,6 24,24 0,24 C-24,24 -44,6 -34,-20 C-37,-30 -30,-40 -18,-37 C-17,-44 -10,-50 0,-47Z");
        using var whole = Shape.Join(new SKPath(arm), new SKPath(paw));
        c.Drop(whole, 5, .4f);
        c.Toy(whole, fur, 4, 12);
        c.Line("M-18,44 L18,44", Tone.Of("#FFB25A").Base, 9);
        c.Toy(Shape.Svg("M0,-10 C10,-10 18,-2 16,6 C14,13 6,10 0,10 C-6,10 -14,13 -16,6 C-18,-2 -10,-10 0,-10Z"), pad, 2.2f, 4);
        foreach (var (x, y) in new[] { (-23f, -19f), (-8f, -31f), (8f, -31f), (23f, -19f) }) c.Toy(Shape.Oval(x, y, 5.4f, 7), pad, 2, 3);
    }
}
