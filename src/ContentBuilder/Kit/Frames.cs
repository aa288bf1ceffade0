using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>
/// Frames of hero cards and items. The colour is the hero's, the metal round it tells the rarity.
/// A frame has a window, so that the portrait lies below it on a <see cref="Ground"/> of the same colour.
/// </summary>
internal static class Frames
{
    public static readonly Tone Bronze = Tone.Of("#D98A4E");

    public static void Hero(SKCanvas c, SKRect r, Tone t, Tone metal, float radius = 20)
    {
        using var rim = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        using var frame = Shape.Box(r.Left + 6, r.Top + 6, r.Width - 12, r.Height - 12, radius - 5);
        using var window = Shape.Box(r.Left + 12, r.Top + 12, r.Width - 24, r.Height - 24, radius - 10);
        Hollow(c, window, () =>
        {
            c.Drop(rim, 4, .4f);
            c.Toy(rim, metal, 2.8f, 5);
            c.Toy(frame, t, 1.8f, 5);
        });
        c.Rim(window, t.Deep, 2.6f);
    }

    /// <summary>The highest grade wears a double gold rim with gems on its corners.</summary>
    public static void Noble(SKCanvas c, SKRect r, Tone t, float radius = 20)
    {
        Hero(c, r, t, Palette.Gold, radius);
        foreach (var (x, y) in new[] { (r.Left + 8, r.Top + 8), (r.Right - 8, r.Top + 8), (r.Left + 8, r.Bottom - 8), (r.Right - 8, r.Bottom - 8) })
        {
            using var setting = Shape.Regular(x, y, 11, 4, 3.5f);
            c.Toy(setting, Palette.Gold, 2.4f, 3);
            using var gem = Shape.Regular(x, y, 6, 4, 2);
            c.Toy(gem, t, 1.4f, 0, .9f);
        }
    }

    /// <summary>Sunbeams behind a portrait.</summary>
    public static void Ground(SKCanvas c, SKRect r, Tone t)
    {
        using (var light = Ink.Glow(r.MidX, r.Top + r.Height * .42f, r.Height * .75f, SKColors.White, t.Light, t.Base)) c.DrawRect(r, light);
        c.Inside(r, () =>
        {
            for (int i = 0; i < 12; i++)
                c.At(r.MidX, r.Top + r.Height * .45f, 1, () => c.Flat(Shape.Round(1, (0, 0), (-12, -170), (12, -170)), SKColors.White.Fade(.26f)), i * 30 + 8);
        });
    }

    /// <summary>Slot of an item: rim in the grade's metal, quiet ground.</summary>
    public static void Item(SKCanvas c, SKRect r, Tone t, float radius = 18)
    {
        using var slot = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Drop(slot, 4, .35f);
        c.Toy(slot, t, 3, 6);
        using var well = Shape.Box(r.Left + 6, r.Top + 6, r.Width - 12, r.Height - 12, radius - 5);
        c.Rim(well, t.Deep.Fade(.8f), 2.4f);
        using (var light = Ink.Glow(r.MidX, r.MidY - 4, r.Width * .62f, Ink.Mix(t.Light, SKColors.White, .72f), Ink.Mix(t.Light, SKColors.White, .35f), Ink.Mix(t.Base, t.Light, .55f))) c.DrawPath(well, light);
        c.Inside(well, () => Brush.Edge(c, well, t.Deep.Fade(.4f), 0, 3, 5));
    }

    /// <summary>Draws something with a hole in it.</summary>
    private static void Hollow(SKCanvas c, SKPath hole, Action draw)
    {
        c.Save();
        c.ClipPath(hole, SKClipOperation.Difference, true);
        draw();
        c.Restore();
    }
}
