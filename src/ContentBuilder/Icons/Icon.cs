using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>A named painter that draws round (0,0) in a box of 100 x 100, with outlines of 4.5. Try a new one at 32 pixels.</summary>
internal sealed record Icon(string Name, Action<SKCanvas> Paint);
