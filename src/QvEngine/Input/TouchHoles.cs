using System.Numerics;

namespace QvEngine.Input;

/// <summary>Lets touches through a cover wherever one of the holes lies.</summary>
public sealed class TouchHoles : Component, ITouchFilter
{
    /// <summary>The objects whose rectangles are holes while they are active.</summary>
    public List<GameObject> Holes { get; } = [];

    /// <inheritdoc />
    public bool Catches(Vector2 point)
    {
        foreach (var hole in Holes)
            if (hole != null && hole.ActiveInHierarchy && hole.Transform.Contains(point)) return false;
        return true;
    }
}
