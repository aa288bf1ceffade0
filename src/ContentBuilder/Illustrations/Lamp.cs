using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>A flame, a gem or a spell that lights what is round it.</summary>
internal sealed record Lamp(float X, float Y, float Radius, SKColor Color);
