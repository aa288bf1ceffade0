using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>Can be taken out of its slot. What becomes of it is up to the <see cref="UI_DragDropItemController"/> above it.</summary>
public sealed class UI_DragDropItem : UI_DragDropBase, ITouchDrag
{
    /// <summary>Off for an empty place, or a hero who must stay.</summary>
    public bool CanBeDragged { get; set; } = true;

    [NotInLayout]
    internal UI_DragDropItemController? Controller { get; set; }

    bool ITouchDrag.TakesDrag(Touch touch) => CanBeDragged && Controller != null;

    void ITouchDrag.OnDragBegin(Touch touch)
    {
        if (Controller != null) Controller.Lift(this, touch);
    }

    void ITouchDrag.OnDrag(Touch touch)
    {
        if (Controller != null) Controller.Carry(this, touch);
    }

    void ITouchDrag.OnDragEnd(Touch touch)
    {
        if (Controller != null) Controller.Drop(this, touch);
    }
}
