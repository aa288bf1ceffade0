using QvEngine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>Draws in memory, on all processors, and hands the picture to the window: for machines without a graphics card.</summary>
internal sealed unsafe class MemorySurface(nint window) : WindowSurface
{
    private SKSurface? _surface;
    private (nint Pixels, int Width, int Height) _target;

    public override FrameRenderer Renderer { get; } = new();

    private SDL_Window* Window => (SDL_Window*)window;

    public override SKSurface? Begin(int width, int height)
    {
        // The window's own picture changes with its size, so it is asked for each time. A new one may lie where the old one did.
        var target = SDL_GetWindowSurface(Window);
        if (target == null) return null;
        if (_surface != null && _target == (target->pixels, target->w, target->h)) return _surface;
        _surface?.Dispose();
        _target = (target->pixels, target->w, target->h);
        var format = new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Premul);
        return _surface = SKSurface.Create(format, target->pixels, target->pitch);
    }

    public override bool End() => SDL_UpdateWindowSurface(Window);

    public override void Dispose()
    {
        Renderer.Dispose();
        _surface?.Dispose();
    }
}
