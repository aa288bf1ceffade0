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

    /// <summary>The window's own picture, where it has colours of another kind than ours; otherwise null, and we draw right into it.</summary>
    private SDL_Surface* _shown;
    private SDL_Surface* _drawn;

    public override FrameRenderer Renderer { get; } = new();

    private SDL_Window* Window => (SDL_Window*)window;

    /// <summary>Whether this window takes pictures from memory. Some systems only take them from a graphics driver.</summary>
    public static bool IsPossible(SDL_Window* window) => SDL_GetWindowSurface(window) != null;

    public override SKSurface? Begin(int width, int height)
    {
        // The window's own picture changes with its size, so it is asked for each time. A new one may lie where the old one did.
        var target = SDL_GetWindowSurface(Window);
        if (target == null) return null;
        _shown = target->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 ? null : target;
        if (_shown != null) target = FindDrawn(target->w, target->h);
        if (target == null) return null;
        if (_surface != null && _target == (target->pixels, target->w, target->h)) return _surface;
        _surface?.Dispose();
        _target = (target->pixels, target->w, target->h);
        var format = new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Premul);
        return _surface = SKSurface.Create(format, target->pixels, target->pitch);
    }

    public override bool End()
    {
        if (_shown != null)
        {
            // SDL takes ten bits for a colour as a sign of a screen with brighter colours than ours, and would make them pale.
            SDL_SetSurfaceColorspace(_shown, SDL_Colorspace.SDL_COLORSPACE_SRGB);
            SDL_BlitSurface(_drawn, null, _shown, null);
        }

        return SDL_UpdateWindowSurface(Window);
    }

    public override void Dispose()
    {
        Renderer.Dispose();
        _surface?.Dispose();
        SDL_DestroySurface(_drawn);
    }

    private SDL_Surface* FindDrawn(int width, int height)
    {
        if (_drawn != null && _drawn->w == width && _drawn->h == height) return _drawn;
        SDL_DestroySurface(_drawn);
        return _drawn = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
    }
}
