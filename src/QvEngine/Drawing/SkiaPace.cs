using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Lets Skia use what this processor can. It only looks once, at its first picture, and works with the least that any has unless it was asked before.</summary>
internal static class SkiaPace
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Windows, pictures and tests all draw, and whoever comes first would have to think of it.")]
    internal static void Choose() => SKGraphics.Init();
}
