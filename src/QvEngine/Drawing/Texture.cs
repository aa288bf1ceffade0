using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>A picture in memory that the renderer can draw from. Sprites of one texture go out in one batch.</summary>
public sealed class Texture(string name, SKImage image) : IDisposable
{
    public string Name { get; } = name;

    public int Width => Image.Width;

    public int Height => Image.Height;

    internal SKImage Image { get; } = image;

    public void Dispose() => Image.Dispose();
}
