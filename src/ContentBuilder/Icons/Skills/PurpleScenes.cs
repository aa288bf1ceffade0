using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Icons.Skills;

internal static class PurpleScenes
{
    private static readonly Tone Fur = Tone.Of("#5B3B96");

    public static readonly SkillScene[] All =
    [
        new("nyx", Element.Purple, Paw), new("luna", Element.Purple, Lullaby), new("viola", Element.Purple, Lute), new("mina", Element.Purple, Parasol), new("wick", Element.Purple, Candle),
        new("agnes", Element.Purple, Shot),
    ];

    /// <summary>A cat's paw that takes the mana.</summary>
    private static void Paw(SKCanvas c)
    {
        using (var moon = Shape.Move(Shape.Svg(Marks.Moon), 0, 0, 1.2f, 1.2f, -19, -17)) c.Toy(moon, Palette.Yellow, 4, 6, .3f);
        using (var drop = Shape.Move(Shape.Svg(Marks.Drop), 0, 0, .78f, .78f, -16, 20)) c.Toy(drop, Palette.Blue, 4, 6, .8f);
        c.At(12, 8, 1, () =>
        {
            c.Toy(Shape.Limb(0, 6, 16, 0, 36, 13), Fur, 4, 7);
            c.Toy(Shape.Balls(0, 0, 20, -17, -12, 9.5f, 0, -19, 9.5f, 17, -12, 9.5f), Fur, 4, 7);
            foreach (var (x, y) in new[] { (-17f, -13f), (0f, -20f), (17f, -13f) }) c.Flat(Shape.Oval(x, y, 4.6f, 5), SKColor.Parse("#FFA6C8"));
            c.Flat(Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .5f, -.44f, 0, 2), SKColor.Parse("#FFA6C8"));
        }, -42);
    }

    private static void Lullaby(SKCanvas c)
    {
        using (var moon = Shape.Svg("M10,-42 C-22,-44 -42,-20 -38,8 C-34,36 -4,48 22,34 C30,30 35,24 38,18 C18,24 2,16 -1,-4 C-3,-20 2,-34 10,-42Z")) c.Toy(moon, Palette.Yellow, 4, 10, .3f);
        c.Line("M-24,-6 C-21,-1 -15,-1 -12,-6 M-17,16 C-13,20 -7,20 -3,17", Palette.Yellow.Line, 4.4f);
        c.Flat(Shape.Oval(-25, 8, 5, 4), SKColor.Parse("#FF8A6A").Fade(.7f));
        foreach (var (x, y, size) in new[] { (17f, -2f, .46f), (31f, -23f, .64f) })
        {
            const string Zed = "M-15,-16 L15,-16 L-15,16 L15,16";
            c.At(x, y, size, () =>
            {
                c.Line(Zed, Palette.Purple.Line, 20);
                c.Line(Zed, SKColors.White, 10);
            });
        }
    }

    private static void Lute(SKCanvas c)
    {
        c.At(-3, 5, 1, () =>
        {
            c.Toy(Shape.Box(-5, -48, 10, 40, 3), Palette.Wood, 4, 3);
            c.Toy(Shape.Box(-9, -55, 18, 13, 4), Palette.Gold, 3.6f, 3);
            using (var body = Shape.Svg("M0,-18 C14,-14 27,2 25,18 C23,34 -23,34 -25,18 C-27,2 -14,-14 0,-18Z")) c.Toy(body, Tone.Of("#F0964A"), 4, 9, .3f);
            c.Flat(Shape.Oval(0, 8, 8.5f, 8.5f), Palette.Wood.Line);
            c.Line("M-2.6,-42 L-2.6,26 M2.6,-42 L2.6,26", SKColors.White, 1.6f);
            c.Line("M-9,25 L9,25", Palette.Wood.Line, 4);
        }, 36);
        foreach (var (x, y) in new[] { (-27f, -19f), (33f, 26f) })
            c.At(x, y, 1, () =>
            {
                const string Note = "M-5,9 L-5,-11 L8,-14 L8,5";
                c.Line(Note, Palette.Purple.Line, 9);
                c.Line(Note, SKColors.White, 4);
                foreach (var (nx, ny) in new[] { (-8f, 9f), (5f, 5f) }) c.Toy(Shape.Oval(nx, ny, 5, 4.2f), Palette.Snow with { Line = Palette.Purple.Line }, 2.4f);
            });
    }

    /// <summary>What flies at her bounces off.</summary>
    private static void Parasol(SKCanvas c)
    {
        c.At(-6, 8, 1, () =>
        {
            const string Stick = "M0,-20 L0,28 C0,42 17,42 16,29";
            c.Line(Stick, Palette.Gold.Line, 10.5f);
            c.Line(Stick, Palette.Gold.Base, 5);
            using var dome = Shape.Svg("M0,-42 C26,-42 43,-22 43,2 C36,-5 26,-5 21,2 C15,-5 6,-5 0,2 C-6,-5 -15,-5 -21,2 C-26,-5 -36,-5 -43,2 C-43,-22 -26,-42 0,-42Z");
            c.Toy(dome, Tone.Of("#FF7FB4"), 4, 8, .4f);
            c.Flat(Shape.Svg("M0,-41 C10,-34 20,-16 21,1 C15,-5 6,-5 0,1 C-6,-5 -15,-5 -21,1 C-20,-16 -10,-34 0,-41Z"), SKColors.White.Fade(.75f));
            c.Toy(Shape.Oval(0, -44, 4.4f, 4.4f), Palette.Gold, 3);
        }, -24);
        using var back = Shape.Svg("M16,-42 L40,-42 L40,-18 L33,-25 C31,-12 24,-3 12,2 C18,-8 21,-18 21,-29Z");
        c.Toy(Shape.Move(back, 0, 0, 1, 1, 2, 2), Palette.Yellow, 4, 4);
    }

    private static void Candle(SKCanvas c)
    {
        using (var flame = Shape.Move(Shape.Svg(Marks.Flame), 0, 0, 1.18f, 1.12f, 0, -17)) c.Toy(flame, Palette.Purple, 4, 8);
        c.Flat(Shape.Svg("M1,-26 C4,-16 13,-12 11,-2 C9,7 -9,7 -11,-3 C-11,-10 -2,-14 1,-26Z"), Palette.Yellow.Light);
        using (var wax = Shape.Svg("M-20,12 C-14,6 14,6 20,12 L20,40 C10,44 -10,44 -20,40Z")) c.Toy(wax, Palette.Cream, 4, 8);
        using (var drips = Shape.Svg("M-21,11 C-14,4 14,4 21,11 L21,22 C18,29 13,27 12,20 C8,17 6,21 4,28 C0,33 -4,28 -4,20 C-8,17 -10,19 -12,23 C-16,27 -21,24 -21,17Z")) c.Toy(drips, Palette.Snow with { Line = Palette.Cream.Line }, 2.6f, 4);
        foreach (float x in new[] { -6f, 6f }) c.Flat(Shape.Oval(x, -2, 2.2f, 3.4f), Palette.Ink);
        const string Rays = "M-41,-12 L-30,-12 M41,-12 L30,-12 M-33,-36 L-25,-29 M33,-36 L25,-29";
        c.Line(Rays, Palette.Gold.Line, 9.5f);
        c.Line(Rays, Palette.Yellow.Light, 4.6f);
    }

    /// <summary>A ball of wool on its way.</summary>
    private static void Shot(SKCanvas c)
    {
        const string Flight = "M-44,20 L-22,8 M-38,36 L-14,22 M-22,44 L-4,32";
        c.Line(Flight, Palette.Purple.Line, 10);
        c.Line(Flight, SKColors.White, 4.6f);
        Studio.Bold(1.9f, () => Wool.Ball(c, 10, -8, 31, Tone.Of("#F07ABC"), 20));
    }
}
