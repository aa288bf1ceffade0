using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Grades, ranks and medals.</summary>
internal static class Stars
{
    /// <summary>As many stars as fit a square best: around its middle, the first on top.</summary>
    public static void Ring(SKCanvas c, int count)
    {
        float radius = count == 1 ? 0 : 20 + count * 2, size = count == 1 ? .9f : .62f - count * .04f;
        for (int i = 0; i < count; i++)
        {
            float angle = MathF.Tau * i / count + (count == 2 ? MathF.PI / 2 : 0);
            c.At(MathF.Sin(angle) * radius, 2 - MathF.Cos(angle) * radius, size, () => Star(c, Palette.Yellow));
        }
    }

    public static void Star(SKCanvas c, Tone t)
    {
        using var star = Shape.Star(0, 3, 50, 26, 5, 10);
        c.Toy(star, t, 6.5f, 11);
        if (t != Palette.Off) c.Line("M-8,-20 L-13,-9", SKColors.White, 6);
    }

    /// <summary>Empty place for a star, sunk into the plate.</summary>
    public static void Socket(SKCanvas c)
    {
        using var star = Shape.Star(0, 3, 48, 25, 5, 10);
        c.Flat(star, SKColor.Parse("#D9B987"));
        c.Inside(star, () => Brush.Edge(c, star, Palette.Cream.Line.Fade(.75f), 2, 6, 5));
        c.Rim(star, SKColors.White.Fade(.35f), 2);
    }

    /// <summary>Medal of a place in a ranking: the first three carry their number between laurels, all others get it from the game.</summary>
    public static void Rank(SKCanvas c, int place)
    {
        var t = place switch { 1 => Palette.Gold, 2 => Palette.Steel, 3 => Frames.Bronze, _ => Palette.Cream };
        if (place > 3)
        {
            c.Toy(Shape.Oval(0, 0, 34, 34), t, 4.2f, 8);
            return;
        }
        foreach (float s in new[] { 1f, -1f })
            c.At(0, 0, 1, () =>
            {
                for (int i = 0; i < 4; i++)
                {
                    float turn = 62 - i * 27, a = turn * MathF.PI / 180;
                    c.At(MathF.Cos(a) * 36, 6 + MathF.Sin(a) * 35, 1, () => c.Toy(Shape.Svg("M0,10 C-7,4 -6,-8 2,-13 C9,-6 7,4 0,10Z"), Palette.Green, 2.6f, 4), turn - 8);
                }
            }, 0, s < 0);
        using (var crown = Shape.Move(Shape.Svg(Icons.Marks.Crown), 0, 0, .95f, .8f, 0, -33)) c.Toy(crown, t, 3.6f, 4);
        c.Toy(Shape.Oval(0, 4, 31, 31), t, 4.2f, 8, .2f);
        c.Toy(Shape.Oval(0, 4, 22, 22), t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 2.2f, 5);
        c.Title(place.ToString(), 0, 4, 36, SKColors.White, t.Line, 3.4f);
    }
}
