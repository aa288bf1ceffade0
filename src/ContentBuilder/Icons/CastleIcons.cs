using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>What members of a guild defend in a war, from the weakest to the strongest. Damage 0 is whole, 2 has lost a tower or its roof.</summary>
internal static class CastleIcons
{
    private static readonly Tone Sand = Tone.Of("#FFE0A6");

    public static void Keep(SKCanvas c, Tone flags, int damage) => c.At(0, 0, .9f, () =>
    {
        foreach (float x in new[] { -40f, -29f, 29f, 40f })
            c.Toy(Shape.Round(2, (x - 6, 42), (x - 6, 20), (x, damage > 0 && x > 0 ? 18 : 12), (x + 6, 20), (x + 6, 42)), Palette.Wood, 3.4f, 4);
        if (damage < 2) c.Toy(Shape.Box(-21, -14, 42, 56, 5), Sand, 4.4f, 7);
        else c.Toy(Shape.Round(4, (-21, -8), (-12, -14), (-5, 0), (3, -7), (10, 6), (21, 2), (21, 42), (-21, 42)), Sand, 4.4f, 7);
        Gate(c);
        if (damage < 2) c.Toy(Shape.Round(5, (0, -48), (30, -10), (-30, -10)), damage == 0 ? flags : Palette.Stone, 4.2f, 6);
        if (damage > 0) c.Line("M8,2 L14,10 L9,18 M-14,4 L-8,12", Sand.Line, 3.6f);
    });

    public static void Castle(SKCanvas c, Tone flags, int damage) => c.At(0, 0, .9f, () =>
    {
        foreach (float x in new[] { -32f, 32f })
            if (damage < 2 || x < 0) c.Toy(Shape.Box(x - 13, -14, 26, 56, 5), Sand, 4.4f, 7);
            else c.Toy(Shape.Round(4, (19, 14), (27, 20), (34, 10), (40, 22), (45, 16), (45, 42), (19, 42)), Sand, 4.4f, 6);
        using (var wall = Shape.Join(Shape.Box(-24, 2, 48, 40, 3), Shape.Box(-20, -6, 11, 12, 2), Shape.Box(-5, -6, 11, damage > 0 ? 6 : 12, 2), Shape.Box(9, -6, 11, damage > 0 ? 5 : 12, 2))) c.Toy(wall, Sand, 4.2f, 6);
        Gate(c);
        c.Toy(Shape.Round(5, (-32, -46), (-11, -12), (-53, -12)), flags, 4.2f, 6);
        if (damage < 2) c.Toy(Shape.Round(5, (32, -46), (53, -12), (11, -12)), damage == 0 ? flags : Palette.Stone, 4.2f, 6);
        if (damage > 0) c.Line("M-4,4 L4,14 L-2,22 M-36,0 L-28,12 L-36,22", Sand.Line, 3.6f);
    });

    public static void Citadel(SKCanvas c, Tone flags, int damage)
    {
        c.At(0, 0, .9f, () =>
        {
            c.Toy(Shape.Box(-16, -30, 32, 50, 5), Sand, 4.4f, 7);
            if (damage == 0) c.Toy(Shape.Oval(0, -14, 5, 7), Palette.Yellow, 3);
            c.Toy(Shape.Round(5, (0, -56), (25, -27), (-25, -27)), damage == 0 ? Palette.Gold : Palette.Stone, 4.2f, 6);
        });
        c.At(0, 7, .86f, () => Castle(c, flags, damage));
    }

    private static void Gate(SKCanvas c)
    {
        using var gate = Shape.Svg("M-11,42 L-11,26 C-11,12 11,12 11,26 L11,42Z");
        c.Toy(gate, Palette.Wood, 3.4f);
    }
}
