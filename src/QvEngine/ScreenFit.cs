using System.Numerics;

namespace QvEngine;

/// <summary>How the screen's units lie in a window or picture of some size in pixels: as large as possible, in the middle.</summary>
public readonly record struct ScreenFit(int PixelWidth, int PixelHeight)
{
    /// <summary>Pixels for one unit.</summary>
    public float Scale => MathF.Max(MathF.Min(PixelWidth / Screen.Width, PixelHeight / Screen.Height), 0.001f);

    /// <summary>From a pixel, counted from the upper left, to the screen's units.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new((pixel.X - (PixelWidth / 2f)) / Scale, ((PixelHeight / 2f) - pixel.Y) / Scale);

    /// <summary>From the screen's units to a pixel, counted from the upper left.</summary>
    public Vector2 ToPixel(Vector2 point) => new((PixelWidth / 2f) + (point.X * Scale), (PixelHeight / 2f) - (point.Y * Scale));
}
