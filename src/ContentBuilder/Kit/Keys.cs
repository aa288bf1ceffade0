using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What a finger presses. Anatomy of a key: shadow, lip, face, gloss. Pressing hides the lip.</summary>
internal static class Keys
{
    private const float Lip = 7;

    public static void Box(SKCanvas c, SKRect r, Tone t, bool pressed = false)
    {
        float radius = MathF.Min(r.Height * .36f, 26);
        Draw(c, r, t, pressed, b => Shape.Box(b.Left, b.Top, b.Width, b.Height, radius));
    }

    public static void Round(SKCanvas c, SKRect r, Tone t, bool pressed = false) =>
        Draw(c, r, t, pressed, b => Shape.Oval(b.MidX, b.MidY, b.Width / 2, b.Height / 2));

    private static void Draw(SKCanvas c, SKRect r, Tone t, bool pressed, Func<SKRect, SKPath> shape)
    {
        float sink = pressed ? Lip - 2 : 0;
        // The lip is the same face once more, lower down: that way round keys have one too.
        var face = new SKRect(r.Left, r.Top + sink, r.Right, r.Bottom - Lip + sink);
        using var top = shape(face);
        using var foot = Shape.Move(top, 0, 0, 1, 1, 0, Lip - sink);
        using var whole = Shape.Join(top, foot, Shape.Box(face.Left, face.MidY, face.Width, Lip - sink, 0));
        c.Drop(whole, pressed ? 2 : 4, .4f);
        c.Rim(whole, t.Line, 6);
        c.Flat(whole, t.Deep);
        c.Inside(whole, () => c.At(0, -1.6f, 1, () => c.Rim(whole, t.Light.Fade(.5f), 2.2f, .6f)));
        c.Toy(top, pressed ? t with { Light = t.Base, Base = t.Shade, Shade = t.Deep } : t, 0, MathF.Min(face.Height * .16f, 10));

        // The gloss ends in a soft curve: a straight cut looks like tape.
        using var inner = Shape.Move(top, face.MidX, face.MidY, 1 - 12 / face.Width, 1 - 10 / face.Height);
        using var bow = Shape.Oval(face.MidX, face.Top - face.Height * .12f, face.Width * .78f, face.Height * .56f);
        using var shine = inner.Op(bow, SKPathOp.Intersect);
        c.Fade(shine, SKColors.White.Fade(pressed ? .16f : .55f), SKColors.White.Fade(.1f));
    }
}
