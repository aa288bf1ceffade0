using ContentBuilder.Art;
using ContentBuilder.Figures;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Portrait cards: the collection card and the small battle card share frame, backdrop and head.</summary>
internal static class HeroCard
{
    /// <summary>Coloured frame with sunbeams; the head may pop out over the upper edge, which gives depth for free.</summary>
    public static void Portrait(SKCanvas c, SKRect r, Hero h, float headScale, float headY, float popOut = 14, float radius = 20, Tone? metal = null)
    {
        var t = Palette.Of(h.Element);
        if (metal is not null)
        {
            using var rim = Shape.Box(r.Left - 6, r.Top - 6, r.Width + 12, r.Height + 12, radius + 5);
            c.Drop(rim, 6, .4f);
            c.Toy(rim, metal, 2.8f, 5);
        }
        using var frame = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        if (metal is null) c.Drop(frame, 6, .4f);
        c.Toy(frame, t, metal is null ? 3.4f : 1.6f, 7);
        using var window = Shape.Box(r.Left + 7, r.Top + 7, r.Width - 14, r.Height - 14, radius - 6);
        c.DrawPath(window, Ink.Stroke(t.Deep, 3));
        c.Inside(window, () =>
        {
            using (var back = Ink.Glow(r.MidX, r.Top + r.Height * .42f, r.Height * .75f, SKColors.White, t.Light, t.Base))
                c.DrawPath(window, back);
            for (var i = 0; i < 12; i++)
                c.At(r.MidX, r.Top + r.Height * .45f, 1, () => c.Flat(Shape.Round(1, (0, 0), (-12, -170), (12, -170)), SKColors.White.Fade(.26f)), i * 30 + 8);
        });

        if (HeroRig.Reach(h) * headScale > headY + popOut - 3)
            popOut = -7; // a hat that would be cut off stays behind the frame
        using var portal = Shape.Join(new SKPath(window), Shape.Box(r.Left + 7, r.Top - popOut, r.Width - 14, r.Height * .5f, radius - 6));
        c.Inside(portal, () =>
        {
            // White glow round the figure: a purple hero must not drown on a purple card.
            using var aura = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 0, 5, 5, SKColors.White) };
            c.SaveLayer(aura);
            c.At(r.MidX - 2, r.Top + headY, headScale, () => HeroRig.Bust(c, h));
            c.Restore();
        });
    }

    public static void Draw(SKCanvas c, SKRect r, Hero h, bool isNew = false)
    {
        var t = Palette.Of(h.Element);
        // The frame colour is the hero's; the metal round it tells the rarity.
        var metal = h.Stars switch { 5 => Palette.Gold, 4 => Palette.Steel, _ => Tone.Of("#D98A4E") };
        Portrait(c, r, h, r.Width / 154, r.Height * .42f, metal: metal);
        // Name plate closes the window at the bottom and carries the stars on its edge.
        using (var plate = Shape.Svg($"M{r.Left + 5},{r.Bottom - 46} L{r.Right - 5},{r.Bottom - 46} L{r.Right - 5},{r.Bottom - 20} Q{r.Right - 5},{r.Bottom - 5} {r.Right - 20},{r.Bottom - 5} L{r.Left + 20},{r.Bottom - 5} Q{r.Left + 5},{r.Bottom - 5} {r.Left + 5},{r.Bottom - 20}Z"))
            c.Toy(plate, t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 0, 5);
        c.Title(h.Name, r.MidX, r.Bottom - 21, 20, SKColors.White, t.Line, 2.6f, maxWidth: r.Width - 16);
        var gap = 21f;
        for (var i = 0; i < h.Stars; i++)
            c.At(r.MidX + (i - (h.Stars - 1) / 2f) * gap, r.Bottom - 47, .25f, () => Icons.Star(c));
        c.At(r.Left + 17, r.Top + 17, .34f, () => Icons.RoleMark(c, h.Role));
        c.Title("Lv " + h.Level, r.Right - 12, r.Top + 21, 17, SKColors.White, t.Line, 2.6f, SKTextAlign.Right);
        if (h.Stars == 5)
        {
            Icons.Spark(c, r.Right - 3, r.Bottom - 64, 11);
            Icons.Spark(c, r.Left + 2, r.Top + 62, 9);
        }
        if (isNew) Widgets.Badge(c, r.Right - 16, r.Top - 2, "NEW", 12);
    }

    /// <summary>Battle card: portrait, mana gauge, health line; ready = full gauge, glow and a bouncing bolt.</summary>
    public static void Battle(SKCanvas c, SKRect r, Hero h, float health, float mana)
    {
        var ready = mana >= 1;
        if (ready)
        {
            using var glow = Shape.Box(r.Left - 3, r.Top - 3, r.Width + 6, r.Height + 6, 22);
            c.DrawPath(glow, Ink.Stroke(Palette.Yellow.Base, 13, 5));
            c.DrawPath(glow, Ink.Stroke(SKColors.White, 8, 1.2f));
        }
        Portrait(c, r, h, r.Width / 158, r.Height * .415f, 10, 18);
        var t = Palette.Of(h.Element);
        using (var foot = Shape.Box(r.Left + 5, r.Bottom - 36, r.Width - 10, 31, 13))
            c.Toy(foot, t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 0, 5);
        Widgets.Bar(c, new SKRect(r.Left + 14, r.Bottom - 31, r.Right - 14, r.Bottom - 23), health, Palette.Green);
        Widgets.Bar(c, new SKRect(r.Left + 14, r.Bottom - 18, r.Right - 14, r.Bottom - 9), mana, ready ? Palette.Yellow : Palette.Blue);
        if (!ready) return;
        for (var i = 0; i < 5; i++)
            Icons.Spark(c, r.Left + 4 + i * (r.Width - 8) / 4, r.Top + (i % 2 == 0 ? 2 : -9), i % 2 == 0 ? 8 : 11);
    }
}
