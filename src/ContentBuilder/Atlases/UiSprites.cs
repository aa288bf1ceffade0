using ContentBuilder.Art;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>
/// The theme's widgets. Each picture holds its own shadow: the thing itself starts 6 units from the left, right and upper edge
/// and 12 from the lower one, so that two widgets side by side keep their distance without a margin.
/// </summary>
internal static class UiSprites
{
    private static readonly (string Name, Tone Tone)[] Tones =
    [
        ("green", Palette.Green), ("blue", Palette.Blue), ("red", Palette.Red), ("yellow", Palette.Yellow), ("purple", Palette.Purple), ("cream", Palette.Cream),
    ];

    public static IEnumerable<Sprite> All() => [.. KeySprites(), .. PanelSprites(), .. ControlSprites(), .. UnitSprites.All()];

    private static IEnumerable<Sprite> KeySprites()
    {
        foreach (var (name, tone) in Tones.Append(("disabled", Palette.Off)))
        {
            yield return Sliced($"key_{name}", 84, 70, new Border(32, 30, 32, 36), (c, r) => Keys.Box(c, r, tone));
            yield return Plain($"round_{name}", 66, 70, (c, r) => Keys.Round(c, r, tone));
            if (tone == Palette.Off) continue;
            yield return Sliced($"key_{name}_pressed", 84, 70, new Border(32, 30, 32, 36), (c, r) => Keys.Box(c, r, tone, pressed: true));
            yield return Plain($"round_{name}_pressed", 66, 70, (c, r) => Keys.Round(c, r, tone, pressed: true));
        }
        foreach (var (name, outline) in Signs.All) yield return new Sprite($"sign_{name}", 40, 40, c => c.At(20, 20, .56f, () => Signs.Draw(c, outline, Palette.Ink.Fade(.55f))));
    }

    private static IEnumerable<Sprite> PanelSprites()
    {
        foreach (var (name, tone) in Tones.Append(("gold", Palette.Gold)).Append(("steel", Palette.Steel)))
        {
            yield return Sliced($"panel_{name}", 100, 100, new Border(40, 40, 40, 46), (c, r) => Panels.Board(c, r, tone));
            yield return Sliced($"card_{name}", 72, 64, new Border(28, 28, 28, 34), (c, r) => Panels.Card(c, r, tone));
            yield return Sliced($"tab_{name}", 80, 54, new Border(28, 28, 28, 4), (c, r) => Panels.Tab(c, r, tone), below: 0);
        }
        yield return Sliced("popup", 140, 140, new Border(58, 58, 58, 64), (c, r) => Panels.Popup(c, r, Palette.Gold, Palette.Blue));
        foreach (var (name, tone) in Tones.Take(5))
            yield return new Sprite($"ribbon_{name}", 200, 88, c => Panels.Ribbon(c, new SKRect(36, 6, 164, 66), tone)) { Border = new(70, 0, 70, 0) };
        yield return Sliced("inset", 64, 56, new Border(26, 26, 26, 30), (c, r) => Panels.Inset(c, r, SKColor.Parse("#F2D6A4"), SKColor.Parse("#F9E6C0"), Palette.Cream.Line.Fade(.4f)));
        yield return Sliced("well", 64, 56, new Border(26, 26, 26, 30), (c, r) => Panels.Inset(c, r, SKColor.Parse("#3D4A9E"), SKColor.Parse("#5560BE"), Palette.Ink.Fade(.6f)));
        yield return Sliced("input", 64, 56, new Border(26, 26, 26, 30), (c, r) => Input(c, r, Palette.Cream.Line.Fade(.7f)));
        yield return Sliced("input_focus", 64, 56, new Border(26, 26, 26, 30), (c, r) => Input(c, r, Palette.Blue.Base));
        yield return Sliced("glow", 84, 84, new Border(40), (c, r) => Panels.Glow(c, new SKRect(r.Left + 12, r.Top + 12, r.Right - 12, r.Bottom - 12), Palette.Yellow.Base), below: 6);
        yield return Sliced("tooltip", 64, 56, new Border(26, 26, 26, 32), (c, r) => Panels.Card(c, r, Palette.Purple with { Light = SKColor.Parse("#8C66B4"), Base = SKColor.Parse("#6A4690"), Shade = SKColor.Parse("#563878"), Deep = Palette.Ink, Line = Palette.Ink }, 18));
        yield return Sliced("bubble", 72, 64, new Border(32, 32, 32, 38), Panels.Bubble);
        yield return Sliced("talk_say", 84, 84, new Border(40, 40, 40, 46), Speech.Say);
        yield return Sprite.Icon("talk_tail", 68, Speech.Tail);
        yield return Sliced("talk_tell", 72, 72, new Border(34, 34, 34, 40), Speech.Tell);
        yield return Sprite.Icon("talk_puffs", 72, Speech.Puffs);
        yield return new Sprite("hole", 64, 64, c => Speech.Hole(c, 64, 24)) { Border = new(28) };
        yield return new Sprite("hole_window", 64, 64, c => c.Flat(Shape.Box(0, 0, 64, 64, 24), SKColors.White)) { Border = new(28) };
        foreach (var (name, tone) in Tones) yield return new Sprite($"marker_{name}", 66, 70, c => Speech.Marker(c, new SKRect(6, 6, 66, 58), tone)) { Border = new(30, 28, 4, 34) };
        yield return new Sprite("shade", 8, 96, c => c.Fade(Shape.Box(0, 0, 8, 96, 0), SKColors.White.Fade(0), SKColors.White.Fade(.12f), SKColors.White.Fade(.5f), SKColors.White.Fade(.88f), SKColors.White)) { Border = new(3, 0, 3, 0) };
        yield return Sliced("picture_rim", 72, 72, new Border(34, 34, 34, 40), Books.PictureRim);
        yield return Sprite.Icon("book_campaign", 108, c => Books.Draw(c, Palette.Red, Element.Red));
        yield return Sprite.Icon("book_special", 108, c => Books.Draw(c, Palette.Blue, Element.Yellow));
        yield return Sprite.Icon("book_advent", 108, c => Books.Draw(c, Palette.Purple, Element.Purple));
        // Stretched over the whole screen, the hint of its neighbours that a packed picture has along its edges would be seen: the edges keep their size.
        yield return new Sprite("dimmer", 12, 12, c => c.Flat(Shape.Box(0, 0, 12, 12, 0), Palette.Ink.Fade(210 / 255f))) { Border = new(4) };
    }

    private static void Input(SKCanvas c, SKRect r, SKColor rim)
    {
        Panels.Inset(c, r, SKColor.Parse("#FFF9EA"), SKColors.White, Palette.Cream.Line.Fade(.45f), 16);
        c.Rim(Shape.Box(r.Left, r.Top, r.Width, r.Height, 16), rim, 3.4f);
    }

    private static IEnumerable<Sprite> ControlSprites()
    {
        yield return Sliced("bar_track", 60, 26, new Border(22, 0, 22, 0), Controls.Track);
        yield return Sliced("thin_track", 30, 10, new Border(13, 0, 13, 0), Controls.Track);
        foreach (var (name, tone) in Tones.Take(5))
        {
            yield return Sliced($"bar_{name}", 60, 26, new Border(22, 0, 22, 0), (c, r) => Controls.Fill(c, r, tone));
            yield return Sliced($"thin_{name}", 30, 10, new Border(13, 0, 13, 0), (c, r) => Controls.Fill(c, r, tone));
            yield return Sliced($"badge_{name}", 40, 30, new Border(21, 0, 21, 0), (c, r) => Controls.Badge(c, r, tone));
            yield return Sliced($"plate_{name}", 64, 44, new Border(29, 0, 29, 0), (c, r) => Panels.Card(c, r, tone, 22));
        }
        yield return Sliced("plate_cream", 64, 44, new Border(29, 0, 29, 0), (c, r) => Panels.Card(c, r, Palette.Cream, 22));
        yield return Sliced("pill", 60, 34, new Border(24, 0, 24, 0), Controls.Pill);
        yield return Plain("switch_on", 88, 42, (c, r) => Controls.Switch(c, r, Palette.Green));
        yield return Plain("switch_off", 88, 42, (c, r) => Controls.Switch(c, r, Palette.Off));
        yield return Plain("knob", 44, 44, (c, r) => Controls.Knob(c, r.MidX, r.MidY, r.Width / 2));
        foreach (bool on in new[] { true, false })
        {
            yield return Plain(on ? "check_on" : "check_off", 42, 42, (c, r) => Controls.CheckBox(c, r, on));
            yield return Plain(on ? "radio_on" : "radio_off", 42, 42, (c, r) => Controls.Radio(c, r.MidX, r.MidY, r.Width / 2, on));
        }
        yield return Sliced("scroll_track", 14, 40, new Border(0, 14, 0, 20), (c, r) => Panels.Inset(c, r, SKColor.Parse("#E3C48E"), SKColor.Parse("#EED6A8"), Palette.Cream.Line.Fade(.4f), 7));
        yield return Sliced("scroll_thumb", 16, 48, new Border(0, 15, 0, 21), (c, r) => Panels.Card(c, r, Palette.Blue, 8, 2.4f));
        yield return Sprite.Icon("spinner", 96, Controls.Spinner);
    }

    public static Sprite Plain(string name, float width, float height, Action<SKCanvas, SKRect> paint, float below = 12) =>
        new(name, width + 12, height + 6 + below, c => paint(c, new SKRect(6, 6, 6 + width, 6 + height)));

    public static Sprite Sliced(string name, float width, float height, Border border, Action<SKCanvas, SKRect> paint, float below = 12) =>
        Plain(name, width, height, paint, below) with { Border = border };
}
