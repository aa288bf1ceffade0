using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>
/// White light for the battles, which effects tint: cuts, pillars, domes and circles. Over the bright meadow only firm shapes are seen, so each
/// has a solid body; an effect lays a coloured one below a smaller white one.
/// </summary>
internal static class BattleLights
{
    private static readonly SKColor White = SKColors.White;

    /// <summary>The way of a blade through the air: thick in the middle, two needles at the ends. It runs from the upper left to the lower right.</summary>
    public static void Cut(SKCanvas c)
    {
        using var cut = Shape.Svg("M-54,-26 C-26,-40 30,-30 54,30 C24,-8 -14,-20 -54,-26Z");
        c.Flat(cut, White.Fade(.7f), 1.6f);
        c.Flat(cut, White);
    }

    /// <summary>A straight gash that opens and closes.</summary>
    public static void Gash(SKCanvas c, float width, float height)
    {
        float y = height / 2;
        using var gash = Shape.Svg(FormattableString.Invariant($"M2,{y} C{width * .3f},{height * .12f} {width * .6f},{height * .04f} {width - 2},{y} C{width * .6f},{height * .96f} {width * .3f},{height * .88f} 2,{y}Z"));
        c.Flat(gash, White, .6f);
    }

    /// <summary>Light that stands on a round foot and melts upwards and to the sides: whoever stands in it is still seen.</summary>
    public static void Pillar(SKCanvas c, float width, float height)
    {
        using var up = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [White.Fade(0), White.Fade(.45f), White.Fade(.8f)], [0, .6f, 1], SKShaderTileMode.Clamp);
        using var across = SKShader.CreateLinearGradient(default, new(width, 0), [White.Fade(0), White.Fade(.75f), White.Fade(.45f), White.Fade(.75f), White.Fade(0)], [0, .2f, .5f, .8f, 1], SKShaderTileMode.Clamp);
        using var both = SKShader.CreateCompose(across, up, SKBlendMode.DstIn);
        using var paint = new SKPaint { Shader = both, IsAntialias = true };
        float foot = width * .17f;
        float ground = height - foot - 3;
        using var column = Shape.Join(Shape.Box(3, 0, width - 6, ground, 0), Shape.Oval(width / 2, ground, (width / 2) - 3, foot));
        c.DrawPath(column, paint);
    }

    /// <summary>A bubble that holds off blows: a firm rim, a breath of colour within, a window of light.</summary>
    public static void Dome(SKCanvas c)
    {
        using var body = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(8, 12), 62, [White.Fade(.06f), White.Fade(.16f), White.Fade(.62f)], [0, .66f, 1], SKShaderTileMode.Clamp) };
        c.DrawCircle(0, 0, 51, body);
        c.Rim(Shape.Oval(0, 0, 50, 50), White, 3.4f);
        c.Line("M-38,-12 C-34,-28 -22,-38 -8,-41", White, 7, .5f);
        c.Flat(Shape.Oval(-39, 2, 3.4f, 4.6f), White, .5f);
        c.Line("M22,40 C32,34 39,25 42,14", White.Fade(.7f), 3.4f, .5f);
    }

    /// <summary>Two rings with stars and strokes between them. Flattened, it lies on the ground.</summary>
    public static void Circle(SKCanvas c)
    {
        c.Rim(Shape.Oval(0, 0, 52, 52), White, 3);
        c.Rim(Shape.Oval(0, 0, 37, 37), White, 2);
        for (int i = 0; i < 8; i++)
            c.At(0, 0, 1, () =>
            {
                if (int.IsEvenInteger(i)) c.Flat(Shape.Star(0, -44.5f, 6.4f, 2.6f, 4, .5f), White);
                else c.Line("M-5,-45 L5,-45 M0,-41 L0,-49", White, 2);
            }, i * 45);
    }

    /// <summary>Half a ring that the ground throws up when something heavy lands.</summary>
    public static void Quake(SKCanvas c)
    {
        using var ring = Shape.Star(0, 0, 53, 44, 17, 2);
        using var hole = Shape.Star(0, 0, 42, 36, 17, 2);
        using var rim = ring.Op(hole, SKPathOp.Difference);
        c.Flat(rim, White, .5f);
    }

    /// <summary>A splinter of a broken bubble.</summary>
    public static void Shard(SKCanvas c, int kind)
    {
        using var shard = kind switch
        {
            0 => Shape.Round(3, (-26, -30), (30, -8), (-6, 34)),
            1 => Shape.Round(3, (-30, -4), (14, -32), (26, 24)),
            _ => Shape.Round(3, (-14, -36), (22, -10), (6, 34), (-24, 10)),
        };
        c.Flat(shard, White.Fade(.6f));
        c.Rim(shard, White, 5);
    }
}
