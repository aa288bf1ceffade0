using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>Paints the bands: a slanted strip of light with speed lines, and the hero bursting over its edges.</summary>
internal static class CutInPainter
{
    private static readonly SKPath Strip = Shape.Svg("M0,232 L720,198 L720,456 L0,490Z");

    /// <summary>Heads and weapons may leave the strip at the top, not below.</summary>
    private static readonly SKPath Stand = Shape.Svg("M0,0 L720,0 L720,456 L0,490Z");

    public static void Paint(SKCanvas c, Illustration hero)
    {
        var cut = hero.CutIn ?? throw new InvalidOperationException($"{hero.Name} has no cut-in. Add one to the illustration.");
        var tone = Palette.Of(hero.Element);
        c.Inside(Strip, () => Rush(c, tone, new(CutIn.Middle.X + (cut.Focus.X * CutIn.Scale), CutIn.Middle.Y + (cut.Focus.Y * CutIn.Scale))));
        var stage = Stage.Set(hero with { Pose = cut.Pose, Face = cut.Face, Pieces = cut.Pieces, Lamp = null, Area = new(-246, -224, 246, 120) });
        Edge(c, 232, 198);
        c.Inside(Stand, () => c.At(CutIn.Middle.X, CutIn.Middle.Y, CutIn.Scale, () => stage.Paint(c)));
        Edge(c, 490, 456);

        // A feather or a flame that reaches the picture's upper edge melts there.
        using var melt = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateLinearGradient(default, new(0, CutIn.Height), [SKColors.White.Fade(0), SKColors.White], [0, .05f], SKShaderTileMode.Clamp),
        };
        c.DrawRect(0, 0, CutIn.Width, CutIn.Height, melt);
    }

    private static void Rush(SKCanvas c, Tone t, SKPoint focus)
    {
        using (var light = Ink.Glow(focus.X, focus.Y, 560, t.Light, t.Base, t.Shade, t.Deep, t.Line)) c.DrawPaint(light);
        c.Halo(focus.X, focus.Y, 150, SKColors.White, .85f);
        for (int i = 0; i < 74; i++)
        {
            float angle = i * 137.5f, wide = 1 + ((i * 7) % 5 * 1.5f), near = 90 + ((i * 53) % 150);
            var color = i % 3 == 0 ? t.Line.Fade(.5f) : SKColors.White.Fade(i % 3 == 1 ? .75f : .4f);
            c.At(focus.X, focus.Y, 1, () =>
            {
                using var line = Shape.Svg(FormattableString.Invariant($"M{near},0 L900,{-wide * 5} L900,{wide * 5}Z"));
                c.Flat(line, color, .4f);
            }, angle);
        }
    }

    private static void Edge(SKCanvas c, float left, float right)
    {
        string line = FormattableString.Invariant($"M-9,{left} L{CutIn.Width + 9},{right}");
        c.Line(line, Palette.Gold.Line, 12);
        c.Line(line, Palette.Gold.Base, 7.6f);
        c.Line(line, Palette.Gold.Light, 2.4f);
    }
}
