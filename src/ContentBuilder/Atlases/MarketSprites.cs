using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Market;
using ContentBuilder.Icons;
using ContentBuilder.Scenes;

namespace ContentBuilder.Atlases;

/// <summary>The faces of the flea market's customers, and the cells in which the package shop sells currencies.</summary>
internal static class MarketSprites
{
    private static readonly (string Page, string[] Icons)[] Cells =
    [
        ("dia_0", ["dia"]), ("dia_1", ["dia", "dia", "dia"]), ("dia_2", ["dia_pile", "dia", "dia"]),
        ("dia_3", ["dia_pile", "dia_pile", "dia_pile"]), ("dia_4", ["chest_dia", "dia_pile", "dia_pile"]), ("dia_5", ["chest_dia", "dia_pile", "dia_pile", "dia", "dia"]),
        ("gold_0", ["gold_pile"]), ("gold_1", ["gold_pile", "gold_pile", "gold_pile"]), ("gold_2", ["chest_gold", "gold_pile", "gold_pile", "gold", "gold"]),
        ("gold_3", ["hero_exp"]), ("gold_4", ["hero_exp", "hero_exp", "hero_exp"]), ("gold_5", ["chest_open", "hero_exp", "hero_exp", "hero_exp", "hero_exp"]),
    ];

    public static IEnumerable<Sprite> All()
    {
        foreach (var person in Customers.All)
        {
            yield return Sprite.Icon($"customer_li_{person.Name}", 128, c => Likeness.Face(c, person));
            yield return Sprite.Icon($"customer_si_{person.Name}", 64, c => Likeness.Face(c, person));
        }

        foreach (var (page, icons) in Cells)
            yield return new Sprite($"packageshop_page_{page}", 180, 170, c => c.At(90, 85, .85f, () => Heap.Draw(c, icons)));
        foreach (var sprite in IconSprites.OfItem("fastautoreward_customergift_10m", static c => IconBook.Paint(c, "gift"))) yield return sprite;
    }
}
