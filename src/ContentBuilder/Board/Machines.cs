using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Guns that stand on the board. The level shows in pips and in ever richer metal.</summary>
internal static class Machines
{
    private static readonly Tone[] Metals = [Palette.Wood, Palette.Steel, Palette.Gold, Palette.Red];

    /// <summary>Short mortar on two wheels, pointing to the upper right.</summary>
    public static void Cannon(SKCanvas c, int level)
    {
        var t = Metals[level - 1];
        using (var shadow = Shape.Box(-40, 10, 80, 32, 14)) c.Drop(shadow, 5, .45f);
        c.At(-2, 4, 1, () =>
        {
            using (var barrel = Shape.Svg("M-26,-20 C-38,-12 -38,12 -26,20 L26,17 L26,-17Z")) c.Toy(barrel, Palette.Navy, 3.6f, 11, .4f);
            c.Toy(Shape.Box(-6, -21, 12, 42, 5), t, 3, 5);
            c.Toy(Shape.Box(22, -23, 16, 46, 7), t, 3.4f, 6);
            c.Toy(Shape.Oval(38, 0, 7, 16), Palette.Navy with { Base = Palette.Ink, Light = Palette.Navy.Deep }, 2.4f);
        }, -42);
        Wheel(c, -14, 25, 20, t);
        Pips(c, level);
    }

    /// <summary>Bundle of barrels on a carriage.</summary>
    public static void Gatling(SKCanvas c, int level)
    {
        var t = Metals[level - 1];
        using (var shadow = Shape.Box(-40, 10, 80, 32, 14)) c.Drop(shadow, 5, .45f);
        c.At(0, -2, 1, () =>
        {
            foreach (float y in new[] { -13f, 13f, 0f }) c.Toy(Shape.Limb(-12, y, 6.6f, 38, y * .92f, 6.6f), Palette.Steel, 3, 4);
            foreach (float y in new[] { -12f, 0f, 12f }) c.Flat(Shape.Oval(41, y, 2.8f, 3.6f), Palette.Ink);
            c.Toy(Shape.Box(14, -22, 11, 44, 5), t, 3, 5);
            c.Toy(Shape.Box(-34, -24, 34, 48, 12), Palette.Navy, 3.6f, 9, .4f);
            c.Toy(Shape.Oval(-17, 0, 11, 11), t, 2.8f, 0, .5f);
        }, -28);
        Wheel(c, -8, 27, 18, t);
        Pips(c, level);
    }

    /// <summary>Seen from above, muzzle up: the game turns it.</summary>
    public static void Turret(SKCanvas c)
    {
        using var foot = Shape.Regular(0, 6, 42, 8, 9, 22.5f);
        c.Drop(foot, 6, .5f);
        c.Toy(foot, Palette.Stone, 3.6f, 9);
        c.Toy(Shape.Oval(0, 6, 30, 30), Palette.Red, 3.4f, 9, .3f);
        c.Toy(Shape.Box(-13, -40, 26, 50, 9), Palette.Navy, 3.6f, 8, .3f);
        c.Toy(Shape.Box(-18, -50, 36, 15, 6), Palette.Gold, 3.2f, 5);
        c.Toy(Shape.Oval(0, 12, 10, 10), Palette.Gold, 2.8f, 0, .6f);
    }

    private static void Wheel(SKCanvas c, float x, float y, float r, Tone hub)
    {
        using var rim = Shape.Oval(x, y, r, r);
        c.Toy(rim, Palette.Wood, 3.4f, 6);
        c.Rim(Shape.Oval(x, y, r * .7f, r * .7f), Palette.Wood.Deep, 2.6f);
        for (int i = 0; i < 4; i++) c.At(x, y, 1, () => c.Line($"M{-r * .66f},0 L{r * .66f},0", Palette.Wood.Deep, 3.4f), i * 45);
        c.Toy(Shape.Oval(x, y, r * .32f, r * .32f), hub, 2.4f);
    }

    private static void Pips(SKCanvas c, int level)
    {
        using (var plate = Shape.Box(8, 27, 40, 17, 8)) c.Toy(plate, Palette.Cream, 2.6f, 4);
        for (int i = 0; i < 4; i++) c.Flat(Shape.Oval(14.5f + i * 9, 35.5f, 3.4f, 3.4f), i < level ? Palette.Red.Base : Palette.Cream.Deep);
    }
}
