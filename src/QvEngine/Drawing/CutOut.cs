using QvValues;

namespace QvEngine.Drawing;

/// <summary>Leaves holes in its object and all below it: a cover is not drawn where the images of <see cref="Holes"/> are.</summary>
public sealed class CutOut : DrawScope
{
    /// <summary>Only their places and shapes count. They may stand anywhere and need not be visible themselves.</summary>
    public List<Image> Holes { get; } = [];

    internal override void Enter(DrawList list) => list.BeginLayer(StepKind.BeginLayer);

    internal override void Leave(DrawList list)
    {
        list.BeginLayer(StepKind.BeginHoles);
        foreach (var hole in Holes)
            if (hole != null && hole.GameObject.ActiveInHierarchy) hole.Draw(list, Color.White, null);
        list.EndLayer();
        list.EndLayer();
    }
}
