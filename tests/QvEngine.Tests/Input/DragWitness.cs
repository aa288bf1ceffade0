using QvEngine.Input;

namespace QvEngine.Tests.Input;

/// <summary>Writes down every drag of its object and every drop on it.</summary>
public sealed class DragWitness : Component, ITouchDrag, ITouchDrop
{
    public bool OnlySideways { get; set; }

    public bool TakesDrag(Touch touch) => !OnlySideways || Math.Abs(touch.Position.X - touch.Start.X) > Math.Abs(touch.Position.Y - touch.Start.Y);

    public void OnDragBegin(Touch touch) => Witness.Seen.Add($"{GameObject.Name} begin");

    public void OnDrag(Touch touch) => Witness.Seen.Add($"{GameObject.Name} drag {touch.Delta.X} {touch.Delta.Y}");

    public void OnDragEnd(Touch touch) => Witness.Seen.Add($"{GameObject.Name} end");

    public void OnDrop(Touch touch, GameObject dragged) => Witness.Seen.Add($"{GameObject.Name} gets {dragged.Name}");
}
