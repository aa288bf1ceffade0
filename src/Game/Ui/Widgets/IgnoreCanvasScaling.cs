using System.Numerics;
using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>Keeps its object as large as it is drawn, however much the objects around it are scaled. It looks when it is shown.</summary>
public sealed class IgnoreCanvasScaling : Component
{
    /// <summary>How large the object is on the screen; 1 is its own size.</summary>
    public Vector2 DesiredGlobalScale { get; set; } = Vector2.One;

    /// <summary>By how much all that is around an object scales it.</summary>
    public static Vector2 GetGlobalToLocalScaleFactor(Transform transform)
    {
        var factor = Vector2.One;
        for (var around = transform.GameObject.Parent; around != null; around = around.Parent) factor *= around.Transform.Scale;
        return factor;
    }

    protected override void OnShown()
    {
        // Within something that is scaled to nothing it does not matter.
        var factor = GetGlobalToLocalScaleFactor(Transform);
        if (factor is { X: not 0, Y: not 0 }) Transform.Scale = DesiredGlobalScale / factor;
    }
}
