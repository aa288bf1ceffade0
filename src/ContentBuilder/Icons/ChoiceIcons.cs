using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>What one chooses oneself. Each box shows what is in it, and how many stars that has.</summary>
internal static class ChoiceIcons
{
    public static readonly Icon[] All =
    [
        new("choice_box", static c => Box(c, 0, Cards)),
        new("choice_book", static c => Box(c, 0, static c => Pair(c, "skillbook_attacker", "skillbook_defender"))),
        new("choice_boost", static c => Box(c, 0, static c => Pair(c, "boost_hammer", "boost_bomb"))),
        new("choice_smithy", static c => Box(c, 0, static c => Pair(c, "ingot", "ore", .76f))),
        new("choice_stone_4", static c => Box(c, 4, static c => Pair(c, "soul_stone_blue", "soul_stone_red"))),
        new("choice_stone_5", static c => Box(c, 5, static c => Pair(c, "soul_stone_blue", "soul_stone_red"))),
        new("choice_legend", static c => Box(c, 0, static c => c.At(0, -15, .74f, () => IconBook.Paint(c, "legend_piece")))),
        new("choice_hero_4", static c => Letter(c, 4, Palette.Blue, "Fern", "Bram")),
        new("choice_hero_5", static c => Letter(c, 5, Palette.Purple, "Nyx", "Pip")),
    ];

    private static void Box(SKCanvas c, int stars, Action<SKCanvas> prizes)
    {
        prizes(c);
        c.Toy(Shape.Round(8, (-42, 4), (42, 4), (36, 46), (-36, 46)), Palette.Green, 4.5f, 9);
        c.Toy(Shape.Box(-46, -2, 92, 14, 6), Palette.Green, 4, 4);
        if (stars > 0)
        {
            Row(c, stars, 28);
            return;
        }
        const string Tick = "M-11,27 L-3,35 L12,20";
        c.Line(Tick, Palette.Green.Line, 13);
        c.Line(Tick, SKColors.White, 7);
    }

    private static void Cards(SKCanvas c)
    {
        foreach (var (x, tone, turn) in new[] { (-24f, Palette.Red, -14f), (24f, Palette.Blue, 14f), (0f, Palette.Yellow, 0f) })
            c.At(x, -20, 1, () =>
            {
                c.Toy(Shape.Box(-13, -24, 26, 40, 6), tone, 3.4f, 5);
                c.At(0, -8, .36f, () => c.Flat(Marks.Star, SKColors.White));
            }, turn);
    }

    private static void Pair(SKCanvas c, string left, string right, float scale = .66f)
    {
        c.At(-19, -16, scale, () => IconBook.Paint(c, left), -10);
        c.At(19, -16, scale, () => IconBook.Paint(c, right), 10);
    }

    /// <summary>Those who could be invited look out of the letter.</summary>
    private static void Letter(SKCanvas c, int stars, Tone lining, string left, string right)
    {
        c.Toy(Shape.Round(8, (-46, 0), (0, -34), (46, 0), (46, 30), (-46, 30)), lining, 4.5f, 6);
        c.Inside(Shape.Round(0, (-56, -62), (56, -62), (56, -30), (42, -18), (42, 30), (-42, 30), (-42, -4), (-52, -18)), () =>
        {
            c.At(-18, -20, .38f, () => Likeness.FromTheFace(c, Troupe.Person(left)!), -6);
            c.At(18, -18, .38f, () => Likeness.FromTheFace(c, Troupe.Person(right)!), 6);
        });
        using (var pocket = Shape.Round(9, (-46, -2), (0, 18), (46, -2), (46, 46), (-46, 46))) c.Toy(pocket, Palette.Cream, 4.5f, 8);
        Row(c, stars, 31);
    }

    public static void Row(SKCanvas c, int count, float y)
    {
        const float Step = 17;
        for (int i = 0; i < count; i++) c.At((i - ((count - 1) / 2f)) * Step, y, .2f, () => Stars.Star(c, Palette.Yellow));
    }
}
