using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace QvEngine.Platform;

/// <summary>What writing asks of the X library, which is sure to be there where SDL itself uses X.</summary>
internal static unsafe partial class XLibrary
{
    private const string Library = "libX11.so.6";

    /// <summary>The address of a name that stands in the program itself: lists keep it.</summary>
    public static byte* Name(ReadOnlySpan<byte> literal) => (byte*)Unsafe.AsPointer(ref MemoryMarshal.GetReference(literal));

    /// <summary>Whose letters the library writes; "" stands for the system's language. The rest of the program keeps to C, which is no language.</summary>
    public static bool UseLetters(string language) => SetLanguage(0, language) != 0;

    [LibraryImport(Library, EntryPoint = "XSetLocaleModifiers", StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint ChooseMethod(string modifiers);

    [LibraryImport(Library, EntryPoint = "XOpenIM")]
    public static partial nint OpenMethod(nint display, nint database = 0, nint name = 0, nint kind = 0);

    [LibraryImport(Library, EntryPoint = "XCloseIM")]
    public static partial int CloseMethod(nint method);

    [LibraryImport(Library, EntryPoint = "XSetIMValues")]
    public static partial nint SetMethodValue(nint method, byte* name, void* value, nint end = 0);

    [LibraryImport(Library, EntryPoint = "XRegisterIMInstantiateCallback")]
    public static partial int AwaitMethod(nint display, nint database, nint name, nint kind, delegate* unmanaged[Cdecl]<nint, nint, nint, void> opened, nint data = 0);

    [LibraryImport(Library, EntryPoint = "XUnregisterIMInstantiateCallback")]
    public static partial int AwaitNoMethod(nint display, nint database, nint name, nint kind, delegate* unmanaged[Cdecl]<nint, nint, nint, void> opened, nint data = 0);

    [LibraryImport(Library, EntryPoint = "XCreateIC")]
    public static partial nint CreateContext(
        nint method, byte* style, nint styleValue, byte* client, nuint clientWindow, byte* focus, nuint focusWindow, byte* shown, nint shownList, nint end = 0);

    [LibraryImport(Library, EntryPoint = "XDestroyIC")]
    public static partial void DestroyContext(nint context);

    [LibraryImport(Library, EntryPoint = "XSetICValues")]
    public static partial nint SetContextValue(nint context, byte* name, nint list, nint end = 0);

    [LibraryImport(Library, EntryPoint = "XVaCreateNestedList")]
    public static partial nint CreateList(
        int unused, byte* name, void* value, byte* name2 = null, void* value2 = null, byte* name3 = null, void* value3 = null, byte* name4 = null, void* value4 = null,
        nint end = 0);

    [LibraryImport(Library, EntryPoint = "XSetICFocus")]
    public static partial void FocusContext(nint context);

    [LibraryImport(Library, EntryPoint = "XUnsetICFocus")]
    public static partial void UnfocusContext(nint context);

    [LibraryImport(Library, EntryPoint = "XFree")]
    public static partial int Free(nint data);

    [LibraryImport(Library, EntryPoint = "XKeysymToKeycode")]
    public static partial byte CodeOf(nint display, nuint key);

    /// <summary>Whether the input method takes the event.</summary>
    [LibraryImport(Library, EntryPoint = "XFilterEvent")]
    public static partial int Filter(XKey* key, nuint window = 0);

    [LibraryImport(Library, EntryPoint = "Xutf8LookupString")]
    public static partial int ReadText(nint context, XKey* key, byte* text, int size, nuint* symbol, int* status);

    [LibraryImport("libc", EntryPoint = "setlocale", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SetLanguage(int part, string language);

    /// <summary>What the library calls when something happens.</summary>
    public readonly struct Callback(delegate* unmanaged[Cdecl]<nint, nint, nint, int> run)
    {
        public readonly nint Data = 0;
        public readonly delegate* unmanaged[Cdecl]<nint, nint, nint, int> Run = run;
    }

    /// <summary>How the text that is open changes: so many characters from the first one on become others.</summary>
    public struct Change
    {
        public int Caret, First, Length;
        public Characters* Text;
    }

    public struct Characters
    {
        public ushort Length;
        public nint Marks;
        public int IsWide;
        public nint First;
    }
}
