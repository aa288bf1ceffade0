using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Bars, switches, boxes and marks.</summary>
internal static class Controls
{
    private static readonly SKColor Hollow = SKColor.Parse("#6A4C86"), HollowTop = SKColor.Parse("#553A70");

    /// <summary>The dark groove of a bar or slider.</summary>
    public static void Track(SKCanvas c, SKRect r)
    {
        float edge = MathF.Max(1.6f, r.Height * .13f);
        using var track = Shape.Box(r.Left, r.Top, r.Width, r.Height, r.Height / 2);
        c.Rim(track, Palette.Ink, edge * 2);
        c.Fade(track, HollowTop, Hollow);
    }

    /// <summary>The coloured content of a bar, with one light line on top.</summary>
    public static void Fill(SKCanvas c, SKRect r, Tone t)
    {
        using var fill = Shape.Box(r.Left, r.Top, r.Width, r.Height, r.Height / 2);
        c.Toy(fill, t, 0, r.Height * .3f);
        c.Flat(Shape.Box(r.Left + r.Height * .32f, r.Top + r.Height * .15f, r.Width - r.Height * .64f, r.Height * .24f, r.Height * .12f), SKColors.White.Fade(.62f));
    }

    /// <summary>Dark plate for amounts of money.</summary>
    public static void Pill(SKCanvas c, SKRect r)
    {
        using var pill = Shape.Box(r.Left, r.Top, r.Width, r.Height, r.Height / 2);
        c.Drop(pill, 3, .3f);
        c.Rim(pill, Palette.Ink.Fade(.9f), 5);
        c.Fade(pill, SKColor.Parse("#5A3C78"), SKColor.Parse("#7C5AA0"));
    }

    public static void Badge(SKCanvas c, SKRect r, Tone t)
    {
        using var badge = Shape.Box(r.Left, r.Top, r.Width, r.Height, r.Height / 2);
        c.Drop(badge, 2.5f, .4f);
        c.Rim(badge, SKColors.White, r.Height * .21f);
        c.Toy(badge, t, 0, r.Height * .2f);
        c.Fade(Shape.Box(r.Left + r.Height * .22f, r.Top + r.Height * .09f, r.Width - r.Height * .44f, r.Height * .34f, r.Height * .17f), SKColors.White.Fade(.5f), SKColors.White.Fade(.08f));
    }

    /// <summary>The groove of a switch; its knob is a sprite of its own, so that it can slide.</summary>
    public static void Switch(SKCanvas c, SKRect r, Tone t)
    {
        using var track = Shape.Box(r.Left, r.Top, r.Width, r.Height, r.Height / 2);
        c.Rim(track, t.Line, 6);
        c.Fade(track, t.Deep, t.Base);
        c.Inside(track, () => Brush.Edge(c, track, t.Line.Fade(.6f), 0, 5, 4));
    }

    public static void Knob(SKCanvas c, float x, float y, float r)
    {
        using var knob = Shape.Oval(x, y, r, r);
        c.Drop(knob, 4, .45f);
        c.Toy(knob, Palette.Cream, 3.2f, r * .4f, .8f);
    }

    public static void CheckBox(SKCanvas c, SKRect r, bool on)
    {
        var t = on ? Palette.Green : Palette.Cream;
        using var box = Shape.Box(r.Left, r.Top, r.Width, r.Height, 12);
        c.Drop(box, 2.5f, .3f);
        c.Toy(box, t, 3.2f, 6);
        if (!on) Panels.Inset(c, new SKRect(r.Left + 6, r.Top + 6, r.Right - 6, r.Bottom - 6), SKColor.Parse("#EBCF9C"), SKColor.Parse("#F6E2BC"), Palette.Cream.Line.Fade(.5f), 8);
        else c.At(r.MidX, r.MidY, r.Width / 72, () => Signs.Draw(c, Signs.Tick, t.Deep));
    }

    public static void Radio(SKCanvas c, float x, float y, float r, bool on)
    {
        using var ring = Shape.Oval(x, y, r, r);
        c.Drop(ring, 2.5f, .3f);
        c.Toy(ring, Palette.Cream, 3.2f, 6);
        using var well = Shape.Oval(x, y, r * .66f, r * .66f);
        c.Fade(well, SKColor.Parse("#E3C48E"), SKColor.Parse("#F6E2BC"));
        c.Inside(well, () => Brush.Edge(c, well, Palette.Cream.Line.Fade(.5f), 0, 3, 3));
        if (on) c.Toy(Shape.Oval(x, y, r * .48f, r * .48f), Palette.Green, 2.4f, 0, .7f);
    }

    /// <summary>Five sweets run in a circle; the game only has to turn the picture.</summary>
    public static void Spinner(SKCanvas c)
    {
        Element[] order = [Element.Red, Element.Yellow, Element.Green, Element.Blue, Element.Purple];
        for (int i = 0; i < order.Length; i++)
        {
            float angle = (i * 72 - 90) * MathF.PI / 180, size = 13.5f - i * 1.5f;
            using var ball = Shape.Oval(MathF.Cos(angle) * 31, MathF.Sin(angle) * 31, size, size);
            c.Drop(ball, 2.4f, .3f);
            c.Toy(ball, Palette.Of(order[i]), 2.8f, 0, .7f);
        }
    }
}
