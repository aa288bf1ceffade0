using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Cards that the tower draws before a battle: the rule of the floor as a picture.</summary>
internal static class MagicCard
{
    private const float Width = 260, Height = 360;

    /// <summary>Name, colour and what lies on the card.</summary>
    private static readonly (string Name, Tone Tone, string Icon)[] Cards =
    [
        ("immortal", Palette.Yellow, "heart"), ("helpless", Palette.Purple, "sleep"), ("quick_awaken", Palette.Red, "bell"), ("poison_gas", Palette.Green, "potion_green"),
        ("collapse", Palette.Stone, "ore"), ("time_bomb", Palette.Red, "boost_bomb"), ("skill_lock", Palette.Navy, "lock"), ("spa", Palette.Blue, "tea"),
        ("quick_mana", Palette.Blue, "boost_mana"), ("slow_mana", Palette.Purple, "boost_time"), ("armour", Palette.Steel, "armor_defender"), ("aura", Palette.Navy, "fire"),
        ("blossom", Palette.Green, "flower"), ("dawn", Palette.Yellow, "lamp"), ("first_aid", Palette.Red, "boost_heal"),
    ];

    public static IEnumerable<Picture> All() => Cards.Select(static card => new Picture($"FX/Stage/{card.Name}", Width, Height, c => Paint(c, card.Tone, card.Icon)) { IsCutOut = true });

    private static void Paint(SKCanvas c, Tone t, string icon)
    {
        using var card = Shape.Box(14, 12, Width - 28, Height - 32, 26);
        c.Drop(card, 6, .5f);
        c.Toy(card, Palette.Gold, 4, 9);
        using var field = Shape.Box(26, 24, Width - 52, Height - 56, 18);
        c.Toy(field, t, 3, 14);
        c.Inside(field, () =>
        {
            for (int i = 0; i < 16; i++) c.At(Width / 2, 160, 1, () => c.Flat(Shape.Round(1, (0, 0), (-22, -320), (22, -320)), SKColors.White.Fade(.14f)), i * 22.5f);
            c.Halo(Width / 2, 160, 130, t.Light, .9f);
        });
        c.Rim(Shape.Box(36, 34, Width - 72, Height - 76, 12), Palette.Gold.Light.Fade(.9f), 2.6f);
        c.Toy(Shape.Oval(Width / 2, 160, 74, 74), Palette.Cream, 3.6f, 12);
        c.At(Width / 2, 160, 1.08f, () => IconBook.Paint(c, icon));
        foreach (var (x, y) in new[] { (48f, 48f), (Width - 48, 48f), (48f, Height - 54), (Width - 48, Height - 54) })
            c.At(x, y, .2f, () => c.Toy(Marks.Star, Palette.Yellow, 9));
        var glims = Enum.GetValues<Element>();
        for (int i = 0; i < glims.Length; i++) c.At(Width / 2 + (i - 2) * 31, 282 - MathF.Abs(i - 2) * 5, .27f, () => Board.Blocks.Draw(c, glims[i]));
    }
}
