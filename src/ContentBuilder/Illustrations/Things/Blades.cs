using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Swords and daggers, upright with the grip at (0, 0).</summary>
internal static class Blades
{
    /// <summary>A blade with a ridge: one side mirrors the sky, the other the ground.</summary>
    public static void Blade(SKCanvas c, Tone t, float wide, float from, float to, float tip)
    {
        using var blade = Shape.Svg(FormattableString.Invariant($"M{-wide},{-from} C{-wide * .92f},{-(from + to) / 2} {-wide * 1.1f},{-to + 20} {-wide * 1.12f},{-to} L0,{-to - tip} L{wide * 1.12f},{-to} C{wide * 1.1f},{-to + 20} {wide * .92f},{-(from + to) / 2} {wide},{-from}Z"));
        Studio.Outline(c, blade, t, 2.4f);
        using (var light = Ink.Down(blade.Bounds, SKColors.White, t.Light, Ink.Mix(t.Light, t.Base, .6f))) c.DrawPath(blade, light);
        c.Inside(blade, () =>
        {
            using var dark = Shape.Box(0, -to - tip - 4, wide * 2, to + tip, 0);
            using (var shade = Ink.Down(blade.Bounds, t.Base, t.Shade, t.Base, t.Shade)) c.DrawPath(dark, shade);
            c.Line(FormattableString.Invariant($"M0,{-from} L0,{-to - tip}"), t.Deep.Fade(.7f), 1.6f);
            c.Line(FormattableString.Invariant($"M-1.8,{-from} L-1.8,{-to - tip}"), SKColors.White, 1.6f);
            foreach (var (y, high) in new[] { (.22f, 34f), (.52f, 15f) }) c.Flat(Shape.Round(1, (-wide * 2, -from - (to * y)), (wide * 2, -from - (to * y) - (wide * 1.5f)), (wide * 2, -from - (to * y) - (wide * 1.5f) - high), (-wide * 2, -from - (to * y) - high)), SKColors.White.Fade(.5f));
            Studio.Rim(c, blade, 1);
        });
    }

    public static void ShortSword(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 20, 5, 0, -20, 5)) c.Cloth(grip, Palette.Wood);
        c.Metal(Shape.Oval(0, 27, 8, 8), Palette.Gold);
        Blade(c, Palette.Steel, 12, 24, 128, 26);
        using var guard = Shape.Svg("M-32,-30 C-20,-22 20,-22 32,-30 C36,-20 28,-14 0,-13 C-28,-14 -36,-20 -32,-30Z");
        c.Metal(guard, Palette.Gold);
    }

    /// <summary>The apprentice's sword after it has caught fire.</summary>
    public static void FlameSword(SKCanvas c)
    {
        var fire = Tone.Of("#FF8A2E");
        foreach (var (x, y, size, lean) in new[] { (-14f, -40f, .62f, -16f), (15f, -62f, .66f, 14f), (-13f, -94f, .62f, -10f), (0f, -112f, .9f, 0f) }) Magic.Flame(c, x, y, size, fire, lean);
        using (var grip = Ribbon.Of(0, 20, 5, 0, -20, 5)) c.Cloth(grip, Palette.Red);
        c.Metal(Shape.Oval(0, 27, 8.6f, 8.6f), Palette.Gold);
        Blade(c, Tone.Of("#FFD46A"), 12, 24, 128, 26);
        using var guard = Shape.Svg("M-42,-44 C-34,-26 -16,-24 0,-24 C16,-24 34,-26 42,-44 C46,-22 28,-12 0,-11 C-28,-12 -46,-22 -42,-44Z");
        c.Metal(guard, Palette.Gold);
        c.Cloth(Shape.Oval(0, -18, 6, 6), Palette.Red, 1.6f);
    }

    /// <summary>The old king's sword, with the sun in its guard.</summary>
    public static void SunSword(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 26, 5.5f, 0, -26, 5.5f)) c.Cloth(grip, Tone.Of("#6A3AC8"));
        c.Metal(Shape.Star(0, 35, 13, 8, 8, 2), Palette.Gold);
        c.Halo(0, -130, 110, SKColor.Parse("#FFF0A0"), .8f);
        Blade(c, Tone.Of("#FFE08A"), 18, 30, 168, 40);
        using var inlay = Shape.Svg("M-5,-56 L5,-56 L3.4,-128 L0,-142 L-3.4,-128Z");
        c.Flat(inlay, SKColor.Parse("#8A4AE0"));
        using var guard = Shape.Svg("M-56,-52 C-46,-34 -22,-32 0,-32 C22,-32 46,-34 56,-52 C62,-28 40,-14 0,-12 C-40,-14 -62,-28 -56,-52Z");
        c.Metal(guard, Palette.Gold);
        c.Metal(Shape.Star(0, -24, 20, 12, 10, 2), Palette.Gold);
        c.Cloth(Shape.Oval(0, -24, 7.6f, 7.6f), Palette.Purple, 1.6f);
    }

    public static void Greatsword(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 26, 5.5f, 0, -26, 5.5f)) c.Cloth(grip, Tone.Of("#9A3A44"));
        for (int i = 0; i < 5; i++) c.Line(FormattableString.Invariant($"M-5,{20 - (i * 9)} L5,{15 - (i * 9)}"), SKColor.Parse("#5A1E32").Fade(.7f), 1.6f);
        c.Metal(Shape.Oval(0, 33, 9, 9), Palette.Gold);
        Blade(c, Palette.Steel, 17, 30, 176, 40);
        using var inlay = Shape.Svg("M-5,-44 L5,-44 L3.4,-128 L0,-140 L-3.4,-128Z");
        c.Metal(inlay, Palette.Gold, 1.4f);
        using var guard = Shape.Svg("M0,-46 C12,-40 22,-34 44,-46 C52,-38 48,-24 34,-22 C20,-20 10,-20 0,-16 C-10,-20 -20,-20 -34,-22 C-48,-24 -52,-38 -44,-46 C-22,-34 -12,-40 0,-46Z");
        c.Metal(guard, Palette.Gold);
        c.Cloth(Shape.Oval(0, -31, 7, 8), Palette.Red, 1.8f);
        c.Flat(Shape.Oval(-2.4f, -34, 2, 2.4f), SKColors.White.Fade(.9f));
    }

    /// <summary>A curved thief's knife with a moon for a guard.</summary>
    public static void MoonDagger(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 24, 5, 0, -18, 5)) c.Cloth(grip, Tone.Of("#5A3F8E"));
        c.Metal(Shape.Oval(0, 29, 6.5f, 6.5f), Palette.Gold, 1.8f);
        using var blade = Shape.Svg("M-11,-24 C-15,-62 -8,-104 14,-136 C20,-100 20,-60 11,-24Z");
        c.Metal(blade, Palette.Steel);
        c.Inside(blade, () =>
        {
            using var edge = Shape.Svg("M-1,-24 C-4,-62 2,-100 14,-136 C20,-100 20,-60 11,-24Z");
            c.Flat(edge, Palette.Purple.Light.Fade(.55f));
            c.Line("M-1,-24 C-4,-62 2,-100 14,-136", SKColors.White, 1.8f);
        });
        using var guard = Shape.Svg("M-28,-34 C-22,-14 22,-14 28,-34 C30,-10 14,-6 0,-6 C-14,-6 -30,-10 -28,-34Z");
        c.Metal(guard, Palette.Gold, 1.8f);
    }

    /// <summary>A sailor's curved sword with a basket for the hand.</summary>
    public static void Cutlass(SKCanvas c)
    {
        using (var grip = Ribbon.Of(0, 20, 5, 0, -20, 5)) c.Cloth(grip, Palette.Wood);
        using var blade = Shape.Svg("M-13,-24 C-18,-70 -8,-122 24,-166 C30,-128 28,-70 13,-24Z");
        c.Metal(blade, Palette.Steel);
        c.Inside(blade, () =>
        {
            c.Flat(Shape.Svg("M0,-24 C-4,-74 6,-122 24,-166 C34,-128 32,-70 13,-24Z"), Palette.Steel.Shade.Fade(.55f));
            c.Line("M0,-24 C-4,-74 6,-122 24,-166", SKColors.White, 1.8f);
        });
        using var basket = Ribbon.Flow(-20, -26, 5, 16, -28, 6, 24, -4, 6, 16, 20, 5, 0, 26, 4);
        c.Metal(basket, Palette.Gold, 1.8f);
    }
}
