using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Market;
using ContentBuilder.Icons;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>The faces of the flea market's customers, and the cells in which the package shop sells currencies.</summary>
internal static class MarketSprites
{
    private static readonly (string Page, string Amount, string[] Icons)[] Cells =
    [
        ("dia_0", "100", ["dia"]), ("dia_1", "530", ["dia", "dia", "dia"]), ("dia_2", "1,100", ["dia_pile", "dia", "dia"]),
        ("dia_3", "2,300", ["dia_pile", "dia_pile", "dia_pile"]), ("dia_4", "6,000", ["chest_dia", "dia_pile", "dia_pile"]), ("dia_5", "12,500", ["chest_dia", "dia_pile", "dia_pile", "dia", "dia"]),
        ("gold_0", "10,000", ["gold_pile"]), ("gold_1", "55,000", ["gold_pile", "gold_pile", "gold_pile"]), ("gold_2", "240,000", ["chest_gold", "gold_pile", "gold_pile", "gold", "gold"]),
        ("gold_3", "4,000", ["hero_exp"]), ("gold_4", "22,000", ["hero_exp", "hero_exp", "hero_exp"]), ("gold_5", "96,000", ["chest_open", "hero_exp", "hero_exp", "hero_exp", "hero_exp"]),
    ];

    public static IEnumerable<Sprite> All()
    {
        foreach (var person in Customers.All)
        {
            yield return Sprite.Icon($"customer_li_{person.Name}", 128, c => Likeness.Face(c, person));
            yield return Sprite.Icon($"customer_si_{person.Name}", 64, c => Likeness.Face(c, person));
        }

        yield return Sprite.Icon("customer_frame", 116, static c => Ring(c, Palette.Cream, 9));
        yield return Sprite.Icon("customer_frame_vip", 116, static c =>
        {
            Ring(c, Palette.Gold, 13);
            for (int i = 0; i < 6; i++) c.At(0, 0, 1, () => c.Toy(Shape.Round(2, (0, -53), (7, -45), (0, -37), (-7, -45)), Palette.Purple, 2, 4), 30 + (i * 60));
        });
        foreach (var (page, amount, icons) in Cells)
            yield return new Sprite($"packageshop_page_{page}", 190, 206, c =>
            {
                c.At(95, 86, .9f, () => Heap.Draw(c, icons));
                c.Title(amount, 95, 170, 34, SKColors.White, Palette.Ink, 6, maxWidth: 180);
            });
        for (int height = 1; height <= 5; height++)
        {
            int crates = height;
            yield return new Sprite($"market_crates_{height}", 170, 190, c => c.At(85, 176, 1, () => ThimbleLane.Crates(c, crates))) { Pivot = new(.5f, 176 / 190f) };
        }
        yield return new Sprite("market_board", 170, 180, static c => c.At(85, 168, 1, () => ThimbleLane.Board(c))) { Pivot = new(.5f, 168 / 180f) };
        yield return new Sprite("market_covered", 320, 300, static c => c.At(160, 280, .94f, () => ThimbleLane.Covered(c))) { Pivot = new(.5f, 280 / 300f) };
        foreach (var sprite in IconSprites.OfItem("fastautoreward_customergift_10m", static c => IconBook.Paint(c, "gift"))) yield return sprite;
    }

    /// <summary>Round a customer's face.</summary>
    private static void Ring(SKCanvas c, Tone t, float width)
    {
        using var ring = Shape.Oval(0, 0, 45, 45);
        c.Rim(ring, t.Line, width);
        c.Rim(ring, t.Base, width - 4);
        c.Rim(ring, t.Light, (width - 4) * .4f);
    }
}
