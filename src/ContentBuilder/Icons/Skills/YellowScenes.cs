using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Icons.Skills;

internal static class YellowScenes
{
    public static readonly SkillScene[] All =
    [
        new("bram", Element.Yellow, Anvil), new("leo", Element.Yellow, Blow), new("hazel", Element.Yellow, Book), new("gus", Element.Yellow, Story), new("bolt", Element.Yellow, Headbutt),
        new("rollo", Element.Yellow, Soldiers), new("ray", Element.Yellow, Lens),
    ];

    /// <summary>A shield that stands on an anvil like a wall.</summary>
    private static void Anvil(SKCanvas c)
    {
        using (var shield = Shape.Svg("M0,-44 C12,-37 24,-35 34,-36 C37,-4 26,14 0,26 C-26,14 -37,-4 -34,-36 C-24,-35 -12,-37 0,-44Z"))
        {
            c.Toy(shield, Palette.Gold, 4, 7);
            using var field = Shape.Move(shield, 0, -10, .74f, .74f);
            c.Toy(field, Palette.Blue, 3, 8, .5f);
        }
        using var anvil = Shape.Svg("M-42,8 C-30,10 -24,6 -18,6 L36,6 C38,14 30,22 16,22 C12,26 14,31 22,34 L22,42 L-20,42 L-20,34 C-10,31 -8,26 -14,22 C-28,22 -38,16 -42,8Z");
        c.Toy(anvil, Palette.Navy, 4, 8, .4f);
    }

    private static void Blow(SKCanvas c)
    {
        c.Toy(Shape.Star(0, 14, 35, 18, 9, 3, 90), Palette.Red with { Light = Palette.Yellow.Light, Base = SKColor.Parse("#FF8A3A") }, 4, 6);
        c.At(0, -3, .84f, () => IconBook.Paint(c, "weapon_attacker"), 138);
        using var crown = Shape.Move(Shape.Svg(Marks.Crown), 0, 0, 1.02f, .9f, 0, -30);
        c.Toy(crown, Palette.Red, 4, 6, .5f);
    }

    private static void Book(SKCanvas c)
    {
        using (var cover = Shape.Svg("M-43,-4 L-6,2 C-2,3 2,3 6,2 L43,-4 L43,36 L6,42 C2,43 -2,43 -6,42 L-43,36Z")) c.Toy(cover, Palette.Blue, 4, 5);
        using (var pages = Shape.Svg("M-37,-9 C-24,-14 -8,-10 0,0 C8,-10 24,-14 37,-9 L37,29 C24,25 8,28 0,36 C-8,28 -24,25 -37,29Z")) c.Toy(pages, Palette.Snow with { Line = Palette.Blue.Line }, 3, 6);
        c.Line("M-29,8 C-22,6 -14,8 -8,13 M-29,19 C-22,17 -14,19 -8,24 M29,8 C22,6 14,8 8,13 M29,19 C22,17 14,19 8,24", Palette.Red.Base, 4.4f);
        using var bolt = Shape.Move(Shape.Svg(Marks.Bolt), 0, 0, 1.25f, 1.2f, 0, -17);
        c.Toy(bolt, Palette.Yellow, 4, 6, .3f);
    }

    /// <summary>When he was young he lit the lanterns.</summary>
    private static void Story(SKCanvas c)
    {
        using (var bubble = Shape.Svg("M-22,-42 L22,-42 C36,-42 42,-32 42,-20 L42,8 C42,20 36,28 22,28 L-6,28 C-12,36 -22,42 -32,42 C-28,36 -26,32 -26,27 C-36,24 -42,18 -42,8 L-42,-20 C-42,-32 -36,-42 -22,-42Z")) c.Toy(bubble, Palette.Snow with { Line = Palette.Gold.Line }, 4, 8);
        c.At(0, -7, .66f, () => IconBook.Paint(c, "lantern"));
    }

    /// <summary>A helmet that jumps off its spring.</summary>
    private static void Headbutt(SKCanvas c)
    {
        c.Toy(Shape.Star(20, -16, 34, 19, 9, 3), Palette.Red, 4, 5);
        const string Spring = "M-34,42 L-4,38 L-30,32 L0,27 L-24,21 L4,16";
        c.Line(Spring, Palette.Steel.Line, 9.5f);
        c.Line(Spring, Palette.Steel.Light, 4.4f);
        c.At(-3, -4, .72f, () => GearIcons.Helmet(c), 18);
    }

    private static void Soldiers(SKCanvas c) => Studio.Bold(1.7f, () =>
    {
        foreach (float x in new[] { -26f, 26f }) Drums.Soldier(c, x, 34, .84f);
        Drums.Soldier(c, 0, 42, 1.04f);
    });

    private static void Lens(SKCanvas c) => Studio.Bold(1.9f, () =>
    {
        const string Rays = "M-24,-36 L-18,-30 M8,-44 L8,-37 M40,-28 L34,-24 M41,8 L35,5";
        c.Line(Rays, Palette.Gold.Line, 9);
        c.Line(Rays, SKColors.White, 4.6f);
        c.At(-16, 25, .42f, () => Beacons.Lens(c), 30);
    });
}
