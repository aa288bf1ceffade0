using System.Numerics;

namespace QvEngine.Input;

/// <summary>Lets touches through a cover: wherever one of the holes lies, and to what is spared.</summary>
public sealed class TouchHoles : Component, ITouchFilter
{
    /// <summary>The objects whose rectangles are holes while they are active.</summary>
    public List<GameObject> Holes { get; } = [];

    /// <summary>Objects that can be touched as if there were no cover, and nothing beside or over them.</summary>
    public List<GameObject> Spared { get; } = [];

    /// <inheritdoc />
    public bool Catches(Vector2 point)
    {
        foreach (var hole in Holes)
            if (hole != null && hole.ActiveInHierarchy && hole.Transform.Contains(point)) return false;
        if (Spared.Count == 0 || FindUnder(point) is not { } under) return true;
        foreach (var spared in Spared)
            if (under.IsWithin(spared)) return false;
        return true;
    }

    /// <summary>What the touch would meet without the cover.</summary>
    private GameObject? FindUnder(Vector2 point)
    {
        var cover = GameObject.Graphic!;
        cover.CatchesTouches = false;
        var under = HitTest.Top(point);
        cover.CatchesTouches = true;
        return under;
    }
}
