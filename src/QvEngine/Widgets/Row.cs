namespace QvEngine.Widgets;

/// <summary>Children side by side, from left to right.</summary>
public sealed class Row() : Line(0);
