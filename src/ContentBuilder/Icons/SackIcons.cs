using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Money in sacks, and what the flea market brings in some hours: whatever has its clock is paid by time.</summary>
internal static class SackIcons
{
    private static readonly Tone Linen = Tone.Of("#E3A35E");

    public static readonly Icon[] All =
    [
        new("gold_pouch", static c => c.At(5, 0, 1, () => Sack(c))),
        new("gold_sack", OpenSack),
        new("auto_reward", static c => InTime(c, Sack)),
        new("auto_gold", static c => InTime(c, static c => IconBook.Paint(c, "gold_pile"))),
        new("auto_exp", static c => InTime(c, static c => IconBook.Paint(c, "hero_exp"))),
        new("auto_soul", static c => InTime(c, static c => IconBook.Paint(c, "potion_purple"))),
        new("auto_gift", static c => InTime(c, static c => IconBook.Paint(c, "gift"))),
    ];

    private static void Sack(SKCanvas c)
    {
        using (var sack = Shape.Svg("M-14,-24 C-44,-8 -48,22 -38,40 C-30,48 20,48 28,40 C38,22 30,-8 6,-24Z")) c.Toy(sack, Linen, 4.5f, 11);
        using (var neck = Shape.Round(5, (-22, -44), (14, -44), (8, -22), (-16, -22))) c.Toy(neck, Linen, 4, 5);
        c.Line("M-18,-23 L10,-23", Palette.Red.Line, 11);
        c.Line("M-18,-23 L10,-23", Palette.Red.Base, 6);
        using var mark = Marks.Star;
        c.At(-10, 12, .62f, () => Marks.Emboss(c, mark, Palette.Gold, Palette.Yellow.Light));
    }

    /// <summary>So full that it can't be tied.</summary>
    private static void OpenSack(SKCanvas c)
    {
        foreach (var (x, y, turn) in new[] { (-19f, -24f, -12f), (19f, -25f, 12f), (0f, -31f, 0f) }) c.At(x, y, .4f, () => IconBook.Paint(c, "gold"), turn);
        using (var sack = Shape.Svg("M-32,-14 C-52,6 -54,30 -42,42 C-32,50 32,50 42,42 C54,30 52,6 32,-14Z")) c.Toy(sack, Linen, 4.5f, 11);
        c.Toy(Shape.Box(-38, -21, 76, 16, 8), Linen, 4.2f, 5);
        using (var mark = Marks.Star) c.At(0, 19, .8f, () => Marks.Emboss(c, mark, Palette.Gold, Palette.Yellow.Light));
        c.At(40, 36, .3f, () => IconBook.Paint(c, "gold"), 8);
    }

    private static void InTime(SKCanvas c, Action<SKCanvas> goods)
    {
        goods(c);
        c.Toy(Shape.Oval(25, 22, 22, 22), Palette.Snow with { Line = Palette.Blue.Line }, 4.5f, 5);
        c.Line("M25,9 L25,22 L34,27", Palette.Red.Shade, 5);
    }
}
