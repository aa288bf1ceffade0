using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Figures.Helpers;

/// <summary>What the helpers wear in place of clothes.</summary>
internal static class Straps
{
    /// <summary>A belt, a collar, a scarf or a hem: a band with its outline.</summary>
    public static void Strap(this SKCanvas c, string way, Tone t, float width)
    {
        c.Line(way, t.Line, width + 4.4f);
        c.Line(way, t.Shade, width);
        c.At(0, -width * .14f, 1, () => c.Line(way, t.Base, width * .66f));
    }
}
