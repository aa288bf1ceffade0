using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using QvEngine.Input;
using SDL;
using static SDL.SDL3;

namespace QvEngine.Platform;

/// <summary>
/// Writing on X, over an input context of the game's own. SDL still uses its own when the input method has ended, as it does whenever somebody
/// adds a language, and that ends the game. Its sources are mended since September 2026, after version 3.4.14. The other reason stays: it throws
/// away what is open when the player taps something else, and in Korean the last syllable always is.
/// </summary>
internal static unsafe class XWriting
{
    private const int ShownInField = 0x402, ShownBeside = 0x408;
    private const int Overflow = -1, HasText = 2, HasTextAndKey = 4;
    private const uint ControlOrAlt = 4 | 8;
    private const nuint Return = 0xff0d;

    /// <summary>X itself never sets it, and input methods give it back: so the game knows the keys again that it has sent itself.</summary>
    private const uint OwnMark = 1 << 15;

    private const int MostMillisecondsToSettle = 100;

    private static readonly string[] Languages = ["", "C.UTF-8", "C"];

    /// <summary>What was written or, with a caret, is open. Among the keys and clicks an event of the user's kind stands for each.</summary>
    private static readonly Queue<(string Text, int? Caret)> Written = [];

    /// <summary>Which of the game's own keys the input method has not answered yet.</summary>
    private static readonly HashSet<int> Awaited = [];

    private static nint _display, _method, _context;
    private static nuint _window;
    private static (short X, short Y) _caret;
    private static bool _isWriting, _mayBeOpen;
    private static string _open = "";
    private static byte[] _room = new byte[256];

    public static bool IsUsed => _display != 0;

    /// <summary>SDL finds no input method on X, so that none can end under it. On Wayland it looks for one in its own copy of the variable.</summary>
    public static bool InitVideo()
    {
        string? chosen = SDL_getenv_unsafe("XMODIFIERS"u8);
        if (chosen != null) _ = SDL_setenv_unsafe("XMODIFIERS", "@im=none", 1);
        bool isOpen = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        if (chosen != null) _ = SDL_setenv_unsafe("XMODIFIERS", chosen, 1);
        return isOpen;
    }

    public static void Use(SDL_Window* window)
    {
        var properties = SDL_GetWindowProperties(window);
        _display = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        _window = (nuint)SDL_GetNumberProperty(properties, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0);
        SDL_SetX11EventHook(&OnEvent, 0);
    }

    public static void Begin()
    {
        _isWriting = true;
        if (_context == 0) Open();
        if (ApplicationEvents.HasFocus) SetFocus(true);
    }

    public static void End()
    {
        // The field has kept what it showed. What the input method may write now is not heard.
        SetFocus(false);
        _isWriting = false;
        _open = "";
    }

    /// <summary>The player turned to the game's window or to another one.</summary>
    public static void SetFocus(bool isHere)
    {
        if (!_isWriting || _context == 0) return;
        if (isHere) XLibrary.FocusContext(_context);
        else XLibrary.UnfocusContext(_context);

        // The input method turns to the other window by itself, and would turn back for a key.
        _mayBeOpen = false;
    }

    /// <summary>The input method shows what it offers below this point of the window.</summary>
    public static void ShowCaret(int x, int y)
    {
        _caret = ((short)x, (short)y);
        if (_context == 0) return;
        var caret = _caret;
        nint list = XLibrary.CreateList(0, XLibrary.Name("spotLocation"u8), &caret);
        _ = XLibrary.SetContextValue(_context, XLibrary.Name("preeditAttributes"u8), list);
        _ = XLibrary.Free(list);
    }

    /// <summary>Ends what is open before the game answers a tap, which may be for sending it. Enter does so in every language.</summary>
    public static void Settle()
    {
        if (!_isWriting || !_mayBeOpen || _context == 0) return;
        var key = new XKey { Display = _display, Window = _window, Root = _window, Modifiers = OwnMark, Code = XLibrary.CodeOf(_display, Return), IsSameScreen = 1 };
        Awaited.Clear();
        for (key.Type = XKey.Down; key.Type <= XKey.Up; key.Type++)
            if (XLibrary.Filter(&key) != 0) Awaited.Add(key.Type);
        _mayBeOpen = false;
        ulong end = SDL_GetTicks() + MostMillisecondsToSettle;
        while ((Awaited.Count > 0 || _open.Length > 0) && SDL_GetTicks() < end)
        {
            SDL_PumpEvents();
            SDL_Delay(1);
        }

        while (Written.Count > 0) HandOn();
    }

    /// <summary>Gives the game the next of what was written.</summary>
    public static void HandOn()
    {
        if (!Written.TryDequeue(out var next)) return;
        if (next.Caret is { } caret) InputFeed.Composition(next.Text, caret);
        else InputFeed.Text(next.Text);
    }

    private static void Open()
    {
        // The X library does not know every language that a system can have.
        foreach (string language in Languages)
        {
            if (!XLibrary.UseLetters(language)) continue;
            _method = OpenMethod();
            if (_method != 0) break;
        }

        XLibrary.UseLetters("C");
        if (_method == 0) return;
        XLibrary.Callback gone = new(&OnGone), other = new(&OnOther), done = new(&OnDone), draw = new(&OnDraw);
        _ = XLibrary.SetMethodValue(_method, XLibrary.Name("destroyCallback"u8), &gone);
        _context = CreateContext(ShownInField, XLibrary.CreateList(
            0, XLibrary.Name("preeditStartCallback"u8), &other, XLibrary.Name("preeditCaretCallback"u8), &other, XLibrary.Name("preeditDrawCallback"u8), &draw,
            XLibrary.Name("preeditDoneCallback"u8), &done));
        var caret = _caret;
        if (_context == 0) _context = CreateContext(ShownBeside, XLibrary.CreateList(0, XLibrary.Name("spotLocation"u8), &caret));
    }

    private static nint OpenMethod()
    {
        _ = XLibrary.AwaitNoMethod(_display, 0, 0, 0, &OnThere);
        _ = XLibrary.ChooseMethod("");
        nint method = XLibrary.OpenMethod(_display);
        if (method != 0) return method;

        // The one that the player has chosen does not run. Until it does, the X library itself knows letters, accents and the Compose key.
        _ = XLibrary.ChooseMethod("@im=none");
        method = XLibrary.OpenMethod(_display);
        _ = XLibrary.ChooseMethod("");
        if (method != 0) _ = XLibrary.AwaitMethod(_display, 0, 0, 0, &OnThere);
        return method;
    }

    private static nint CreateContext(int style, nint list)
    {
        nint context = XLibrary.CreateContext(
            _method, XLibrary.Name("inputStyle"u8), style, XLibrary.Name("clientWindow"u8), _window, XLibrary.Name("focusWindow"u8), _window,
            XLibrary.Name("preeditAttributes"u8), list);
        _ = XLibrary.Free(list);
        return context;
    }

    /// <summary>Sees each event before SDL does, and says whether SDL shall see it, too.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint data, nint happened)
    {
        var key = (XKey*)happened;
        if (key->Type is not (XKey.Down or XKey.Up)) return true;
        if (_isWriting && _context == 0) Begin();
        bool isHeard = _isWriting && _context != 0;
        if (isHeard && XLibrary.Filter(key) != 0)
        {
            _mayBeOpen = true;
            return false;
        }

        if ((key->Modifiers & OwnMark) != 0)
        {
            Awaited.Remove(key->Type);
            return false;
        }

        if (isHeard && key->Type == XKey.Down) Read(key);

        // What the input method writes comes as a key that does not exist.
        return key->Code != 0;
    }

    private static void Read(XKey* key)
    {
        int length, status;
        do
        {
            nuint symbol;
            fixed (byte* room = _room) length = XLibrary.ReadText(_context, key, room, _room.Length, &symbol, &status);
            if (status == Overflow) _room = new byte[length];
        }
        while (status == Overflow);
        if (status is HasText or HasTextAndKey && length > 0 && _room[0] is >= 32 and not 127 && (key->Modifiers & ControlOrAlt) == 0)
            Add(Encoding.UTF8.GetString(_room, 0, length), null);
    }

    private static void Add(string text, int? caret)
    {
        Written.Enqueue((text, caret));

        // An Enter that has ended something need not come back.
        if (caret == null) Awaited.Remove(XKey.Down);
        var mark = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
        SDL_PushEvent(&mark);
    }

    /// <summary>The input method that the player has chosen runs now.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnThere(nint display, nint data, nint none)
    {
        if (_context != 0) XLibrary.DestroyContext(_context);
        if (_method != 0) _ = XLibrary.CloseMethod(_method);
        (_method, _context) = (0, 0);
        if (_isWriting) Begin();
    }

    /// <summary>It has ended, and the X library has freed what belonged to it.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnGone(nint method, nint data, nint none)
    {
        (_method, _context) = (0, 0);
        Show("", 0);
        return 0;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnDone(nint context, nint data, nint none)
    {
        Show("", 0);
        return 0;
    }

    /// <summary>What is open changed.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnDraw(nint context, nint data, nint change)
    {
        var drawn = (XLibrary.Change*)change;
        string text = drawn->Text == null ? "" : Marshal.PtrToStringUTF8(drawn->Text->First) ?? "";
        int first = Math.Clamp(drawn->First, 0, _open.Length), length = Math.Clamp(drawn->Length, 0, _open.Length - first);
        Show(_open.Remove(first, length).Insert(first, text), drawn->Caret);
        return 0;
    }

    /// <summary>The input method asks how much it may show, which has no limit, or tells of a caret, which also comes with what it shows.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnOther(nint context, nint data, nint asked) => -1;

    private static void Show(string text, int caret)
    {
        if (text == _open) return;
        _open = text;
        if (_isWriting) Add(text, caret);
    }
}
