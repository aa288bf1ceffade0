namespace QvEngine.Widgets;

/// <summary>Children below each other, from top to bottom.</summary>
public sealed class Column() : Line(1);
