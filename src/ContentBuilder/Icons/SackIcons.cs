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
        new("lucky_bag", LuckyBag),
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

    /// <summary>Something is in it, and it may be anything.</summary>
    private static void LuckyBag(SKCanvas c)
    {
        foreach (int side in new[] { -1, 1 }) c.At(0, -24, 1, () => c.Toy(Shape.Svg("M0,0 C10,-20 34,-22 32,-6 C30,6 12,8 0,0Z"), Palette.Yellow, 3.6f, 5), flip: side < 0);
        using (var neck = Shape.Round(5, (-20, -48), (20, -48), (12, -22), (-12, -22))) c.Toy(neck, Palette.Red, 4, 5);
        using (var bag = Shape.Svg("M-10,-24 C-40,-8 -46,22 -36,40 C-28,48 28,48 36,40 C46,22 40,-8 10,-24Z")) c.Toy(bag, Palette.Red, 4.5f, 11);
        c.Line("M-13,-23 L13,-23", Palette.Yellow.Line, 11);
        c.Line("M-13,-23 L13,-23", Palette.Yellow.Base, 6);
        c.At(0, 14, .52f, () => IconBook.Paint(c, "boost_luck"));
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
