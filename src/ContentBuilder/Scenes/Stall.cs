using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>A stall of the flea market, with the middle of its threshold at (0, 0). It is painted in layers, so that its figure can move them.</summary>
/// <param name="Name">As the stall's level row names it.</param>
/// <param name="Cloth">Of awning and tablecloth.</param>
/// <param name="Goods">Three icons. The first is also on the board above.</param>
internal sealed record Stall(string Name, Tone Cloth, string[] Goods)
{
    public const float RoofY = -232;
    public const float CounterY = -70;

    public static readonly Stall[] All =
    [
        new("stall_bakery", Tone.Of("#FF8A3C"), ["bread", "cake", "cookie"]),
        new("stall_tea", Tone.Of("#36B8A0"), ["tea", "honey", "cookie"]),
        new("stall_flower", Tone.Of("#FF7FA8"), ["flower", "vase", "flower"]),
        new("stall_yarn", Palette.Purple, ["yarn", "cloth", "yarn"]),
        new("stall_toy", Palette.Red, ["toy", "gear", "gift_green"]),
        new("stall_lamp", Palette.Navy, ["lamp", "potion_yellow", "lamp"]),
    ];

    public Picture Picture => new(Name, 320, 320, c => c.At(160, 300, .94f, () => Paint(c))) { IsCutOut = true };

    public static float PlaceOf(int ware) => (ware - 1) * 68;

    public void PaintFrame(SKCanvas c)
    {
        c.Flat(Shape.Oval(6, 0, 146, 11), Palette.Ink.Fade(.35f), 4);
        var curtain = Cloth with { Light = Cloth.Shade, Base = Ink.Mix(Cloth.Deep, Palette.Ink, .25f), Shade = Cloth.Line };
        c.Toy(Shape.Box(-108, RoofY + 20, 216, 170, 8), curtain, 3, 14);
        for (int fold = -2; fold <= 2; fold++) c.Line($"M{fold * 38},-170 Q{(fold * 38) + 5},-120 {fold * 38},-70", Cloth.Line.Fade(.55f), 4);
        foreach (float x in new[] { -114f, 114f }) c.Toy(Shape.Limb(x * .97f, RoofY + 10, 6, x, -4, 7), Palette.Wood, 3);
        Town.Bunting(c, -106, -172, 106, -172, 14);
    }

    public void PaintWare(SKCanvas c, int ware) => c.At(PlaceOf(ware), CounterY - 24, ware == 1 ? .7f : .6f, () => IconBook.Paint(c, Goods[ware]));

    public void PaintCounter(SKCanvas c)
    {
        c.Toy(Shape.Round(9, (-120, CounterY + 6), (120, CounterY + 6), (114, 0), (-114, 0)), Palette.Wood, 3.4f, 10);
        c.Line("M-106,-38 L106,-38 M-104,-19 L104,-19", Palette.Wood.Deep, 2.6f);
        c.Toy(Shape.Box(-130, CounterY, 260, 16, 7), Palette.Wood with { Base = Palette.Wood.Light }, 3.2f, 4);
        c.Toy(Shape.Svg("M-56,-70 L56,-70 L56,-36 Q37,-16 19,-34 Q0,-14 -19,-34 Q-37,-16 -56,-36Z"), Cloth, 2.8f, 6);
        c.Line("M-48,-56 L48,-56", Palette.Cream.Base, 4);
        Shops.Barrel(c, 132, 6, .9f);
    }

    public void PaintRoof(SKCanvas c)
    {
        Shops.Awning(c, -138, RoofY, 276, 58, Cloth);
        c.Toy(Shape.Oval(0, RoofY - 22, 46, 42), Palette.Wood, 3.4f, 6);
        c.Toy(Shape.Oval(0, RoofY - 22, 37, 33), Palette.Cream, 2.4f, 5);
        c.At(0, RoofY - 22, .54f, () => IconBook.Paint(c, Goods[0]));
    }

    public void Paint(SKCanvas c)
    {
        PaintFrame(c);
        PaintCounter(c);
        for (int ware = 0; ware < Goods.Length; ware++) PaintWare(c, ware);
        PaintRoof(c);
    }
}
