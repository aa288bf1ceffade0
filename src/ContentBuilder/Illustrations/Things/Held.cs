using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>A thing in a hand: drawn upright, with the grip at (0, 0).</summary>
/// <param name="Paint">Its painter.</param>
/// <param name="Turn">Degrees from upright on the picture, positive to the right.</param>
/// <param name="Size">How large.</param>
/// <param name="Near">How fast it grows towards its tip: 0 for a thing seen from the side, .0025 for one that points at the viewer.</param>
/// <param name="Short">What foreshortening leaves of its length.</param>
internal sealed record Held(Action<SKCanvas> Paint, float Turn, float Size = 1, float Near = 0, float Short = 1)
{
    /// <summary>Whether it lies in the open hand, not behind its fingers.</summary>
    public bool IsOnTop { get; init; }

    public void Draw(SKCanvas c, float x, float y)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(Turn);
        c.Scale(Size, Size * Short);
        if (Near != 0) c.Concat(new SKMatrix(1, 0, 0, 0, 1, 0, 0, Near, 1));
        Paint(c);
        c.Restore();
    }
}
