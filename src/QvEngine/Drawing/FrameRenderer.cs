using System.Numerics;
using QvEngine.Drawing.Lettering;
using QvEngine.Drawing.Memory;
using QvEngine.Widgets;
using QvValues;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Draws all scenes onto a surface of any size: the window's on OpenGL, or one in memory.</summary>
/// <param name="gpu">The OpenGL context of the surfaces to draw on, or null for pictures in memory.</param>
public sealed class FrameRenderer(GRContext? gpu = null) : IDisposable
{
    /// <summary>Nearly all pictures are painted with so many pixels for each unit.</summary>
    private const float PaintedDensity = 2;

    private static readonly Rect WholeScreen = new(-Screen.Width / 2, -Screen.Height / 2, Screen.Width, Screen.Height);

    private readonly MemoryPainter _memory = new();
    private readonly SKPixmap _pixels = new();
    private DrawList? _list;
    private DrawList? _lastList;
    private SKSurface? _lastSurface;

    /// <summary>Fills the edges of a window that is wider or higher than the screen.</summary>
    public SKColor EdgeColor { get; set; } = new(0x4A, 0x2A, 0x5E);

    internal GRContext? Gpu => gpu;

    /// <summary>Where painted lines of text are kept.</summary>
    internal TextPages TextPages { get; } = new(gpu);

    internal DrawList List => _list ??= new DrawList(this);

    /// <summary>Draws the state of this moment.</summary>
    public void Draw(SKSurface surface, int width, int height)
    {
        Collect(width, height);
        Replay(surface);
    }

    public void Dispose()
    {
        TextPages.Dispose();
        _memory.Dispose();
        _pixels.Dispose();
    }

    /// <summary>First half: finds out what is to be seen on a target of this size. False: the same as last time.</summary>
    internal bool Collect(int width, int height)
    {
        // Who waited for the end of the frame may have changed something after the layout.
        LayoutPass.Settle();
        TextureMemory.BeginFrame();
        TextPages.BeginFrame();
        (_list, _lastList) = (_lastList ?? new DrawList(this), List);
        List.Begin(WholeScreen, new ScreenFit(width, height).Scale, new Vector2(width, height) / 2);
        if (gpu is not null) TextureMemory.IsWindowFine = List.PixelsPerUnit * TexturePixels.EnoughToHalve > PaintedDensity;
        SceneDrawing.DrawAll(List);
        return !List.End(_lastList);
    }

    /// <summary>Second half: draws it.</summary>
    /// <param name="showsLast">The surface still has the last picture. In memory only what changed since is painted.</param>
    internal void Replay(SKSurface surface, bool showsLast = false)
    {
        showsLast &= ReferenceEquals(surface, _lastSurface);
        _lastSurface = surface;
        if (showsLast && gpu is null && surface.PeekPixels(_pixels))
        {
            _memory.Paint(List, _pixels, WholeScreen, _lastList, EdgeColor);
            return;
        }

        surface.Canvas.Clear(EdgeColor);
        Replay(List, surface, WholeScreen);
    }

    /// <summary>Paints an object and all below it into a picture of its own, which shows a rectangle of the screen.</summary>
    internal SKImage Paint(GameObject root, Rect area, float pixelsPerUnit)
    {
        int width = Math.Max(1, (int)MathF.Ceiling(area.Width * pixelsPerUnit)), height = Math.Max(1, (int)MathF.Ceiling(area.Height * pixelsPerUnit));
        var info = new SKImageInfo(width, height, gpu is null ? SKColorType.Bgra8888 : SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = gpu is null ? SKSurface.Create(info) : SKSurface.Create(gpu, true, info);
        var list = new DrawList(this);
        list.Begin(area, pixelsPerUnit, new Vector2(-area.X, area.MaxY) * pixelsPerUnit);
        SceneDrawing.DrawOpen(list, root);
        foreach (var step in list.Steps) step.Texture?.Finish();
        surface.Canvas.Clear(SKColors.Transparent);
        Replay(list, surface, area);
        return surface.Snapshot();
    }

    private void Replay(DrawList list, SKSurface surface, Rect area)
    {
        if (gpu is null && surface.PeekPixels(_pixels))
        {
            _memory.Paint(list, _pixels, area);
            return;
        }

        var canvas = surface.Canvas;
        canvas.Save();
        canvas.Translate(list.MiddlePixel.X, list.MiddlePixel.Y);
        canvas.Scale(list.PixelsPerUnit, -list.PixelsPerUnit);
        canvas.ClipRect(new SKRect(area.X, area.Y, area.MaxX, area.MaxY));
        list.Replay(canvas);
        canvas.Restore();
    }
}
