using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Everything that is counted at the top of the screen or paid with.</summary>
internal static class MoneyIcons
{
    private static readonly Tone Copper = Tone.Of("#E08A52"), Mint = Tone.Of("#3CCFB4"), Rose = Tone.Of("#FF7FA8"), Bone = Tone.Of("#E9D9B4");

    public static readonly Icon[] All =
    [
        new("gold", c => Coin(c, Palette.Gold, Marks.Star)),
        new("gold_pile", GoldPile),
        new("dia", Crystal),
        new("dia_pile", CrystalPile),
        new("ap", c => Energy(c, Palette.Yellow)),
        new("ap_tower", c => Energy(c, Palette.Blue)),
        new("ap_island", c => Energy(c, Palette.Green)),
        new("ap_honor", c => Energy(c, Palette.Purple)),
        new("hero_exp", HeroExp),
        new("friend_point", FriendPoint),
        new("mileage_coin", c => Coin(c, Palette.Steel, Shape.Svg(Marks.Crown))),
        new("guild_coin", c => Coin(c, Palette.Blue, Shape.Svg(Marks.Flag))),
        new("league_coin", c => Coin(c, Palette.Red, Shape.Svg(Marks.Cup))),
        new("honor_coin", c => Coin(c, Palette.Purple, Shape.Svg(Marks.Crown))),
        new("expedition_coin", c => Coin(c, Mint, Compass())),
        new("event_coin", c => Coin(c, Rose, Shape.Svg(Marks.Heart))),
        new("ancient_coin", AncientCoin),
        new("paw_coin", c => Coin(c, Copper, Shape.Svg(Marks.Paw))),
        new("pass_point", PassPoint),
        new("legend_piece", LegendPiece),
    ];

    public static void Coin(SKCanvas c, Tone t, SKPath mark)
    {
        c.Toy(Shape.Oval(4, 4, 41, 42), t with { Light = t.Shade, Base = t.Deep }, 4.5f);
        using var face = Shape.Oval(-2, -2, 41, 42);
        c.Toy(face, t, 4.5f, 9);
        using var inner = Shape.Oval(-2, -2, 31, 32);
        c.Rim(inner, t.Shade, 4);
        c.At(0, 1.8f, 1, () => c.Rim(inner, t.Light.Fade(.7f), 1.6f));
        c.At(-2, -2, 1.05f, () => Marks.Emboss(c, mark, t, Ink.Mix(t.Light, SKColors.White, .55f)));
        c.Line("M-32,-16 C-28,-26 -22,-32 -13,-35", SKColors.White, 6);
        mark.Dispose();
    }

    private static void GoldPile(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (-20f, 26f), (22f, 28f), (-18f, 12f), (23f, 14f), (-21f, -2f) })
        {
            c.Toy(Shape.Oval(x, y + 5, 25, 12), Palette.Gold with { Light = Palette.Gold.Shade, Base = Palette.Gold.Shade }, 3.6f, 3);
            c.Toy(Shape.Oval(x, y, 25, 12), Palette.Gold, 3.2f, 4);
            c.Rim(Shape.Oval(x, y, 17, 7), Palette.Gold.Shade, 2.6f);
        }
        c.At(18, -18, .62f, () => Coin(c, Palette.Gold, Marks.Star), 14);
        Sparkle(c, -34, -28, 13);
    }

    public static void Crystal(SKCanvas c)
    {
        var t = Tone.Of("#FF5FC8") with { Light = SKColor.Parse("#FFC4F2"), Line = SKColor.Parse("#8A1E78") };
        using var gem = Shape.Round(6, (-24, -38), (24, -38), (45, -8), (0, 46), (-45, -8));
        c.Toy(gem, t, 4.5f, 9);
        c.Flat(Shape.Round(2, (-22, -35), (22, -35), (15, -9), (-15, -9)), t.Light.Fade(.95f));
        c.Flat(Shape.Round(2, (-15, -7), (15, -7), (0, 41)), Ink.Mix(t.Base, t.Light, .5f));
        c.Flat(Shape.Round(2, (17, -7), (41, -7), (4, 38)), t.Shade.Fade(.8f));
        c.Line("M-30,-16 L-22,-29", SKColors.White, 6);
        Sparkle(c, 26, -28, 15);
    }

    private static void CrystalPile(SKCanvas c)
    {
        c.At(24, 14, .58f, () => Crystal(c), 16);
        c.At(-24, 16, .6f, () => Crystal(c), -14);
        c.At(0, -8, .74f, () => Crystal(c));
    }

    public static void Energy(SKCanvas c, Tone t)
    {
        using var bolt = Shape.Round(8, (14, -48), (-34, 8), (-7, 10), (-16, 48), (34, -10), (6, -12));
        c.Toy(bolt, t, 5, 9);
        c.Line("M6,-32 L-16,-5", SKColors.White, 6);
    }

    /// <summary>Bottled experience: a star floating in blue light.</summary>
    private static void HeroExp(SKCanvas c)
    {
        using var glass = Shape.Oval(0, 6, 38, 38);
        c.Toy(glass, Palette.Blue, 4.5f, 12);
        c.Halo(0, 8, 34, Palette.Sun, .9f);
        using (var star = Shape.Star(0, 9, 25, 12.5f, 5, 5)) c.Toy(star, Palette.Yellow, 3.2f, 0, .3f);
        c.Toy(Shape.Box(-15, -46, 30, 17, 6), Palette.Wood, 4);
        c.Flat(Shape.Oval(-22, -10, 6, 9), SKColors.White.Fade(.9f), .6f);
    }

    private static void FriendPoint(SKCanvas c)
    {
        using var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, 1.95f, 1.95f, 0, 3);
        c.Toy(heart, Rose, 5, 12);
        using (var inner = Shape.Move(heart, 0, 0, .5f, .5f, 0, 1)) c.Flat(inner, SKColors.White.Fade(.85f));
        c.Line("M-31,-14 C-31,-22 -26,-28 -19,-29", SKColors.White, 7);
    }

    private static SKPath Compass()
    {
        using var needle = Shape.Star(0, 0, 25, 8, 4, 1.5f);
        return new SKPath(needle);
    }

    private static void AncientCoin(SKCanvas c)
    {
        var t = Bone with { Line = SKColor.Parse("#7A5A3A") };
        using var coin = Shape.Regular(0, 0, 46, 8, 10, 22.5f);
        c.Toy(coin, t, 4.5f, 10);
        c.Rim(Shape.Regular(0, 0, 35, 8, 7, 22.5f), t.Shade, 3.6f);
        using var hole = Shape.Box(-10, -10, 20, 20, 4);
        c.Flat(hole, t.Line);
        c.Inside(hole, () => Brush.Edge(c, hole, t.Light, -2, -2, 1));
        foreach (float turn in new[] { 0f, 90f, 180f, 270f }) c.At(0, 0, 1, () => c.Line("M-6,-25 L6,-25 M0,-29 L0,-20", t.Deep, 3.6f), turn);
        c.Line("M-31,-17 C-27,-25 -22,-30 -14,-33", SKColors.White, 5);
    }

    private static void PassPoint(SKCanvas c)
    {
        using var burst = Shape.Star(0, 0, 47, 38, 12, 7);
        c.Toy(burst, Palette.Purple, 4.5f, 9);
        using var star = Shape.Star(0, 2, 29, 14.5f, 5, 6);
        c.Toy(star, Palette.Yellow, 3.6f, 0, .4f);
    }

    private static void LegendPiece(SKCanvas c)
    {
        using var piece = Shape.Move(Shape.Svg(Marks.Puzzle), 0, 0, 1.85f, 1.85f, -2, -4);
        c.Halo(0, 0, 50, Palette.Sun, .8f);
        c.Toy(piece, Palette.Gold, 4.8f, 11, .4f);
        c.At(-3, 4, .72f, () => Marks.Emboss(c, Marks.Star, Palette.Gold, Palette.Gold.Light));
        Sparkle(c, 32, -32, 12);
    }

    public static void Sparkle(SKCanvas c, float x, float y, float r)
    {
        using var spark = Shape.Star(x, y, r, r * .28f, 4, 1.5f);
        c.Flat(spark, SKColors.White);
    }
}
