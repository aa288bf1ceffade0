using QvEngine.Drawing;
using SkiaSharp;

namespace QvEngine.Platform;

/// <summary>What a window is painted on: a graphics driver's buffer, or memory where there is no such driver.</summary>
internal abstract class WindowSurface : IDisposable
{
    public abstract FrameRenderer Renderer { get; }

    /// <summary>The computer has slept since this was made. A graphics card may have forgotten all pictures then, and no driver tells of it.</summary>
    public virtual bool HasSlept => false;

    /// <summary>The surface for the next picture, at the window's size in pixels. Null when the device was lost.</summary>
    public abstract SKSurface? Begin(int width, int height);

    /// <summary>Shows the picture. False when the device was lost: the caller makes a new surface.</summary>
    public abstract bool End();

    public abstract void Dispose();
}
