using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Everything a finger touches. Anatomy of a key: shadow, lip, face, gloss, label. Pressing hides the lip.</summary>
internal static class Widgets
{
    private const float Lip = 7;

    public static Tone ToneOf(Kind k) => k switch
    {
        Kind.Primary => Palette.Green,
        Kind.Secondary => Palette.Blue,
        Kind.Danger => Palette.Red,
        _ => Palette.Cream,
    };

    /// <summary>The raised key under every button; returns the middle of its face so that callers can put signs there.</summary>
    public static SKPoint Key(SKCanvas c, SKRect r, Tone t, State state = State.Normal, float radius = 0)
    {
        if (state == State.Disabled) t = Palette.Off;
        if (radius <= 0) radius = MathF.Min(r.Height * .36f, 26);
        var sink = state == State.Pressed ? Lip - 2 : 0;
        using var whole = Shape.Box(r.Left, r.Top + sink, r.Width, r.Height - sink, radius);
        if (state != State.Disabled) c.Drop(whole, state == State.Pressed ? 2.5f : 5, .45f);
        c.DrawPath(whole, Ink.Stroke(t.Line, 6));
        c.Flat(whole, t.Deep);
        var face = new SKRect(r.Left, r.Top + sink, r.Right, r.Bottom - (state == State.Pressed ? 2 : Lip));
        using var top = Shape.Box(face.Left, face.Top, face.Width, face.Height, radius);
        c.Toy(top, state == State.Pressed ? t with { Light = t.Base, Base = t.Shade, Shade = t.Deep } : t, 0, MathF.Min(face.Height * .16f, 10));
        if (state != State.Disabled)
        {
            using var shine = Shape.Box(face.Left + 7, face.Top + 4.5f, face.Width - 14, face.Height * .36f, radius * .7f);
            using var glaze = Ink.Down(shine.Bounds, SKColors.White.Fade(state == State.Pressed ? .18f : .5f), SKColors.White.Fade(.06f));
            c.DrawPath(shine, glaze);
        }
        return new SKPoint(face.MidX, face.MidY);
    }

    public static void Button(SKCanvas c, SKRect r, string text, Kind kind, State state = State.Normal, float size = 0)
    {
        var t = ToneOf(kind);
        var mid = Key(c, r, t, state);
        if (size <= 0) size = r.Height * .4f;
        if (state == State.Disabled) c.Text(text, mid.X, mid.Y, size, Palette.Off.Line, maxWidth: r.Width - 24);
        else if (kind == Kind.Plain) c.Text(text, mid.X, mid.Y, size, Palette.TextBrown, maxWidth: r.Width - 24);
        else c.Title(text, mid.X, mid.Y, size, SKColors.White, t.Line, size * .12f, maxWidth: r.Width - 24);
    }

    public static void IconButton(SKCanvas c, float x, float y, float size, Tone t, Action<SKCanvas> icon, float iconScale = .5f, State state = State.Normal)
    {
        var mid = Key(c, new SKRect(x - size / 2, y - size / 2, x + size / 2, y + size / 2 + 3), t, state, size * .32f);
        c.At(mid.X, mid.Y, size / 100 * iconScale / .5f, () => icon(c));
    }

    /// <summary>Cream board with a thick rounded rim. The inner sheet is quieter, so text sits on calm ground.</summary>
    public static void Panel(SKCanvas c, SKRect r, float radius = 28, Tone? rim = null)
    {
        rim ??= Palette.Gold;
        using var outer = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        c.Drop(outer, 8, .45f);
        c.Toy(outer, rim, 3.5f, 7);
        using var inner = Shape.Box(r.Left + 8, r.Top + 8, r.Width - 16, r.Height - 16, radius - 8);
        c.DrawPath(inner, Ink.Stroke(rim.Deep.Fade(.6f), 3));
        using var sheet = Ink.Down(inner.Bounds, SKColor.Parse("#FFFBEE"), SKColor.Parse("#FFEFCB"));
        c.DrawPath(inner, sheet);
        c.Inside(inner, () => Brush.Edge(c, inner, Palette.Cream.Deep.Fade(.45f), 0, 3, 5));
    }

    /// <summary>Title ribbon that overlaps a panel's upper edge.</summary>
    public static void Ribbon(SKCanvas c, float x, float y, float width, string text, Tone t, float height = 62)
    {
        var (w, h) = (width / 2, height / 2);
        foreach (var s in new[] { -1f, 1f })
        {
            using var tail = Shape.Round(5, (x + s * (w - 20), y - h + 14), (x + s * (w + 30), y - h + 14), (x + s * (w + 14), y + 10), (x + s * (w + 30), y + h + 12), (x + s * (w - 20), y + h + 12));
            c.Toy(tail, t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 3, 6);
        }
        using var band = Shape.Box(x - w, y - h, width, height, 16);
        c.Drop(band, 4, .4f);
        c.Toy(band, t, 3.4f, 9);
        c.Flat(Shape.Box(x - w + 8, y - h + 5, width - 16, height * .34f, 10), SKColors.White.Fade(.25f));
        c.Title(text, x, y - 1, height * .5f, SKColors.White, t.Line, maxWidth: width - 30);
    }

    public static void Bar(SKCanvas c, SKRect r, float value, Tone t, string? text = null)
    {
        var radius = r.Height / 2;
        using var track = Shape.Box(r.Left, r.Top, r.Width, r.Height, radius);
        var edge = MathF.Max(1.6f, r.Height * .14f);
        c.DrawPath(track, Ink.Stroke(Palette.Ink, edge * 2));
        c.Flat(track, SKColor.Parse("#6A4C86"));
        var w = MathF.Max(r.Height, r.Width * value);
        if (value > 0)
        {
            c.Inside(track, () =>
            {
                using var fill = Shape.Box(r.Left, r.Top, w, r.Height, radius);
                c.Toy(fill, t, 0, r.Height * .3f);
                c.Flat(Shape.Box(r.Left + radius * .6f, r.Top + r.Height * .16f, w - radius * 1.2f, r.Height * .24f, r.Height * .12f), SKColors.White.Fade(.6f));
            });
        }
        if (text is not null)
            c.Title(text, r.MidX, r.MidY, r.Height * .72f, SKColors.White, Palette.Ink, r.Height * .1f);
    }

    public static void Badge(SKCanvas c, float x, float y, string text, float r = 15)
    {
        var w = MathF.Max(r * 2, Lettering.Width(text, r * 1.25f) + r * .9f);
        using var dot = Shape.Box(x - w / 2, y - r, w, r * 2, r);
        c.Drop(dot, 2.5f, .4f);
        c.DrawPath(dot, Ink.Stroke(SKColors.White, r * .42f));
        c.Toy(dot, Palette.Red, 0, r * .4f);
        c.Text(text, x, y, r * 1.25f, SKColors.White);
    }

    /// <summary>Currency read-out: icon over the left end, number, small plus key at the right end.</summary>
    public static void Pill(SKCanvas c, float x, float y, float width, string text, Action<SKCanvas> icon, bool plus = true)
    {
        using var pill = Shape.Box(x, y - 17, width, 34, 17);
        c.Drop(pill, 3, .3f);
        c.DrawPath(pill, Ink.Stroke(Palette.Ink.Fade(.9f), 5));
        using (var dark = Ink.Down(pill.Bounds, SKColor.Parse("#5A3C78"), SKColor.Parse("#7C5AA0")))
            c.DrawPath(pill, dark);
        c.Title(text, x + (width + (plus ? 4 : 22)) / 2, y, 19, SKColors.White, Palette.Ink, 1.6f, maxWidth: width - (plus ? 66 : 40));
        c.At(x + 6, y - 1, .46f, () => icon(c));
        if (plus) IconButton(c, x + width - 14, y - 1, 30, Palette.Green, k => Icons.Plus(k, Palette.Green), .52f);
    }

    public static void Toggle(SKCanvas c, float x, float y, bool on)
    {
        var t = on ? Palette.Green : Palette.Off;
        using var track = Shape.Box(x, y - 22, 92, 44, 22);
        c.DrawPath(track, Ink.Stroke(t.Line, 6));
        c.Flat(track, t.Shade);
        c.Inside(track, () => Brush.Edge(c, track, t.Line.Fade(.6f), 0, 5, 4));
        c.Text(on ? "ON" : "OFF", on ? x + 25 : x + 67, y + 1, on ? 17 : 15.5f, SKColors.White);
        Knob(c, on ? x + 69 : x + 23, y, 23);
    }

    public static void Slider(SKCanvas c, float x, float y, float width, float value, Tone t)
    {
        Bar(c, new SKRect(x, y - 10, x + width, y + 10), value, t);
        Knob(c, x + width * value, y, 20);
    }

    private static void Knob(SKCanvas c, float x, float y, float r)
    {
        using var knob = Shape.Oval(x, y, r, r);
        c.Drop(knob, 4, .45f);
        c.Toy(knob, Palette.Cream, 3.2f, r * .4f, .8f);
    }

    /// <summary>Row of folder tabs; the chosen one is raised, cream and larger.</summary>
    public static void Tabs(SKCanvas c, float x, float y, float width, float height, int active, params string[] names)
    {
        var w = width / names.Length;
        for (var i = 0; i < names.Length; i++)
        {
            var on = i == active;
            var r = new SKRect(x + i * w + 3, y + (on ? 0 : 8), x + (i + 1) * w - 3, y + height);
            using var tab = Shape.Svg($"M{r.Left},{r.Bottom} L{r.Left},{r.Top + 18} Q{r.Left},{r.Top} {r.Left + 18},{r.Top} L{r.Right - 18},{r.Top} Q{r.Right},{r.Top} {r.Right},{r.Top + 18} L{r.Right},{r.Bottom}Z");
            c.Toy(tab, on ? Palette.Cream : Palette.Blue, 3, 6);
            if (on) c.Text(names[i], r.MidX, r.MidY, height * .36f, Palette.TextBrown, maxWidth: w - 22);
            else c.Title(names[i], r.MidX, r.MidY, height * .34f, SKColors.White, Palette.Blue.Line, 2, maxWidth: w - 22);
        }
    }

    public static readonly (string Name, Action<SKCanvas> Icon)[] Places =
        [("Town", Icons.Town), ("Heroes", Icons.Heroes), ("Campaign", Icons.Campaign), ("Guild", Icons.Guild), ("Shop", Icons.Shop)];

    /// <summary>The five places at the foot of the screen. The open one grows out of the bar.</summary>
    public static void Dock(SKCanvas c, float y, int active, params string?[] badges)
    {
        using (var bar = Shape.Box(-20, y, 760, 200, 30))
        {
            c.Drop(bar, -6, .3f);
            c.Toy(bar, Palette.Blue, 4, 9);
        }
        for (var i = 0; i < 5; i++)
        {
            var (x, on) = (72 + i * 144f, i == active);
            if (on)
            {
                using var seat = Shape.Box(x - 70, y - 20, 140, 190, 26);
                c.Drop(seat, 3, .4f);
                c.Toy(seat, Palette.Cream, 4, 9);
                c.Halo(x, y + 34, 56, Palette.Yellow.Base, .55f);
            }
            else if (i != active - 1 && i < 4) c.Line($"M{x + 72},{y + 24} L{x + 72},{y + 92}", Palette.Blue.Deep.Fade(.45f), 3);
            c.At(x, y + (on ? 26 : 42), on ? .84f : .62f, () => Places[i].Icon(c));
            if (on) c.Text(Places[i].Name, x, y + 90, 23, Palette.TextBrown);
            else c.Title(Places[i].Name, x, y + 92, 19, SKColors.White, Palette.Blue.Line, 2.4f);
            if (i < badges.Length && badges[i] is { } b) Badge(c, x + 34, y + (on ? -4 : 16), b, 14);
        }
    }
}
