namespace QvEngine.Widgets;

/// <summary>What a list holds on to while lengths change.</summary>
/// <param name="Line">The line.</param>
/// <param name="Point">A point of it: 0 is its beginning, 1 its end.</param>
/// <param name="Distance">How far that point stands from the same point of the view.</param>
/// <param name="StaysInside">Whether the ends of the list come before the wish: the last row cannot stand at the beginning of the view.</param>
internal readonly record struct ListHold(int Line, float Point, float Distance, bool StaysInside = true);
