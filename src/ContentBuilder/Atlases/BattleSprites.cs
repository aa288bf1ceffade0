using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>What only a battle shows: its signs, and the bands on which its big moments are written.</summary>
internal static class BattleSprites
{
    private static readonly (string Name, Tone Tone)[] Tones =
        [("red", Palette.Red), ("yellow", Palette.Yellow), ("green", Palette.Green), ("blue", Palette.Blue), ("purple", Palette.Purple)];

    /// <summary>An arrow that runs round: it goes by itself.</summary>
    private const string Round = "M-32,0 A32,32 0 1 1 21,24 L15,17 A23,23 0 1 0 -23,0Z M-40,1 L-15,1 L-27.5,17Z ";

    /// <summary>For what the game colours itself: dark enough that its light still shows.</summary>
    private static readonly Tone Tinted = Palette.Snow with { Base = SKColor.Parse("#D6D6E2"), Shade = SKColor.Parse("#A8A8C0") };

    public static IEnumerable<Sprite> All() =>
    [
        .. Tones.Select(static t => new Sprite($"band_{t.Name}", 80, 180, c => Band(c, t.Tone)) { Border = new(20, 0, 20, 0) }),
        UiSprites.Sliced("bar_plain", 60, 26, new Border(22, 0, 22, 0), (c, r) => Controls.Fill(c, r, Tinted)),
        UiSprites.Sliced("thin_shield", 30, 10, new Border(13, 0, 13, 0), (c, r) => Controls.Fill(c, r, Palette.Snow)),
        Sprite.Icon("battle_alarm", 60, static c => { c.Toy(Shape.Oval(0, 0, 48, 48), Palette.Cream, 5, 6); c.Toy(Shape.Oval(0, 0, 38, 38), Palette.Red, 3, 9, .3f); }),
        Sign("battle_auto", Round + "M-6,-13 L15,0 L-6,13Z"),
        Sign("battle_auto_skill", Round + "M1,-14 L5,-5 L14,-4 L8,3 L10,12 L1,8 L-8,12 L-6,3 L-12,-4 L-3,-5Z"),
        Sprite.Icon("battle_moves", 56, Moves),
        new Sprite("battle_versus", 150, 120, Versus),
        new Sprite("battle_boss", 420, 150, static c => c.Title("BOSS", 210, 75, 118, SKColors.White, Palette.Red.Line, 14, fillLow: Palette.Yellow.Base)),
        new Sprite("battle_spotlight", 360, 520, Spotlight),
        Bedding.Pillow,

        // Not with the other icons: their large atlas would have to be read in the middle of a fight.
        .. StatusIcons.All.Select(static icon => Sprite.Icon($"status_{icon.Name}", 44, icon.Paint)),
        new Sprite("result_lamp", 240, 370, static c => c.At(100, 350, 2.7f, () => Brush.WithThinLines(.5f, () => Town.Lamp(c)))) { Pivot = new(100 / 240f, 350 / 370f) },
    ];

    private static Sprite Sign(string name, string outline) => new(name, 60, 60, c => c.At(30, 30, .66f, () => Signs.Draw(c, outline, Palette.Ink.Fade(.55f))));

    /// <summary>A band of cloth from edge to edge. The gold rims keep it apart from any field.</summary>
    private static void Band(SKCanvas c, Tone t)
    {
        c.Fade(Shape.Box(0, 160, 80, 20, 0), Palette.Ink.Fade(.4f), Palette.Ink.Fade(0));
        c.Fade(Shape.Box(0, 6, 80, 156, 0), t.Shade, t.Base, t.Deep);
        c.Fade(Shape.Box(0, 18, 80, 44, 0), SKColors.White.Fade(.34f), SKColors.White.Fade(.04f));
        foreach (float y in new[] { 6f, 150f })
        {
            c.Flat(Shape.Box(0, y - 3, 80, 18, 0), Palette.Gold.Line);
            c.Fade(Shape.Box(0, y, 80, 12, 0), Palette.Gold.Light, Palette.Gold.Base, Palette.Gold.Shade);
        }
    }

    /// <summary>Two arrows that change places: a move on the board.</summary>
    public static void Moves(SKCanvas c)
    {
        foreach (bool back in new[] { false, true })
            c.At(0, 0, 1, () => c.Toy(Shape.Round(5, (-44, -30), (8, -30), (8, -46), (44, -21), (8, 4), (8, -12), (-44, -12)), back ? Palette.Blue : Palette.Yellow, 5.5f, 8), back ? 180 : 0);
    }

    /// <summary>A cone of light from above, on whoever just came in.</summary>
    private static void Spotlight(SKCanvas c)
    {
        using var cone = Shape.Round(12, (130, 0), (230, 0), (356, 470), (4, 470));
        c.Inside(cone, () => c.Fade(Shape.Box(0, 0, 360, 480, 0), SKColors.White.Fade(.15f), Palette.Sun.Fade(.55f)));
        c.Flat(Shape.Oval(180, 470, 176, 34), Palette.Sun.Fade(.75f), 3);
    }

    private static void Versus(SKCanvas c)
    {
        c.Halo(75, 60, 62, Palette.Sun, .9f);
        c.At(75, 60, .94f, () => c.Toy(Shape.Round(4, (14, -58), (-26, 6), (-4, 6), (-16, 56), (28, -12), (6, -12)), Palette.Yellow, 5, 9, .3f));
        c.Title("VS", 75, 60, 66, SKColors.White, Palette.Red.Line, 8, fillLow: Palette.Yellow.Base);
    }
}
