using ContentBuilder.Figures.Puppets;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>A part of a hat in head units. One with a pivot swings about it; one behind is painted under all hair.</summary>
internal sealed record HatPiece(Action<SKCanvas> Paint, SKPoint Pivot = default, Sway? Sway = null, bool IsBehind = false);
