using SkiaSharp;

namespace ContentBuilder.Films;

/// <summary>A part of a film that is seen from one place. Its pictures are drawn side by side, so drawing changes nothing.</summary>
internal abstract class Shot
{
    public const int Width = 720, Height = 1280;

    public abstract float Seconds { get; }

    public static SKSurface NewPicture() => SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));

    /// <param name="time">Seconds since the shot began; a little below 0 while it melts in.</param>
    public abstract void Draw(SKCanvas c, float time);

    /// <summary>0 before <paramref name="from"/>, 1 after <paramref name="to"/>.</summary>
    protected static float Part(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);

    /// <summary>Moves closer to a point of the picture, which stays where it is.</summary>
    protected static void Zoom(SKCanvas c, float x, float y, float zoom) => c.Scale(zoom, zoom, x, y);

    /// <summary>The way of something thrown, which rises by <paramref name="height"/> in the middle.</summary>
    protected static SKPoint Arc(SKPoint from, SKPoint to, float height, float part) =>
        new(float.Lerp(from.X, to.X, part), float.Lerp(from.Y, to.Y, part) - (4 * height * part * (1 - part)));

    /// <summary>A number from 0 to 1 that looks like chance and is the same in every picture.</summary>
    protected static float Scatter(int index, int kind)
    {
        double wave = Math.Sin((index * 12.9898) + (kind * 78.233)) * 43758.5453;
        return (float)(wave - Math.Floor(wave));
    }
}
