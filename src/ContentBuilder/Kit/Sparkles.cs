using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>
/// Textures for particles and light. They are white, so that the game gives them any colour; only crumbs and confetti
/// are solid and bring their shading along.
/// </summary>
internal static class Sparkles
{
    private static void Ray(SKCanvas c)
    {
        using var ray = Ink.Glow(0, 0, 48, SKColors.White, SKColors.White.Fade(.6f), SKColors.White.Fade(0));
        c.DrawPath(Shape.Oval(0, 0, 48, 5), ray);
    }

    /// <summary>Four-pointed twinkle with a soft heart.</summary>
    public static void Twinkle(SKCanvas c)
    {
        c.Halo(0, 0, 24, SKColors.White, .8f);
        foreach (float turn in new[] { 0f, 90f }) c.At(0, 0, 1, () => Ray(c), turn);
        using var core = Shape.Star(0, 0, 20, 5, 4, 1);
        c.Flat(core, SKColors.White);
    }

    public static void Ring(SKCanvas c)
    {
        using var ring = Shape.Oval(0, 0, 38, 38);
        c.Rim(ring, SKColors.White.Fade(.55f), 12, 4);
        c.Rim(ring, SKColors.White, 4, .8f);
    }

    /// <summary>Puff with a firm edge: dust under feet, a popped block.</summary>
    public static void Puff(SKCanvas c)
    {
        using var puff = Shape.Balls(-18, 8, 19, 17, 10, 17, 2, -10, 22, -2, 12, 18);
        c.Toy(puff, Palette.Snow with { Line = SKColor.Parse("#C4CEEC") }, 2.4f, 10);
    }

    /// <summary>Splinter of a burst sweet.</summary>
    public static void Crumb(SKCanvas c, Tone t, int kind)
    {
        using var crumb = kind switch
        {
            0 => Shape.Round(9, (-28, -14), (8, -30), (30, 4), (2, 30), (-24, 20)),
            1 => Shape.Round(8, (0, -32), (28, 20), (-28, 22)),
            _ => Shape.Oval(0, 0, 24, 24),
        };
        c.Toy(crumb, t, 6, 10);
        c.Flat(Shape.Oval(-8, -9, 5, 4), SKColors.White.Fade(.9f));
    }

    public static void Confetti(SKCanvas c, Tone t, int kind)
    {
        using var slip = kind switch
        {
            0 => Shape.Round(4, (-26, -12), (22, -20), (28, 12), (-20, 20)),
            1 => Shape.Svg("M-30,6 C-18,-20 -6,-20 0,0 C6,20 18,20 30,-6 L26,10 C16,34 -2,30 -8,8 C-14,-6 -20,0 -26,18Z"),
            _ => Shape.Star(0, 0, 30, 15, 5, 4),
        };
        c.Toy(slip, t, 3.4f, 6);
    }

    /// <summary>Sunbeams behind a reward; the game turns them.</summary>
    public static void Burst(SKCanvas c)
    {
        for (int i = 0; i < 12; i++)
            c.At(0, 0, 1, () =>
            {
                using var beam = Ink.Glow(0, 0, 50, SKColors.White.Fade(.95f), SKColors.White.Fade(.5f), SKColors.White.Fade(0));
                c.DrawPath(Shape.Round(1, (0, 0), (-6.5f, -50), (6.5f, -50)), beam);
            }, i * 30);
        c.Halo(0, 0, 26, SKColors.White);
    }

    /// <summary>Light that runs across a key or a card.</summary>
    public static void Sweep(SKCanvas c, float width, float height)
    {
        using var band = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(width, 0), [SKColors.White.Fade(0), SKColors.White.Fade(.8f), SKColors.White.Fade(0)], SKShaderTileMode.Clamp) };
        c.DrawRect(0, 0, width, height, band);
    }

    /// <summary>Pointing hand of the tutorial; its fingertip is at the upper left.</summary>
    public static void Hand(SKCanvas c, bool pressed)
    {
        var glove = Palette.Snow with { Line = Palette.Ink };
        c.At(3, 3, pressed ? .88f : .96f, () =>
        {
            using var cuff = Shape.Round(7, (2, 30), (36, 12), (46, 32), (14, 48));
            c.Toy(cuff, Palette.Red, 4, 6);
            using var hand = Shape.Svg("M-40,-44 C-33,-50 -26,-47 -22,-41 L-8,-20 C-4,-28 6,-28 9,-21 C14,-27 23,-24 24,-17 C30,-20 36,-15 36,-8 C38,6 36,14 32,20 L8,34 C-6,34 -18,26 -28,14 C-34,8 -28,-1 -20,3 L-16,5 L-42,-34 C-44,-38 -43,-42 -40,-44Z");
            c.Drop(hand, 6, .4f);
            c.Toy(hand, glove, 4, 9);
            c.Line("M-8,-20 L-2,-11 M9,-21 L14,-12 M24,-17 L28,-9", Palette.Ink.Fade(.45f), 3.4f);
        });
        if (!pressed) return;
        foreach (var (x1, y1, x2, y2) in new[] { (-42f, -24f, -49f, -18f), (-18f, -45f, -12f, -50f), (-46f, -40f, -50f, -42f) }) c.Line($"M{x1},{y1} L{x2},{y2}", Palette.Yellow.Base, 5);
    }
}
