using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>A light that shines through hour and distance.</summary>
internal readonly record struct Glow(float X, float Y, float Radius, SKColor Color, float Strength, float Flat);
