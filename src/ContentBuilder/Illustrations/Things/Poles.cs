using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Staffs, forks and wands, upright with the grip at (0, 0).</summary>
internal static class Poles
{
    /// <summary>A staff whose head holds a floating star.</summary>
    public static void StarStaff(SKCanvas c)
    {
        var wood = Tone.Of("#8A5A78");
        using (var pole = Ribbon.Of(0, 286, 4, 2, 60, 5.2f, -2, -120, 5.4f, 2, -200, 5)) c.Cloth(pole, wood);
        foreach (float y in new[] { 30f, -34f, -180f }) c.Metal(Shape.Box(-7.4f, y, 14.8f, 9, 3), Palette.Gold, 1.6f);
        using var crook = Ribbon.Of(1, -186, 6, -14, -206, 6.6f, -31, -240, 6.8f, -22, -280, 6.2f, 8, -292, 5.6f, 32, -270, 4.6f, 26, -242, 2.4f);
        c.Metal(crook, Palette.Gold);
        using var star = Shape.Star(1, -250, 19, 9.5f, 5, 4);
        c.Glow(star, Palette.Blue, 12);
    }

    public static void MoonWand(SKCanvas c)
    {
        using (var pole = Ribbon.Of(0, 46, 4, 0, -84, 4.6f)) c.Cloth(pole, Tone.Of("#7A5ABE"));
        c.Metal(Shape.Oval(0, 48, 6.4f, 6.4f), Palette.Gold, 1.6f);
        using var moon = Shape.Svg("M20,-150 C-22,-156 -44,-112 -20,-84 C0,-62 36,-74 42,-104 C26,-88 0,-94 -4,-114 C-8,-132 4,-146 20,-150Z");
        c.Metal(moon, Palette.Gold);
        using var star = Shape.Star(20, -118, 17, 8.4f, 5, 3);
        c.Glow(star, Palette.Yellow, 10);
    }

    public static void Trident(SKCanvas c)
    {
        using (var pole = Ribbon.Of(0, 310, 4.6f, 0, -150, 5.4f)) c.Metal(pole, Palette.Gold, 2, 60);
        using var fork = Shape.Svg("M-5,-150 C-8,-166 -26,-168 -32,-184 C-38,-204 -34,-224 -42,-240 C-26,-236 -20,-222 -20,-206 C-20,-194 -14,-188 -7,-187 L-8,-236 L-14,-236 L0,-270 L14,-236 L8,-236 L7,-187 C14,-188 20,-194 20,-206 C20,-222 26,-236 42,-240 C34,-224 38,-204 32,-184 C26,-168 8,-166 5,-150Z");
        c.Metal(fork, Palette.Gold);
        using var shell = Shape.Svg("M0,-146 C-10,-150 -22,-160 -20,-172 C-14,-182 -6,-180 0,-184 C6,-180 14,-182 20,-172 C22,-160 10,-150 0,-146Z");
        c.Cloth(shell, Tone.Of("#FF9AB4"), 1.8f);
        c.Line("M0,-150 L0,-180 M-3,-151 L-12,-176 M3,-151 L12,-176", Tone.Of("#FF9AB4").Deep.Fade(.6f), 1.4f);
    }

    public static void Pitchfork(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 190, 6, 0, -110, 6)) c.Cloth(shaft, Palette.Wood);
        foreach (int side in new[] { -1, 1 })
        {
            using var tine = Ribbon.Flow(0, -108, 7, side * 26, -116, 8, side * 38, -140, 7.4f, side * 34, -190, 6.4f, side * 38, -236, 0);
            c.Metal(tine, Palette.Steel, 2.2f);
        }

        using var middle = Ribbon.Flow(0, -100, 7.4f, 0, -150, 7.4f, 0, -200, 6.6f, 0, -256, 0);
        c.Metal(middle, Palette.Steel, 2.2f);
        c.Metal(Shape.Box(-12, -122, 24, 26, 5), Palette.Gold, 1.8f);
    }

    public static void Spear(SKCanvas c)
    {
        using (var shaft = Ribbon.Of(0, 230, 5, 0, -150, 5.4f)) c.Cloth(shaft, Palette.Wood);
        foreach (float y in new[] { 40f, -60f }) c.Metal(Shape.Box(-7.5f, y, 15, 9, 3), Palette.Gold, 1.5f);
        using var ribbon = Ribbon.Flow(0, -140, 5, 22, -124, 7, 34, -96, 7, 54, -84, 0);
        c.Cloth(ribbon, Palette.Blue, 1.6f);
        using var blade = Shape.Svg("M-7,-146 C-26,-168 -26,-196 0,-256 C26,-196 26,-168 7,-146Z");
        c.Metal(blade, Palette.Steel);
        c.Inside(blade, () => c.Flat(Shape.Box(0, -260, 40, 130, 0), Palette.Steel.Shade.Fade(.7f)));
        c.Line("M0,-150 L0,-250", SKColors.White, 1.8f);
        c.Metal(Shape.Oval(0, -146, 11, 8), Palette.Gold, 1.8f);
    }

    /// <summary>A closed umbrella, which makes a good rapier.</summary>
    public static void Parasol(SKCanvas c)
    {
        using (var hook = Ribbon.Flow(0, -6, 5, 0, 26, 5, 4, 44, 5, 22, 46, 5, 26, 30, 4)) c.Cloth(hook, Palette.Wood);
        using (var tip = Ribbon.Of(0, -170, 4, 0, -232, 2.4f)) c.Metal(tip, Palette.Steel);
        var cloth = Tone.Of("#6A4AB4");
        using var folded = Shape.Svg("M-6,-22 C-24,-34 -26,-70 -20,-96 C-16,-130 -8,-160 -4,-184 L4,-184 C8,-160 16,-130 20,-96 C26,-70 24,-34 6,-22 L0,-32Z");
        c.Cloth(folded, cloth);
        c.Inside(folded, () =>
        {
            c.Fold(cloth, 3, -14, -30, -12, -90, -2, -180);
            c.Fold(cloth, 3, 8, -28, 8, -90, 2, -180);
        });
        c.Line("M-22,-84 C-10,-76 10,-76 22,-84", Tone.Of("#F0C8FF").Line, 7);
        c.Line("M-22,-84 C-10,-76 10,-76 22,-84", Tone.Of("#F0C8FF").Base, 4);
    }

    /// <summary>With it a Lamplighter reaches every lamp. His own hangs at its end.</summary>
    public static void LampPole(SKCanvas c)
    {
        using (var pole = Ribbon.Of(0, 252, 4.6f, 0, 20, 5.4f, 1, -200, 5)) c.Cloth(pole, Palette.Wood);
        foreach (float y in new[] { 30f, -40f, -188f }) c.Metal(Shape.Box(-7.4f, y, 15, 9, 3), Palette.Gold, 1.5f);
        using (var hook = Ribbon.Flow(0, -194, 5, 4, -226, 5, 34, -236, 5, 50, -214, 4)) c.Metal(hook, Palette.Gold, 1.9f);
        c.At(50, -214, .92f, () => Props.Lantern(c));
    }
}
