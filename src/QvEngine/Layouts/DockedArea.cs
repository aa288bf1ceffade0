using System.Numerics;

namespace QvEngine.Layouts;

/// <summary>Where a docked element stands: its anchors, and its corners measured from them.</summary>
internal readonly record struct DockedArea(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Low, Vector2 High);
