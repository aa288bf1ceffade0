using System.Numerics;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// A joint and what hangs on it, as the figure stands at rest: its place and angle in the figure's own space. The parent is the number of
/// the bone that carries it, which always comes before it, or -1 for the figure itself.
/// </summary>
internal readonly record struct Bone(string Name, int Parent, Vector2 Position, float Angle);
