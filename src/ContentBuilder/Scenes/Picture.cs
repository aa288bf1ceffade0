using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>A large opaque picture that is loaded alone. Sizes are units of the 720 x 1280 canvas.</summary>
internal sealed record Picture(string Name, float Width, float Height, Action<SKCanvas> Paint);
