using System.Diagnostics;
using System.Runtime.InteropServices;
using QvEngine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>Draws with Skia on the window's OpenGL buffer.</summary>
internal sealed unsafe class GlSurface : WindowSurface
{
    /// <summary>
    /// A card takes pictures only whole. Those of all pages that people use take 730 MB; with less, each change of page would read some anew.
    /// </summary>
    private const long PictureBudget = 768 << 20;

    /// <summary>The same for who looks at nearly every page: up to 970 MB. Only where a quarter of the computer's memory is as much.</summary>
    private const long AmpleBudget = 1024 << 20;

    /// <summary>So long Skia keeps the memory of a released picture for another one of exactly its size. Only a film has such.</summary>
    private const long SpareMilliseconds = 1000;

    private const double LateSeconds = 0.5;

    /// <summary>After so many pictures that did not wait for the display the game tries again whether it takes them.</summary>
    private const int PicturesBetweenTries = 1200;

    private const uint Rgba8 = 0x8058;
    private const uint RendererName = 0x1F01;

    /// <summary>
    /// What a large window gets. It shows nearly all pictures finer than their half: 1,260 MB. Many cards keep them in the computer's own memory:
    /// where a quarter of that is less, it is a quarter, but never less than in the usual window.
    /// </summary>
    private static readonly long LargeWindowBudget = Math.Clamp(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 4, PictureBudget, 1536 << 20);

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _gl;
    private readonly GRContext _context;
    private readonly long _usualBudget = TextureMemory.Budget;

    /// <summary>How far the date is ahead of the steady clock, which stands still while the computer sleeps.</summary>
    private readonly TimeSpan _ahead = Ahead();

    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    /// <summary>How many pictures are still shown without waiting for the display; 0 while it is waited for.</summary>
    private int _unawaited;

    /// <summary>Pictures in a row that the display did not take for long. A single one may have had much to draw.</summary>
    private int _late;

    private GlSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        _window = window;
        _gl = gl;
        _context = context;
        Renderer = new FrameRenderer(context);
        TextureMemory.IsOnCard = true;
        TextureMemory.Budget = LargeWindowBudget < AmpleBudget ? PictureBudget : AmpleBudget;
    }

    public override FrameRenderer Renderer { get; }

    public override bool HasSlept => (Ahead() - _ahead).Duration() > TimeSpan.FromSeconds(5);

    /// <summary>
    /// Null when the machine has no usable OpenGL, or only one that the processor has to play: our own drawing in memory takes a third
    /// of its time. SVGA3D, the card of many virtual machines, is not used either: parts of what Skia draws on it can be missing.
    /// </summary>
    public static GlSurface? TryCreate(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null) return null;
        if (DrawsWorseThanMemory())
        {
            SDL_GL_DestroyContext(gl);
            return null;
        }

        SDL_GL_SetSwapInterval(1);

        // Under X the driver answers any name, also those of the other window system, whose functions then crash.
        using var functions = GRGlInterface.Create(static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var context = functions == null ? null : GRContext.CreateGl(functions);
        if (context != null) return new GlSurface(window, gl, context);
        SDL_GL_DestroyContext(gl);
        return null;
    }

    public override SKSurface? Begin(int width, int height)
    {
        if (_surface != null && _target!.Width == width && _target.Height == height) return _surface;
        DropTarget();

        // What was shown whole stays so, even if the window gets small again.
        if (TextureMemory.IsWindowFine) TextureMemory.Budget = LargeWindowBudget;
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        return _surface = SKSurface.Create(_context, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public override bool End()
    {
        long begin = Stopwatch.GetTimestamp();
        _surface!.Flush();
        _context.Flush();
        _context.PurgeUnusedResources(SpareMilliseconds);
        if (_context.IsAbandoned) return false;
        bool isShown = SDL_GL_SwapWindow(_window);
        FollowDisplay(Stopwatch.GetElapsedTime(begin).TotalSeconds);
        return isShown;
    }

    public override void Dispose()
    {
        Renderer.Dispose();
        DropTarget();

        // If no other card follows, pictures are read tile by tile from now on.
        TextureMemory.Reset();
        (TextureMemory.IsOnCard, TextureMemory.Budget) = (false, _usualBudget);
        _context.Dispose();
        SDL_GL_DestroyContext(_gl);
    }

    private static TimeSpan Ahead() => DateTime.UtcNow - DateTime.UnixEpoch - Stopwatch.GetElapsedTime(0);

    private static bool DrawsWorseThanMemory()
    {
        var read = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        string name = read == null ? "" : Marshal.PtrToStringUTF8((nint)read(RendererName)) ?? "";
        return Array.Exists(["llvmpipe", "softpipe", "swrast", "SVGA3D"], part => name.Contains(part, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// X takes pictures only once a second while the screen is off, some desktops also while the window is covered, and nobody tells of it. The game does
    /// not wait for them then, or a repeated battle would take twelve times as long.
    /// </summary>
    /// <param name="seconds">So long the last picture took.</param>
    private void FollowDisplay(double seconds)
    {
        if (_unawaited > 0)
        {
            if (--_unawaited == 0) SDL_GL_SetSwapInterval(1);
            return;
        }

        _late = seconds < LateSeconds ? 0 : _late + 1;
        if (_late < 2) return;
        SDL_GL_SetSwapInterval(0);
        (_unawaited, _late) = (PicturesBetweenTries, 1);
    }

    private void DropTarget()
    {
        _surface?.Dispose();
        _target?.Dispose();
        _surface = null;
    }
}
