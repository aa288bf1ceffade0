using Game.Battle.Hud;
using QvEngine;
using QvEngine.Drawing;

namespace Game.Battle.Effects;

/// <summary>Draws an effect as if it hung on another canvas of the battle. What has an order of its own within the effect counts from there.</summary>
public sealed class FxDepth : Component
{
    public CanvasLayer CanvasLayer { get; set; } = CanvasLayer.Fx;

    /// <summary>From where it counts already, also on the object that this one was copied from.</summary>
    public int Raised { get; set; }

    protected override void OnCreated()
    {
        GameObject.GetOrAdd<Canvas>();
        OrderSortingRecursive(GameObject, (int)CanvasLayer - Raised);
        Raised = (int)CanvasLayer;
    }

    /// <summary>A part that has a canvas of its own to go by is left alone.</summary>
    private static void OrderSortingRecursive(GameObject part, int by)
    {
        if (part.Get<Canvas>() is { } canvas) canvas.SortingOrder += by;
        foreach (var child in part.Children)
            if (child.Get<FxDepth>() == null) OrderSortingRecursive(child, by);
    }
}
