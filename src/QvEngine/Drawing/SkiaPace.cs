using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Lets Skia use what this processor can. It only looks once, at its first picture, and works with the least that any has unless it was asked before.</summary>
internal static class SkiaPace
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Windows, pictures and tests all draw, and whoever comes first would have to think of it.")]
    internal static void Choose()
    {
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
}
