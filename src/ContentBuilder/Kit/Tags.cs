using ContentBuilder.Art;
using ContentBuilder.Atlases;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What hangs on goods and over shelves.</summary>
internal static class Tags
{
    public static IEnumerable<Sprite> All =>
    [
        new Sprite("seal_value", 140, 140, static c => Seal(c, Palette.Red)),
        new Sprite("seal_sale", 140, 140, static c => Seal(c, Palette.Green)),
        UiSprites.Sliced("shop_shelf", 84, 44, new Border(30, 18, 30, 24), static (c, r) => Shelf(c, r)),
        new Sprite("tavern_kettle", 320, 276, Kettle),
    ];

    private static void Seal(SKCanvas c, Tone t)
    {
        using var edge = Shape.Star(70, 68, 62, 54, 14, 5);
        c.Drop(edge, 4, .4f);
        c.Toy(edge, Palette.Gold, 3.4f, 6);
        c.Toy(Shape.Oval(70, 68, 47, 47), t, 2.6f, 9, .25f);
    }

    private static void Shelf(SKCanvas c, SKRect r)
    {
        using var board = Shape.Box(r.Left, r.Top, r.Width, r.Height, 9);
        c.Drop(board, 6, .45f);
        c.Toy(board, Palette.Wood with { Base = Palette.Wood.Light }, 3.2f, 8);
    }

    /// <summary>Where the tavern's soup simmers, over a fire of its own.</summary>
    private static void Kettle(SKCanvas c)
    {
        c.Ground(146, 246, 190, .5f);
        foreach (float turn in new[] { -8f, 8f }) c.At(160, 244, 1, () => c.Toy(Shape.Limb(-86, 0, 11, 86, 0, 11), Palette.Wood, 3), turn);
        foreach (float x in new[] { 78f, 242f }) c.Toy(Shape.Limb(x, 190, 11, x + ((x - 160) * .16f), 238, 9), Palette.Navy, 3.4f);
        c.Toy(Shape.Svg("M30,92 C6,250 314,250 290,92Z"), Palette.Navy, 3.8f, 20, .25f);
        c.Toy(Shape.Oval(160, 86, 142, 40), Palette.Navy with { Base = Palette.Navy.Light }, 3.8f, 9);
        using var soup = Shape.Oval(160, 88, 118, 27);
        c.Toy(soup, Tone.Of("#F2A03C"), 3, 9);
        c.Inside(soup, () =>
        {
            foreach (var (x, y, r) in new[] { (104f, 88f, 13f), (150f, 100f, 9f), (214f, 84f, 15f), (178f, 78f, 7f) }) c.Toy(Shape.Oval(x, y, r, r * .55f), Palette.Yellow, 2, 3, .6f);
            foreach (var (x, y) in new[] { (128f, 78f), (192f, 98f) }) c.At(x, y, .34f, () => c.Flat(Shape.Svg(Icons.Marks.Leaf), Palette.Green.Base));
        });
        foreach (float x in new[] { 24f, 296f })
        {
            c.Rim(Shape.Oval(x, 118, 14, 18), Palette.Gold.Line, 13);
            c.Rim(Shape.Oval(x, 118, 14, 18), Palette.Gold.Base, 7);
        }
        foreach (var (x, size) in new[] { (112f, .8f), (208f, .8f), (136f, 1.05f), (184f, 1.05f), (160f, 1.3f) }) Flame(c, x, size);
        using var star = Shape.Star(160, 170, 32, 16, 5, 6);
        c.Toy(star, Palette.Gold, 3, 6);
    }

    private static void Flame(SKCanvas c, float x, float size) => c.At(x, 250, size, () =>
    {
        c.Toy(Shape.Svg("M-13,0 C-20,-18 -5,-26 0,-46 C5,-32 20,-18 13,0 C8,8 -8,8 -13,0Z"), Tone.Of("#FF8A2E"), 2.4f, 5);
        c.Flat(Shape.Svg("M-6,0 C-9,-10 -2,-14 0,-24 C3,-14 9,-9 6,0 C4,4 -4,4 -6,0Z"), Palette.Yellow.Light);
    });
}
