using ContentBuilder.Art;
using ContentBuilder.Kit;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>The small pictures of the Moth Parade's screens.</summary>
internal static class AdventSprites
{
    private static readonly (string Name, string Icon)[] Operations = [("spring", "foot_bath"), ("breeze", "pinwheel"), ("fog", "fog"), ("mood", "storm")];

    private static readonly (int Quest, string Icon)[] Clues = [(101, "moth_dust"), (102, "scarf"), (103, "invitation"), (201, "slipper"), (202, "cart"), (203, "snuffer")];

    public static IEnumerable<Sprite> All() =>
    [
        .. Operations.Select(static operation => Sprite.Icon($"advent_op_{operation.Name}", 120, c => c.Thing(operation.Icon, 0, 0))),
        .. Clues.Select(static clue => new Sprite($"advent_diary_{clue.Quest}", 200, 140, c => Sketch(c, clue.Icon))),
        .. Parade.All.SelectMany(Of),
        Sign("coin", Palette.Red, "ancient_coin", "gift"),
        Sprite.Icon("advent_stage_u152", 160, static c => Cast.Face(c, "Madame Moth")),
        Sprite.Icon("advent_stage_u155", 160, static c => Cast.Face(c, "Old Hush")),
    ];

    private static IEnumerable<Sprite> Of(Parade parade) =>
    [
        Sprite.Icon($"advent_symbol_{parade.Name}", 80, c => c.Thing(parade.Symbol, 0, 0)),
        Tab($"advent_shop_btn_{parade.Name}", parade.Cloth, parade.Symbol, .58f),
        Tab($"advent_shop_btn_{parade.Name}_c", Palette.Cream, parade.Symbol, .7f),
        Sign(parade.Name, parade.Cloth, parade.Symbol, parade.Ornament),
    ];

    /// <summary>A slip of paper, pinned into the diary.</summary>
    private static void Sketch(SKCanvas c, string icon) => c.At(100, 70, 1, () =>
    {
        Panels.Card(c, new SKRect(-88, -58, 88, 56), Palette.Cream, 8, 2.4f);
        c.Thing(icon, 0, 1, .98f);
        c.Toy(Shape.Oval(-72, -50, 7, 7), Palette.Red, 2.2f, 0, .8f);
    }, -2);

    private static Sprite Tab(string name, Tone tone, string icon, float size) => new(name, 96, 96, c =>
    {
        Panels.Card(c, new SKRect(6, 6, 90, 84), tone, 18);
        c.Thing(icon, 48, 45, size);
    });

    private static Sprite Sign(string name, Tone tone, string middle, string beside) => new($"advent_shop_title_{name}", 320, 120, c =>
    {
        c.Line("M80,6 L80,24 M240,6 L240,24", Palette.Wood.Line, 6);
        Panels.Card(c, new SKRect(10, 20, 310, 108), Palette.Gold, 20, 3.4f);
        Panels.Card(c, new SKRect(20, 28, 300, 98), tone, 14, 2.4f);
        foreach (int side in new[] { -1, 1 }) c.Thing(beside, 160 + (side * 94), 64, .54f, side * 10);
        c.Shining(middle, 160, 60, .66f);
    });
}
