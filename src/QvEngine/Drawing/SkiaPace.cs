using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Lets Skia use what this processor can. It only looks once, at its first picture, and works with the least that any has unless it was asked before.</summary>
internal static partial class SkiaPace
{
    private const int BindNow = 2;

    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Windows, pictures and tests all draw, and whoever comes first would have to think of it.")]
    internal static void Choose()
    {
        if (OperatingSystem.IsLinux()) KeepShaperApart();
        try
        {
            SKGraphics.Init();
        }
        catch (TypeInitializationException) when (!NativeLibrary.TryLoad("libfontconfig.so.1", out _))
        {
            Console.Error.WriteLine("libfontconfig.so.1 is missing. Nothing can be drawn without it.");
            Environment.Exit(1);
        }
    }

    /// <summary>When newer systems look through their fonts, they load a HarfBuzz of their own. Ours must have looked up its functions by then, or it calls theirs and crashes.</summary>
    private static void KeepShaperApart()
    {
        string folders = AppContext.GetData("NATIVE_DLL_SEARCH_DIRECTORIES") as string ?? "";
        foreach (string folder in folders.Split(':', StringSplitOptions.RemoveEmptyEntries)) _ = Open(Path.Combine(folder, "libHarfBuzzSharp.so"), BindNow);
    }

    [LibraryImport("libc", EntryPoint = "dlopen", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string file, int mode);
}
