using System.Runtime.InteropServices;
using QvEngine.Drawing;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>The player's window: 720 x 1280 units at any size, centred, sharp on high-density screens.</summary>
public sealed unsafe partial class GameWindow : IDisposable
{
    private const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
    private const int PicturesBetweenTries = 120;

    private readonly SDL_Window* _window;
    private WindowSurface _surface;
    private int _failedPictures;
    private bool _mustPaint = true;

    private GameWindow(SDL_Window* window, WindowSurface surface)
    {
        _window = window;
        _surface = surface;
        UseClipboard();
        ShowIcon();
        if (SDL_GetCurrentVideoDriver() != "x11") return;
        XWriting.Use(window);
        FitOtherDisplay();
    }

    /// <summary>False once the player has closed the window.</summary>
    public bool IsOpen { get; private set; } = true;

    /// <summary>Nothing is to be seen: the game goes on, but draws nothing.</summary>
    public bool IsHidden => (SDL_GetWindowFlags(_window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) != 0;

    /// <summary>
    /// Opens the window as large as the display allows. Null when there can be none: the log says why and the game ends, unless none was wanted.
    /// </summary>
    public static GameWindow? TryOpen(string title)
    {
        // The click that brings the window to the front is a tap like any other, and the loop itself listens for the signals to stop.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");

        // SDL reports a pen as a mouse and as a finger. Where two thumbs play, each tap would count twice.
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");

        // A text field shows itself what is being composed in it; the system shows what it offers.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");

        // Otherwise KDE switches off its compositor as long as the game is open: all windows lose their shadows and previews.
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");

        // Without NumLock the number pad has arrows. The other two are SDL's usual ones.
        SDL_SetHint(SDL_HINT_KEYCODE_OPTIONS, "hide_numpad,french_numbers,latin_letters");

        // The desktop calls the program so, in its volume mixer and its list of windows.
        SDL_SetAppMetadata(title, null, title);

        // Where there is no display, a driver steps in whose windows nobody can see. Who names it, as tests do, wants no window.
        if (!XWriting.InitVideo() || SDL_GetCurrentVideoDriver() is "offscreen" or "dummy")
        {
            if (SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is "offscreen" or "dummy") return null;
            EndUnseen(FindMissingLibrary() is { } library ? $"{library} is missing." : "There is no display.");
            return null;
        }

        if (OpenHere(title) is { } window) return window;
        string reason = SDL_GetError() ?? "";

        // Wayland may show only what comes from a graphics driver. Nearly every such desktop also speaks X, which takes pictures from memory.
        if (SDL_GetCurrentVideoDriver() == "wayland")
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "x11", SDL_HintPriority.SDL_HINT_OVERRIDE);
            if (XWriting.InitVideo() && OpenHere(title) is { } other) return other;
        }

        EndUnseen($"{reason}. Perhaps the graphics driver is missing.");
        return null;
    }

    /// <summary>What stands for the game in the desktop's panel and in the window's frame; without it the sign of X does.</summary>
    private void ShowIcon()
    {
        using var data = Resources.FindPictureFile("picture/icon") is { } file ? SKData.Create(file) : null;
        using var image = PictureReader.Read(data);
        if (image == null) return;
        using var icon = new SKBitmap(new SKImageInfo(image.Width, image.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        image.ReadPixels(icon.Info, icon.GetPixels(), icon.RowBytes, 0, 0);
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    /// <summary>The window was made for the primary display. Some desktops open it where the mouse is, and it may be too high for that one.</summary>
    private void FitOtherDisplay()
    {
        SDL_SyncWindow(_window);
        var display = SDL_GetDisplayForWindow(_window);
        if (display == SDL_GetPrimaryDisplay()) return;
        int height;
        SDL_GetWindowSize(_window, null, &height);
        var size = FittingSize(display);
        if (size.Height < height) SDL_SetWindowSize(_window, size.Width, size.Height);
    }

    /// <summary>Whether the screen stays lit without a touch. Otherwise the computer dims, locks and rests as its owner has set it.</summary>
    public void KeepAwake(bool isAwake)
    {
        if (isAwake) SDL_DisableScreenSaver();
        else SDL_EnableScreenSaver();
    }

    /// <summary>Paints the next picture even if it is the same as the last one: what the window showed may be gone.</summary>
    public void Repaint() => _mustPaint = true;

    /// <summary>Shows the game as it is at this moment. A picture that did not change is still there and costs nothing.</summary>
    public void Present()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        if (width <= 0 || height <= 0) return;
        if (_surface.HasSlept)
        {
            Reopen();
            Repaint();
        }

        if (!_surface.Renderer.Collect(width, height) && !_mustPaint) return;
        var target = _surface.Begin(width, height);
        if (target != null) _surface.Renderer.Replay(target, showsLast: !_mustPaint);
        _mustPaint = target == null || !_surface.End();
        if (!_mustPaint) _failedPictures = 0;
        else if (_failedPictures++ % PicturesBetweenTries == 0) Reopen();
    }

    public void Dispose()
    {
        _surface.Dispose();
        SDL_DestroyWindow(_window);

        // Not all of SDL: its sound may still wait for a server that does not answer.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>What SDL needs for X, where there is such a display. Without it SDL only says that there is none.</summary>
    private static string? FindMissingLibrary() => string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))
        ? null
        : Array.Find(["libX11.so.6", "libXext.so.6"], static library => !NativeLibrary.TryLoad(library, out _));

    private static void EndUnseen(string reason)
    {
        Log.Warning($"No window: {reason} Nobody could see the game, and so it ends.");
        GameLoop.End();
    }

    private static (int Width, int Height) FittingSize(SDL_DisplayID display)
    {
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(display, &free)) return ((int)Screen.Width, (int)Screen.Height);

        // Room for the title bar; a window larger than needed for the layouts helps nobody on a wide screen. Some systems count
        // a window in pixels however small they are, and say how many of them make a point.
        float density = Math.Max(1, SDL_GetDisplayContentScale(display));

        // Wayland does not tell of the desktop's own bar. A window that is a little too high would be squeezed, or go to the other display.
        float bars = SDL_GetCurrentVideoDriver() == "wayland" ? 76 : free.h * 0.06f;
        float scale = Math.Min(density, new ScreenFit((int)(free.w * 0.98f), (int)(free.h - bars)).Scale);
        return ((int)(Screen.Width * scale), (int)(Screen.Height * scale));
    }

    private static GameWindow? OpenHere(string title)
    {
        if (SDL_GetCurrentVideoDriver() == "x11") DisplayLoss.Watch();
        return OpenWithDriver(title) ?? OpenInMemory(title);
    }

    private static GameWindow? OpenWithDriver(string title)
    {
        // Skia asks for functions that an older kind of context does not have, and fails hard without them.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var size = FittingSize(SDL_GetPrimaryDisplay());
        var window = SDL_CreateWindow(title, size.Width, size.Height, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null) return null;
        if (GlSurface.TryCreate(window) is { } surface) return new GameWindow(window, surface);
        SDL_DestroyWindow(window);
        return null;
    }

    private static GameWindow? OpenInMemory(string title)
    {
        // Otherwise SDL brings each finished picture to the screen through the very OpenGL that the processor has to play. An
        // environment variable of this name overrides it. Other systems than X may have no other way.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        var size = FittingSize(SDL_GetPrimaryDisplay());
        var window = SDL_CreateWindow(title, size.Width, size.Height, Flags);
        if (window == null) return null;
        if (MemorySurface.IsPossible(window))
        {
            Log.Info("No graphics card: the pictures are drawn in memory.");
            return new GameWindow(window, new MemorySurface((nint)window));
        }

        SDL_DestroyWindow(window);
        return null;
    }

    private void Reopen()
    {
        if (_failedPictures == 1) Log.Warning($"The graphics device was lost: {SDL_GetError()}. The game goes on and asks for a new one.");
        _surface.Dispose();
        _surface = GlSurface.TryCreate(_window) is { } surface ? surface : new MemorySurface((nint)_window);
    }
}
