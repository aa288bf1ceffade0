using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>
/// White shapes of light for blasts, sweeps and bolts. Most have a firm body and only a narrow glow: tinted, they keep their colour on the
/// blue board, where a wide veil would turn grey.
/// </summary>
internal static class Lights
{
    private static readonly SKColor White = SKColors.White;

    /// <summary>Four-pointed star with hollow sides.</summary>
    public static void Glint(SKCanvas c)
    {
        using var star = Shape.Svg("M0,-50 Q6,-6 50,0 Q6,6 0,50 Q-6,6 -50,0 Q-6,-6 0,-50Z");
        c.Halo(0, 0, 30, White, .45f);
        c.Flat(star, White);
    }

    /// <summary>The first instant of a burst: a bright heart with rays of two lengths.</summary>
    public static void Flash(SKCanvas c)
    {
        c.Halo(0, 0, 46, White, .9f);
        c.Flat(Shape.Star(0, 0, 54, 13, 4, 1), White, .6f);
        c.Flat(Shape.Star(0, 0, 38, 13, 4, 1, -45), White, .6f);
        c.Flat(Shape.Oval(0, 0, 19, 19), White, 4);
    }

    /// <summary>A pool of shade that quiets the blocks below something that has to be seen. A strong violet, which stays a colour on cream too.</summary>
    public static void Shade(SKCanvas c)
    {
        var night = SKColor.Parse("#3226B4");
        using var pool = Ink.Glow(0, 0, 54, night, night, night.Fade(.9f), night.Fade(.5f), night.Fade(0));
        c.DrawCircle(0, 0, 54, pool);
    }

    /// <summary>The front of a blast: sharp outside, melting inwards.</summary>
    public static void Wave(SKCanvas c)
    {
        using var front = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(default, 54, [White.Fade(0), White.Fade(.3f), White, White, White.Fade(0)], [.66f, .86f, .92f, .97f, 1], SKShaderTileMode.Clamp),
        };
        c.DrawCircle(0, 0, 54, front);
    }

    /// <summary>A spark that flies to the right.</summary>
    public static void Streak(SKCanvas c) => c.Flat(Shape.Svg("M1,8 C14,6 30,2 40,2 C48,2 48,14 40,14 C30,14 14,10 1,8Z"), White, .5f);

    /// <summary>The same from end to end, so that it can be bent into a line of any length.</summary>
    public static void Band(SKCanvas c, float size, float softness)
    {
        using var band = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(default, new(0, size), [White.Fade(0), White, White, White.Fade(0)], [0, softness, 1 - softness, 1], SKShaderTileMode.Clamp),
        };
        c.DrawRect(0, 0, size, size, band);
    }

    /// <summary>A long spindle of light, pointed at both ends.</summary>
    public static void Beam(SKCanvas c) => c.Flat(Shape.Svg("M2,16 C30,4 98,4 126,16 C98,28 30,28 2,16Z"), White, 1.6f);

    /// <summary>The tail of a comet, solid up to its blunt right end.</summary>
    public static void Tail(SKCanvas c) => c.Flat(Shape.Svg("M2,20 C50,15 100,3 138,3 C162,3 162,37 138,37 C100,37 50,25 2,20Z"), White, 1.2f);

    /// <summary>The bow wave of a sweep, which runs to the right.</summary>
    public static void Bow(SKCanvas c)
    {
        using var bow = Shape.Svg("M-34,-50 C14,-42 42,-16 48,0 C42,16 14,42 -34,50 C-8,30 4,14 4,0 C4,-14 -8,-30 -34,-50Z");
        c.Flat(bow, White.Fade(.6f), 2.4f);
        c.Flat(bow, White);
    }

    /// <summary>A short crackle of lightning.</summary>
    public static void Crackle(SKCanvas c, int kind)
    {
        string way = kind switch
        {
            0 => "M-44,2 L-24,-14 L-10,12 L10,-12 L22,8 L44,-2",
            1 => "M-44,-8 L-20,10 L-4,-14 L16,6 L44,-12 M-4,-14 L6,-30",
            _ => "M-44,8 L-28,-8 L-6,4 L8,-16 L24,12 L44,4 M-6,4 L-12,24",
        };
        c.Line(way, White.Fade(.6f), 13, 3.4f);
        c.Line(way, White, 6);
    }

    /// <summary>Three gusts that chase each other against the clock.</summary>
    public static void Whirl(SKCanvas c)
    {
        using var gust = Shape.Svg("M44,24 C58,-12 32,-52 -6,-51 C-16,-51 -17,-41 -7,-41 C26,-44 52,-12 44,24Z");
        using var melt = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(44, 24), new(6, -48), [White.Fade(.1f), White], SKShaderTileMode.Clamp) };
        for (int i = 0; i < 3; i++) c.At(0, 0, 1, () => c.DrawPath(gust, melt), i * 120);
    }

    /// <summary>The golden edge of a cell whose block was matched.</summary>
    public static void CellRim(SKCanvas c)
    {
        using var cell = Shape.Box(-45, -45, 90, 90, 20);
        c.Rim(cell, Palette.Yellow.Base, 9, 2.6f);
        c.Rim(cell, White, 4);
    }

    /// <summary>The whole of such a cell.</summary>
    public static void Cell(SKCanvas c) => c.Flat(Shape.Box(-46, -46, 92, 92, 20), White, 2.4f);
}
