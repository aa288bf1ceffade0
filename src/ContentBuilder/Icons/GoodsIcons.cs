using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Goods of the flea market and presents for its customers.</summary>
internal static class GoodsIcons
{
    private static readonly Tone Crust = Tone.Of("#E8A04E"), Rose = Tone.Of("#FF7FA8"), Mint = Tone.Of("#3CCFB4");

    public static readonly Icon[] All =
    [
        new("apple", Apple),
        new("bread", Bread),
        new("cheese", Cheese),
        new("cake", Cake),
        new("cookie", Cookie),
        new("honey", Honey),
        new("mushroom", Mushroom),
        new("fish", Fish),
        new("carrot", Carrot),
        new("egg", Egg),
        new("tea", Tea),
        new("flower", Bouquet),
        new("yarn", Yarn),
        new("cloth", Cloth),
        new("vase", Vase),
        new("lamp", Lamp),
        new("toy", ToyHorse),
        new("shell", Shell),
        new("gear", Cog),
        new("wood", Planks),
    ];

    private static void Apple(SKCanvas c)
    {
        c.Line("M2,-24 C2,-36 6,-42 12,-46", Palette.Wood.Line, 9);
        using (var leaf = Shape.Svg("M6,-32 C10,-48 28,-50 38,-42 C32,-28 18,-24 6,-32Z")) c.Toy(leaf, Palette.Green, 3.8f);
        using (var apple = Shape.Svg("M0,-22 C16,-34 42,-28 42,2 C42,28 22,46 8,42 C3,40 -3,40 -8,42 C-22,46 -42,28 -42,2 C-42,-28 -16,-34 0,-22Z")) c.Toy(apple, Palette.Red, 4.5f, 12);
        c.Line("M-29,-2 C-28,-10 -23,-15 -17,-16", SKColors.White, 7);
    }

    private static void Bread(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        c.Toy(Shape.Box(-48, -25, 96, 50, 25), Crust, 4.5f, 12);
        foreach (float x in new[] { -24f, 0f, 24f })
        {
            c.Line($"M{x - 6},-15 L{x + 8},12", Crust.Deep, 9);
            c.Line($"M{x - 5},-15 L{x + 9},12", Palette.Cream.Base, 5);
        }
    }, -22);

    private static void Cheese(SKCanvas c)
    {
        using (var top = Shape.Round(5, (-46, -2), (18, -36), (46, -8), (46, 0))) c.Toy(top, Palette.Yellow with { Base = Palette.Yellow.Light }, 4.5f, 6);
        using (var side = Shape.Round(5, (-46, -4), (46, -4), (46, 34), (-46, 34))) c.Toy(side, Palette.Yellow, 4.5f, 8);
        foreach (var (x, y, r) in new[] { (-24f, 12f, 9f), (10f, 18f, 7f), (30f, 8f, 6f) })
        {
            c.Flat(Shape.Oval(x, y, r, r), Palette.Yellow.Deep);
            c.Flat(Shape.Oval(x + 1, y + 2, r - 2, r - 2.4f), Palette.Yellow.Shade);
        }
    }

    private static void Cake(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 34, 46, 11), Palette.Snow, 4);
        c.Toy(Shape.Box(-34, -8, 68, 42, 10), Crust, 4.5f, 8);
        c.Line("M-30,14 L30,14", Rose.Base, 6);
        using (var icing = Shape.Svg("M-36,-2 C-38,-26 -20,-28 0,-28 C20,-28 38,-26 36,-2 C34,8 24,8 22,0 C18,12 8,12 4,0 C0,8 -10,10 -12,0 C-18,10 -34,10 -36,-2Z")) c.Toy(icing, Palette.Cream, 4, 6);
        c.Toy(Shape.Oval(0, -34, 11, 11), Palette.Red, 3.8f, 0, .9f);
        c.Line("M2,-42 C4,-48 8,-49 12,-49", Palette.Green.Line, 4);
    }

    private static void Cookie(SKCanvas c)
    {
        using var cookie = Shape.Oval(0, 0, 43, 42).Op(Shape.Balls(40, -30, 15, 26, -44, 12), SKPathOp.Difference);
        c.Toy(cookie, Crust, 4.5f, 11);
        foreach (var (x, y) in new[] { (-20f, -14f), (4f, -22f), (-10f, 12f), (16f, 6f), (10f, 28f), (-28f, 10f) }) c.Toy(Shape.Oval(x, y, 6.5f, 6), Palette.Wood with { Base = Palette.Wood.Deep, Light = Palette.Wood.Shade }, 1.8f);
    }

    private static void Honey(SKCanvas c)
    {
        using (var jar = Shape.Svg("M-28,-24 C-46,-10 -44,34 -28,42 L28,42 C44,34 46,-10 28,-24Z")) c.Toy(jar, Palette.Yellow, 4.5f, 12, .4f);
        using (var drip = Shape.Svg("M-36,-20 L36,-20 C40,-4 32,-2 28,-8 C24,8 14,8 12,-6 C6,4 -4,2 -6,-8 C-12,10 -24,8 -26,-8 C-32,0 -40,-6 -36,-20Z")) c.Toy(drip, Palette.Yellow with { Light = Palette.Yellow.Base, Base = Palette.Yellow.Shade }, 3);
        c.Toy(Shape.Box(-33, -38, 66, 18, 7), Palette.Cream, 4.2f, 4);
        c.Toy(Shape.Regular(0, 22, 14, 6, 3, 0), Palette.Cream, 3, 4);
    }

    private static void Mushroom(SKCanvas c)
    {
        using (var stem = Shape.Svg("M-15,4 C-18,24 -20,36 -14,42 C-6,46 6,46 14,42 C20,36 18,24 15,4Z")) c.Toy(stem, Palette.Cream, 4.5f, 7);
        using (var cap = Shape.Svg("M-46,8 C-48,-24 -24,-44 0,-44 C24,-44 48,-24 46,8 C34,16 -34,16 -46,8Z")) c.Toy(cap, Palette.Red, 4.5f, 12, .3f);
        foreach (var (x, y, r) in new[] { (-20f, -14f, 9f), (10f, -26f, 8f), (26f, -4f, 7f), (0f, -2f, 5f) }) c.Flat(Shape.Oval(x, y, r, r * .86f), Palette.Cream.Light);
    }

    private static void Fish(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        using (var tail = Shape.Round(5, (20, 0), (48, -24), (40, 0), (48, 24))) c.Toy(tail, Palette.Blue, 4.5f, 5);
        using (var fin = Shape.Svg("M-16,-20 C-6,-38 14,-36 18,-30 L14,-14Z")) c.Toy(fin, Palette.Blue, 4, 5);
        using var body = Shape.Svg("M-46,2 C-34,-22 4,-32 30,-2 C6,30 -34,26 -46,2Z");
        c.Toy(body, Palette.Blue, 4.5f, 10);
        c.Inside(body, () => c.Flat(Shape.Oval(-8, 26, 34, 16), Palette.Cream.Light.Fade(.9f)));
        c.Line("M-16,-12 C-10,-4 -10,6 -16,12", Palette.Blue.Deep, 3.6f);
        c.Flat(Shape.Oval(-29, -3, 5, 5.4f), Palette.Ink);
        c.Flat(Shape.Oval(-30.5f, -5, 1.8f, 1.8f), SKColors.White);
    }, -14);

    private static void Carrot(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        foreach (float turn in new[] { -30f, 30f, 0f }) c.At(0, -18, 1, () => c.Toy(Shape.Oval(0, -16, 8, 17), Palette.Green, 3.8f), turn);
        using (var root = Shape.Svg("M0,-22 C20,-24 26,-8 20,10 C14,30 6,46 0,50 C-6,46 -14,30 -20,10 C-26,-8 -20,-24 0,-22Z")) c.Toy(root, Tone.Of("#FF8A32"), 4.5f, 10);
        c.Line("M-16,-4 L-4,-4 M6,10 L14,10 M-11,20 L-3,20", Tone.Of("#FF8A32").Deep, 3.6f);
    }, 28);

    private static void Egg(SKCanvas c)
    {
        using var egg = Shape.Svg("M0,-46 C22,-46 36,-12 36,10 C36,32 20,44 0,44 C-20,44 -36,32 -36,10 C-36,-12 -22,-46 0,-46Z");
        c.Toy(egg, Palette.Cream, 4.5f, 14);
        c.Inside(egg, () => c.Line("M-40,0 L-24,-10 L-10,2 L6,-10 L20,2 L40,-10", Rose.Base, 8));
        foreach (var (x, y) in new[] { (-18f, 22f), (4f, 26f), (22f, 18f) }) c.Flat(Shape.Oval(x, y, 5, 5), Mint.Base);
        c.Line("M-20,-18 C-17,-26 -13,-31 -9,-34", SKColors.White, 6);
    }

    private static void Tea(SKCanvas c)
    {
        c.Line("M24,2 C50,-4 48,28 22,24", Palette.Snow.Line, 16);
        c.Line("M24,2 C50,-4 48,28 22,24", Palette.Snow.Base, 7);
        using (var cup = Shape.Svg("M-36,-10 L30,-10 C32,20 20,38 -3,38 C-26,38 -38,20 -36,-10Z")) c.Toy(cup, Palette.Snow, 4.5f, 10);
        c.Toy(Shape.Oval(-3, -10, 32, 8), Tone.Of("#C9702C"), 3);
        using (var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .5f, .5f, -4, 16)) c.Flat(heart, Rose.Base);
        c.Line("M-14,-26 C-20,-34 -8,-38 -14,-47 M6,-26 C0,-34 12,-38 6,-47", SKColors.White, 6);
    }

    private static void Bouquet(SKCanvas c)
    {
        using (var paper = Shape.Round(6, (-32, -4), (32, -4), (10, 46), (-10, 46))) c.Toy(paper, Palette.Cream, 4.5f, 7);
        foreach (var (x, y) in new[] { (-34f, -16f), (34f, -16f), (0f, -38f) }) c.Toy(Shape.Oval(x, y, 11, 11), Palette.Green, 3.4f);
        c.Flower(-19, -16, 19, Rose);
        c.Flower(20, -17, 19, Palette.Purple);
        c.Flower(0, -30, 18, Palette.Snow);
        c.Flower(1, -6, 17, Palette.Red);
        c.Toy(Shape.Box(-16, 22, 32, 10, 4), Palette.Red, 3);
    }

    private static void Yarn(SKCanvas c)
    {
        c.Line("M22,28 C40,40 44,30 48,40", Mint.Line, 9);
        c.Line("M22,28 C40,40 44,30 48,40", Mint.Base, 4);
        using var ball = Shape.Oval(-3, 0, 39, 39);
        c.Toy(ball, Mint, 4.5f, 12);
        c.Inside(ball, () => c.Line("M-44,-6 C-24,-30 8,-38 34,-24 M-44,10 C-20,-18 14,-26 40,-8 M-36,28 C-14,0 16,-10 42,8 M-30,-30 C-10,-8 2,20 0,44 M-8,-42 C14,-20 24,8 22,40", Mint.Deep.Fade(.7f), 4));
    }

    private static void Cloth(SKCanvas c)
    {
        foreach (var (y, tone) in new[] { (22f, Palette.Purple), (2f, Palette.Yellow), (-18f, Rose) })
        {
            c.Toy(Shape.Box(-42, y - 10, 84, 22, 10), tone, 4.2f, 6);
            c.Line($"M-32,{y + 3} L26,{y + 3}", tone.Deep.Fade(.5f), 3);
            c.Toy(Shape.Oval(33, y + 1, 8, 9), tone with { Base = tone.Light }, 2.4f);
        }
    }

    private static void Vase(SKCanvas c)
    {
        using var vase = Shape.Svg("M-16,-44 L16,-44 C18,-34 10,-28 12,-20 C38,-8 38,26 16,44 L-16,44 C-38,26 -38,-8 -12,-20 C-10,-28 -18,-34 -16,-44Z");
        c.Toy(vase, Palette.Blue, 4.5f, 11, .3f);
        c.Inside(vase, () =>
        {
            c.Line("M-40,4 L-30,14 L-20,4 L-10,14 L0,4 L10,14 L20,4 L30,14 L40,4", Palette.Cream.Light, 5);
            c.Line("M-40,26 L40,26", Palette.Yellow.Base, 6);
        });
        c.Toy(Shape.Box(-20, -48, 40, 11, 5), Palette.Gold, 3.8f, 4);
    }

    private static void Lamp(SKCanvas c)
    {
        c.Halo(0, 2, 48, Palette.Sun, .9f);
        c.Line("M-16,-30 C-14,-50 14,-50 16,-30", Palette.Navy.Line, 8);
        c.Toy(Shape.Round(7, (-24, -20), (24, -20), (20, 28), (-20, 28)), Palette.Yellow, 4.5f, 9, .6f);
        c.Line("M0,-18 L0,26", Palette.Navy.Base, 5);
        c.Toy(Shape.Round(6, (-16, -34), (16, -34), (32, -14), (-32, -14)), Palette.Navy, 4.2f, 5);
        c.Toy(Shape.Box(-28, 25, 56, 14, 6), Palette.Navy, 4.2f, 5);
    }

    private static void ToyHorse(SKCanvas c)
    {
        c.Line("M-40,28 C-20,46 20,46 42,28", Palette.Red.Line, 14);
        c.Line("M-40,28 C-20,46 20,46 42,28", Palette.Red.Base, 7);
        using (var tail = Shape.Svg("M28,-6 C48,-10 50,10 44,20 C38,12 34,8 26,8Z")) c.Toy(tail, Palette.Yellow, 4);
        using (var horse = Shape.Svg("M-44,-22 C-42,-34 -26,-44 -14,-42 L-8,-48 L-4,-38 C4,-30 2,-16 6,-12 L26,-12 C36,-10 34,8 32,34 L18,34 L14,14 L-8,14 L-12,34 L-26,34 C-24,16 -28,4 -22,-12 C-30,-8 -42,-10 -44,-22Z")) c.Toy(horse, Crust, 4.5f, 9);
        using (var mane = Shape.Svg("M-10,-44 C6,-42 14,-26 10,-10 C4,-12 2,-22 -4,-30Z")) c.Toy(mane, Palette.Yellow, 3.4f);
        c.Flat(Shape.Oval(-24, -27, 3.6f, 4), Palette.Ink);
        c.Toy(Shape.Box(2, -14, 20, 15, 5), Palette.Red, 3.2f);
    }

    private static void Shell(SKCanvas c)
    {
        using var shell = Shape.Svg("M0,40 L-18,34 C-22,30 -24,28 -28,24 C-48,2 -44,-14 -34,-24 C-26,-30 -24,-32 -18,-34 C-12,-42 12,-42 18,-34 C24,-32 26,-30 34,-24 C44,-14 48,2 28,24 C24,28 22,30 18,34Z");
        c.Toy(shell, Rose, 4.5f, 11);
        c.Line("M0,34 L0,-30 M-4,32 L-20,-24 M4,32 L20,-24 M-9,30 L-35,-8 M9,30 L35,-8", Rose.Deep.Fade(.55f), 4);
        c.Toy(Shape.Box(-18, 32, 36, 11, 5), Rose, 3.8f, 4);
        c.Toy(Shape.Oval(0, 12, 10, 10), Palette.Snow, 3, 0, .9f);
    }

    private static void Cog(SKCanvas c)
    {
        using (var teeth = Shape.Star(0, 0, 47, 36, 8, 6)) c.Toy(teeth, Palette.Steel, 4.5f, 9);
        c.Toy(Shape.Oval(0, 0, 17, 17), Palette.Blue, 4);
    }

    private static void Planks(SKCanvas c)
    {
        foreach (var (y, turn) in new[] { (18f, -8f), (0f, 6f), (-18f, -5f) })
            c.At(0, y, 1, () =>
            {
                c.Toy(Shape.Box(-44, -11, 88, 22, 7), Palette.Wood, 4.2f, 6);
                c.Line("M-30,-2 L0,-2 M12,3 L30,3", Palette.Wood.Deep, 3);
                c.Toy(Shape.Oval(36, 0, 7, 9), Palette.Cream, 2.4f, 3);
            }, turn);
    }
}
