using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>What rewards come in: chests, gifts, tickets, keys, stones.</summary>
internal static class TreasureIcons
{
    private static readonly Tone Bronze = Tone.Of("#D98A4E"), Rose = Tone.Of("#FF7FA8");

    public static readonly Icon[] All =
    [
        new("chest", c => Chest(c, Palette.Wood, Tone.Of("#E0603A"), Palette.Gold)),
        new("chest_bronze", c => Chest(c, Palette.Wood, Palette.Wood, Bronze)),
        new("chest_silver", c => Chest(c, Palette.Blue, Palette.Blue, Palette.Steel)),
        new("chest_gold", c => Chest(c, Palette.Red, Palette.Red, Palette.Gold)),
        new("chest_dia", c => Chest(c, Palette.Purple, Palette.Purple, Palette.Snow)),
        new("chest_open", c => ChestOpen(c, Palette.Wood)),
        new("mystery_box", MysteryBox),
        new("na", MysteryBox),
        new("gift", c => Gift(c, Palette.Blue, Palette.Yellow)),
        new("gift_red", c => Gift(c, Palette.Red, Palette.Cream)),
        new("gift_green", c => Gift(c, Palette.Green, Palette.Red)),
        new("hamper_blue", static c => Hamper(c, Palette.Blue, "bread")),
        new("hamper_purple", static c => Hamper(c, Palette.Purple, "bread", "apple")),
        new("hamper_red", static c => Hamper(c, Palette.Red, "bread", "apple", "cake")),
        new("key", c => Key(c, Palette.Gold)),
        new("key_silver", c => Key(c, Palette.Steel)),
        new("key_bronze", c => Key(c, Bronze)),
        new("ticket_hero", c => Ticket(c, Palette.Purple, Shape.Svg(Marks.Crown))),
        new("ticket_helper", c => Ticket(c, Palette.Green, Shape.Svg(Marks.Paw))),
        new("ticket_raid", c => Ticket(c, Palette.Red, Shape.Svg(Marks.Sword))),
        new("ticket_tower", c => Ticket(c, Palette.Blue, Marks.Star)),
        new("ticket_free", c => Ticket(c, Palette.Yellow, Shape.Svg(Marks.Bolt))),
        new("ticket_tavern", c => Ticket(c, Tone.Of("#FF9A4A"), Shape.Svg(Marks.Mug))),
        new("ticket_legend", c => Ticket(c, Rose, Marks.Star)),
        .. Enum.GetValues<Element>().Select(element => new Icon($"soul_stone_{element}", c => SoulStone(c, Palette.Of(element), Blocks.Mark(element)))),
        new("soul_stone", c => SoulStone(c, Palette.Steel, Marks.Star)),
        .. new[] { 3, 4, 5 }.Select(stars => new Icon($"soul_stone_{stars}", c => RoughStone(c, stars))),
        .. ChoiceIcons.All,
    ];

    public static void Chest(SKCanvas c, Tone body, Tone top, Tone metal)
    {
        c.Toy(Shape.Box(-44, -8, 88, 48, 10), body, 4.5f, 9);
        using (var lid = Shape.Svg("M-46,-4 C-48,-34 -34,-42 0,-42 C34,-42 48,-34 46,-4Z")) c.Toy(lid, top, 4.5f, 9, .3f);
        foreach (float x in new[] { -32f, 22f }) c.Toy(Shape.Box(x, -36, 11, 74, 4), metal, 3);
        c.Toy(Shape.Box(-46, -9, 92, 11, 5), metal, 3.4f);
        c.Toy(Shape.Box(-12, -15, 24, 26, 7), metal, 3.4f);
        c.Flat(Shape.Oval(0, -3, 4, 5), metal.Line);
    }

    public static void ChestOpen(SKCanvas c, Tone wood)
    {
        using (var lid = Shape.Svg("M-42,-14 C-46,-40 -34,-48 0,-48 C34,-48 46,-40 42,-14Z")) c.Toy(lid, wood == Palette.Wood ? Tone.Of("#E0603A") : wood, 4.5f, 9);
        c.Flat(Shape.Round(4, (-36, -32), (36, -32), (38, -6), (-38, -6)), wood.Line);
        c.Halo(0, -18, 46, Palette.Sun);
        foreach (var (x, y) in new[] { (-24f, -10f), (24f, -10f), (-8f, -16f), (10f, -14f) }) c.Toy(Shape.Oval(x, y, 13, 12), Palette.Gold, 3, 4);
        c.At(0, -24, .34f, () => MoneyIcons.Crystal(c), 12);
        c.Toy(Shape.Box(-44, -4, 88, 45, 10), wood, 4.5f, 9);
        foreach (float x in new[] { -32f, 22f }) c.Toy(Shape.Box(x, -4, 11, 44, 4), Palette.Gold, 3);
        c.Toy(Shape.Box(-46, -8, 92, 11, 5), Palette.Gold, 3.4f);
        MoneyIcons.Sparkle(c, -30, -36, 10);
        MoneyIcons.Sparkle(c, 32, -32, 12);
    }

    private static void MysteryBox(SKCanvas c)
    {
        c.Toy(Shape.Box(-38, -26, 76, 68, 10), Palette.Purple, 4.5f, 10);
        c.Toy(Shape.Box(-43, -40, 86, 22, 8), Palette.Purple, 4.5f, 6);
        c.Line("M-12,2 C-12,-16 13,-16 13,1 C13,10 1,10 1,19", Palette.Purple.Line, 14);
        c.Line("M-12,2 C-12,-16 13,-16 13,1 C13,10 1,10 1,19", Palette.Yellow.Light, 8);
        c.Toy(Shape.Oval(1, 32, 5, 5), Palette.Yellow, 3);
    }

    public static void Gift(SKCanvas c, Tone paper, Tone bow)
    {
        c.Toy(Shape.Box(-36, -8, 72, 50, 9), paper, 4.5f, 9);
        c.Toy(Shape.Box(-10, -8, 20, 50, 2), bow, 3);
        c.Toy(Shape.Box(-43, -22, 86, 22, 8), paper, 4.5f);
        c.Toy(Shape.Box(-10, -22, 20, 22, 2), bow, 3);
        using (var loops = Shape.Svg("M0,-20 C-36,-18 -36,-52 -16,-46 C-6,-43 0,-30 0,-20 C0,-30 6,-43 16,-46 C36,-52 36,-18 0,-20Z")) c.Toy(loops, bow, 4);
        c.Toy(Shape.Oval(0, -22, 8, 7), bow, 3);
    }

    /// <summary>A picnic basket; the finer it is, the more looks out.</summary>
    private static void Hamper(SKCanvas c, Tone cloth, params string[] goods)
    {
        c.Line("M-34,2 C-34,-58 34,-58 34,2", Palette.Wood.Line, 13);
        c.Line("M-34,2 C-34,-58 34,-58 34,2", Palette.Wood.Base, 5.5f);
        for (int i = 0; i < goods.Length; i++)
        {
            string thing = goods[i];
            c.At((i - ((goods.Length - 1) / 2f)) * 24, -12, goods.Length == 1 ? .6f : .48f, () => IconBook.Paint(c, thing));
        }

        using var basket = Shape.Round(10, (-44, 0), (44, 0), (37, 45), (-37, 45));
        c.Toy(basket, Palette.Wood, 4.5f, 9);
        c.Inside(basket, () => c.Line("M-50,16 L50,16 M-50,31 L50,31 M-24,0 L-21,46 M0,0 L0,46 M24,0 L21,46", Palette.Wood.Deep.Fade(.55f), 3.4f));
        c.Toy(Shape.Svg("M-47,-5 L47,-5 C49,4 44,10 36,8 C30,20 22,22 14,11 C8,22 -8,22 -14,11 C-22,22 -30,20 -36,8 C-44,10 -49,4 -47,-5Z"), cloth, 4.2f, 6);
        foreach (float x in new[] { -30f, -10f, 10f, 30f }) c.Flat(Shape.Oval(x, 3, 3.2f, 3.2f), SKColors.White.Fade(.9f));
    }

    private static void Key(SKCanvas c, Tone t) => c.At(0, 0, 1, () =>
    {
        using var ring = Shape.Oval(0, -24, 17, 17);
        c.Rim(ring, t.Line, 20);
        using (var bit = Shape.Join(Shape.Limb(0, -6, 6, 0, 42, 6), Shape.Box(0, 18, 21, 10, 3), Shape.Box(0, 34, 16, 10, 3))) c.Toy(bit, t, 4.5f, 6);
        c.Rim(ring, t.Base, 11);
        c.Line("M-15,-30 C-12,-38 -6,-41 2,-41", SKColors.White.Fade(.9f), 4);
    }, 35);

    private static void Ticket(SKCanvas c, Tone t, SKPath mark) => c.At(0, 0, 1, () =>
    {
        using var paper = Shape.Box(-46, -29, 92, 58, 9).Op(Shape.Join(Shape.Oval(-46, 0, 9, 9), Shape.Oval(46, 0, 9, 9)), SKPathOp.Difference);
        c.Toy(paper, t, 4.5f, 8);
        c.Rim(Shape.Box(-33, -21, 66, 42, 5), t.Light, 2.4f);
        c.Toy(Shape.Oval(0, 0, 19, 19), Palette.Cream with { Line = t.Line }, 2.6f, 4);
        c.At(0, 0, .62f, () => c.Flat(mark, t.Shade));
        mark.Dispose();
    }, -14);

    /// <summary>A stone whose hero nobody knows yet, only how many stars they have.</summary>
    private static void RoughStone(SKCanvas c, int stars)
    {
        c.At(0, -3, .94f, () => SoulStone(c, Palette.Steel, Marks.Star));
        ChoiceIcons.Row(c, stars, 25);
    }

    private static void SoulStone(SKCanvas c, Tone t, SKPath mark)
    {
        using var stone = Shape.Round(9, (0, -48), (30, -26), (34, 18), (0, 48), (-34, 18), (-30, -26));
        c.Halo(0, 0, 50, t.Light, .7f);
        c.Toy(stone, t, 4.5f, 10);
        c.Flat(Shape.Round(2, (0, -43), (26, -23), (0, -14), (-26, -23)), t.Light.Fade(.9f));
        c.Flat(Shape.Round(2, (3, -11), (29, -20), (30, 16), (3, 42)), t.Shade.Fade(.55f));
        c.At(0, 9, .8f, () => Marks.Emboss(c, mark, t, SKColors.White));
        c.Line("M-24,-16 L-25,4", SKColors.White.Fade(.9f), 5);
        mark.Dispose();
    }
}
