using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace QvEngine.Tests.Drawing;

/// <summary>OpenGL without a display: a real driver, but what it draws is seen by nobody.</summary>
internal sealed unsafe class OffscreenGl : IDisposable
{
    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _gl;

    private OffscreenGl(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        _window = window;
        _gl = gl;
        Context = context;
    }

    public GRContext Context { get; }

    /// <summary>Null when the machine has no OpenGL at all.</summary>
    public static OffscreenGl? TryCreate()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var window = SDL_CreateWindow("offscreen", 64, 64, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        var gl = window == null ? null : SDL_GL_CreateContext(window);
        if (gl == null) return null;
        using var functions = GRGlInterface.Create(static name => SDL_GL_GetProcAddress(name));
        return GRContext.CreateGl(functions) is { } context ? new OffscreenGl(window, gl, context) : null;
    }

    public SKSurface MakeSurface(int width, int height) => SKSurface.Create(Context, true, new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));

    public void Dispose()
    {
        Context.Dispose();
        SDL_GL_DestroyContext(_gl);
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
