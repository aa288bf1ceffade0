using System.Numerics;
using QvEngine.Drawing.Memory;
using QvValues;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Draws all scenes onto a canvas of any size: the window's on OpenGL, or one in memory.</summary>
/// <param name="gpu">The OpenGL context of the canvases to draw on, or null for pictures in memory.</param>
public sealed class FrameRenderer(GRContext? gpu = null) : IDisposable
{
    private static readonly Rect WholeScreen = new(-Screen.Width / 2, -Screen.Height / 2, Screen.Width, Screen.Height);

    private readonly DrawList _list = new(gpu);
    private readonly MemoryPainter _memory = new();
    private readonly SKPixmap _pixels = new();

    /// <summary>Fills the edges of a window that is wider or higher than the screen.</summary>
    public SKColor EdgeColor { get; set; } = new(0x4A, 0x2A, 0x5E);

    internal int StepCount => _list.Steps.Length;

    /// <summary>Draws the state of this moment.</summary>
    public void Draw(SKSurface surface, int width, int height)
    {
        Collect(width, height);
        Replay(surface);
    }

    public void Dispose()
    {
        _list.TextPages.Dispose();
        _memory.Dispose();
        _pixels.Dispose();
    }

    /// <summary>First half: finds out what is to be seen on a target of this size.</summary>
    internal void Collect(int width, int height)
    {
        _list.Begin(WholeScreen, new ScreenFit(width, height).Scale, new Vector2(width, height) / 2);
        SceneDrawing.DrawAll(_list);
    }

    /// <summary>Second half: draws it.</summary>
    internal void Replay(SKSurface surface)
    {
        var canvas = surface.Canvas;
        canvas.Clear(EdgeColor);
        if (gpu is null && surface.PeekPixels(_pixels))
        {
            _memory.Paint(_list, _pixels, WholeScreen);
            return;
        }

        canvas.Save();
        canvas.Translate(_list.MiddlePixel.X, _list.MiddlePixel.Y);
        canvas.Scale(_list.PixelsPerUnit, -_list.PixelsPerUnit);
        canvas.ClipRect(new SKRect(WholeScreen.X, WholeScreen.Y, WholeScreen.MaxX, WholeScreen.MaxY));
        _list.Replay(canvas);
        canvas.Restore();
    }
}
