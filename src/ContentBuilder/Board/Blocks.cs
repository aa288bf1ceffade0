using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>
/// Board blocks, drawn in a 100 x 100 cell around (0,0). Each colour owns a silhouette and a mark:
/// heart + flame, clover + leaf, drop + wave, star + bolt, diamond + moon.
/// </summary>
internal static class Blocks
{
    public static SKPath Silhouette(Element e) => e switch
    {
        Element.Red => Shape.Svg("M0,42 C-10,36 -45,10 -45,-14 C-45,-34 -30,-43 -17,-41 C-8,-40 -2,-35 0,-31 C2,-35 8,-40 17,-41 C30,-43 45,-34 45,-14 C45,10 10,36 0,42Z"),
        Element.Green => Shape.Balls(-20, -20, 24, 20, -20, 24, -20, 20, 24, 20, 20, 24, 0, 0, 22),
        Element.Blue => Shape.Svg("M0,-46 C6,-46 10,-40 16,-32 C28,-18 40,-4 40,12 C40,32 22,43 0,43 C-22,43 -40,32 -40,12 C-40,-4 -28,-18 -16,-32 C-10,-40 -6,-46 0,-46Z"),
        Element.Yellow => Shape.Star(0, 4, 54, 32, 5, 19),
        _ => Shape.Round(19, (0, -52), (50, 0), (0, 52), (-50, 0)),
    };

    public static SKPath Mark(Element e) => e switch
    {
        Element.Red => Shape.Svg("M2,-22 C4,-12 17,-8 16,7 C15,18 7,22 0,22 C-8,22 -16,17 -16,7 C-16,0 -12,-3 -10,-10 C-7,-7 -5,-5 -4,-2 C-1,-8 -1,-14 2,-22Z"),
        Element.Green => Shape.Svg("M17,-18 C20,4 12,18 -6,17 C-8,17 -10,16 -12,15 L-18,21 L-21,17 L-15,11 C-22,-8 -4,-19 17,-18Z"),
        Element.Blue => Shape.Svg("M-21,4 C-17,-14 -2,-20 9,-13 C16,-8 15,2 8,3 C4,3 2,0 4,-4 C-4,-6 -7,4 0,10 C6,14 14,13 21,9 C17,20 6,23 -4,22 C-14,21 -21,14 -21,4Z"),
        Element.Yellow => Shape.Round(3, (5, -22), (-16, 5), (-3, 5), (-7, 23), (16, -5), (3, -5)),
        _ => Shape.Svg("M6,-21 C-8,-20 -19,-10 -18,4 C-17,17 -5,24 7,21 C12,20 17,16 19,12 C8,14 -1,8 -2,-2 C-3,-10 0,-17 6,-21Z"),
    };

    public static void Draw(SKCanvas c, Element e)
    {
        Sweet(c, e);
        using var mark = Mark(e);
        c.At(0, e switch { Element.Red => -4f, Element.Blue => 6, Element.Yellow => 4, _ => 0 }, 1.04f, () => MarkOn(c, mark, Palette.Of(e)));
    }

    /// <summary>Clears its row or, upright, its column.</summary>
    public static void Arrow(SKCanvas c, Element e, bool upright)
    {
        Sweet(c, e);
        using var mark = Mark(e);
        ArrowOn(c, mark, Palette.Of(e), upright);
    }

    private static void Sweet(SKCanvas c, Element e)
    {
        var t = Palette.Of(e);
        using var body = Silhouette(e);
        c.Drop(body, 6, .5f);
        c.Toy(body, t, 3.6f, 17);
        // A sunk, slightly lighter face gives the candy its thick glazed rim.
        using (var face = Shape.Move(body, 0, e == Element.Red ? -4 : 1, .7f, .7f))
        {
            c.Flat(face, t.Shade.Fade(.38f), 1.6f);
            c.At(0, 1.6f, 1, () =>
            {
                using var inner = Ink.Down(face.Bounds, t.Base, Ink.Mix(t.Base, t.Light, .55f));
                c.DrawPath(face, inner);
            });
        }
        Glaze(c, body, t);
    }

    public static void MarkOn(SKCanvas c, SKPath mark, Tone t)
    {
        c.At(0, 3, 1, () => c.Flat(mark, t.Deep.Fade(.5f), 1.5f));
        c.Rim(mark, t.Deep, 5.5f);
        c.Fade(mark, SKColors.White, Ink.Mix(SKColors.White, t.Light, .5f));
    }

    /// <summary>The wet highlight: a crescent that follows the upper left edge and melts away, one hard drop of light, glow from below.</summary>
    public static void Glaze(SKCanvas c, SKPath body, Tone t)
    {
        var b = body.Bounds;
        using (var inner = Shape.Move(body, b.MidX, b.MidY, .84f, .84f))
        using (var lower = Shape.Move(body, b.MidX, b.MidY, .84f, .84f, 5.5f, 8.5f))
        using (var crescent = inner.Op(lower, SKPathOp.Difference))
            if (crescent is not null)
            {
                using var melt = new SKPaint
                {
                    IsAntialias = true,
                    MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .6f),
                    Shader = SKShader.CreateLinearGradient(new(b.Left + b.Width * .2f, b.Top), new(b.Left + b.Width * .72f, b.Top + b.Height * .62f),
                        [SKColors.White.Fade(.95f), SKColors.White.Fade(.75f), SKColors.White.Fade(0)], [0, .45f, 1], SKShaderTileMode.Clamp),
                };
                c.DrawPath(crescent, melt);
            }
        c.At(b.Left + b.Width * .27f, b.Top + b.Height * .3f, 1, () => c.Flat(Shape.Oval(0, 0, 3, 5.4f), SKColors.White, .4f), 42);
        c.Inside(body, () =>
        {
            using var below = Ink.Glow(b.MidX, b.Bottom - b.Height * .04f, b.Width * .44f, t.Base.Fade(.75f), t.Base.Fade(0));
            below.BlendMode = SKBlendMode.Screen;
            c.DrawRect(b, below);
        });
    }

    /// <summary>A white double arrow lies across the sweet and shows which way it fires; the mark sits on it in colour.</summary>
    private static void ArrowOn(SKCanvas c, SKPath mark, Tone t, bool upright)
    {
        using var arrow = Shape.Join(
            Shape.Round(6, (-53, 0), (-31, -21), (-31, 21)), Shape.Round(6, (53, 0), (31, -21), (31, 21)),
            Shape.Box(-36, -10.5f, 72, 21, 2), Shape.Oval(0, 0, 24, 24));
        if (upright) arrow.Transform(SKMatrix.CreateRotationDegrees(90));
        c.At(0, 3, 1, () => c.Rim(arrow, t.Line.Fade(.4f), 9, 2));
        c.Toy(arrow, Palette.Snow with { Line = t.Line, Deep = t.Light, Shade = Ink.Mix(t.Light, SKColors.White, .55f) }, 3.4f, 8);
        c.At(0, 0, .76f, () =>
        {
            c.Fade(mark, t.Base, t.Shade);
            c.Rim(mark, t.Deep, 2.6f);
        });
    }
}
