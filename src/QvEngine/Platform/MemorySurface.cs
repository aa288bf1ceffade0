using QvEngine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>Draws in memory, on all processors, and hands the picture to the window: for machines without a graphics card.</summary>
internal sealed unsafe class MemorySurface(nint window) : WindowSurface
{
    private SKSurface? _surface;
    private nint _pixels;

    public override FrameRenderer Renderer { get; } = new();

    private SDL_Window* Window => (SDL_Window*)window;

    public override SKSurface Begin(int width, int height)
    {
        // The window's own picture changes with its size, so it is asked for each time.
        var target = SDL_GetWindowSurface(Window);
        if (target == null) throw new InvalidOperationException($"The window cannot be drawn on: {SDL_GetError()}");
        if (_surface != null && _pixels == target->pixels) return _surface;
        _surface?.Dispose();
        _pixels = target->pixels;
        var format = new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Premul);
        _surface = SKSurface.Create(format, target->pixels, target->pitch)
            ?? throw new InvalidOperationException($"The window's pixel format {target->format} cannot be drawn on.");
        return _surface;
    }

    public override bool End() => SDL_UpdateWindowSurface(Window);

    public override void Dispose()
    {
        Renderer.Dispose();
        _surface?.Dispose();
    }
}
