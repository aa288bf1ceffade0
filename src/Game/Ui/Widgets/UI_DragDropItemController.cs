using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>
/// Lets the player carry items between slots. The item follows the finger above everything else; let go, it belongs to its own slot again
/// and glides there, and whoever listens decides what the drop means. So two heroes that change places are seen to do so.
/// </summary>
public sealed class UI_DragDropItemController : Component
{
    private const float HomeSeconds = 0.2f;
    private const float LiftedScale = 1.08f;

    [Bind] private UI_DragDropItem[] _dragDropItems = [];
    [Bind] private UI_DragDropSlot[] _dragDropSlots = [];

    private Vector2 _grip;
    private UI_DragDropBase? _over;
    private UI_DragDropBase? _receiver;

    /// <summary>The item is now over another one or a slot, or over nothing.</summary>
    public event Action<UI_DragDropItem, UI_DragDropBase?>? ItemOverlapped;

    public event Action<UI_DragDropItem, UI_DragDropSlot>? ItemDroppedOnSlot;

    public event Action<UI_DragDropItem, UI_DragDropItem>? ItemDroppedOnItem;

    /// <summary>It was let go where there is nothing.</summary>
    public event Action<UI_DragDropItem>? ItemDropped;

    protected override void OnCreated()
    {
        for (int i = 0; i < _dragDropSlots.Length; i++) _dragDropSlots[i].Index = i;
        for (int i = 0; i < _dragDropItems.Length; i++) (_dragDropItems[i].Index, _dragDropItems[i].Controller) = (i, this);
    }

    /// <summary>A page that closes under the finger keeps what it carried. Here it is again, and goes home.</summary>
    protected override void OnShown()
    {
        foreach (var item in _dragDropItems)
            if (item.GameObject.Parent == GameObject) GoHome(item);
    }

    internal void Lift(UI_DragDropItem item, Touch touch)
    {
        Tween.KillAll(item.Transform);
        item.GameObject.SetParent(GameObject, keepWorldPlace: true);
        _grip = item.Transform.Position - touch.Position;
        item.Transform.ScaleTo(LiftedScale, HomeSeconds).SetEase(Ease.OutBack);
    }

    internal void Carry(UI_DragDropItem item, Touch touch)
    {
        item.Transform.Position = touch.Position + _grip;

        // Only a change of what lies under the finger is worth a word.
        var below = HitTest.Top(touch.Position, item.GameObject);
        Tell(item, below == null ? null : below.GetInParents<UI_DragDropBase>());
    }

    /// <summary>Comes before <see cref="Drop"/>, and only when the player let go: a touch that is taken away drops nothing.</summary>
    internal void Receive(UI_DragDropBase receiver) => _receiver = receiver;

    internal void Drop(UI_DragDropItem item, Touch touch)
    {
        var receiver = _receiver;
        _receiver = null;
        Tell(item, null);
        GoHome(item);
        if (receiver is UI_DragDropSlot slot) ItemDroppedOnSlot?.Invoke(item, slot);
        else if (receiver is UI_DragDropItem other) ItemDroppedOnItem?.Invoke(item, other);
        else if (!touch.IsDown) ItemDropped?.Invoke(item);
    }

    private void Tell(UI_DragDropItem item, UI_DragDropBase? over)
    {
        if (_over == over) return;
        _over = over;
        ItemOverlapped?.Invoke(item, over);
    }

    private void GoHome(UI_DragDropItem item)
    {
        Tween.KillAll(item.Transform);
        item.GameObject.SetParent(_dragDropSlots[item.Index].GameObject, keepWorldPlace: true);
        item.Transform.MoveLocalTo(Vector2.Zero, HomeSeconds).SetEase(Ease.OutBack);
        item.Transform.ScaleTo(1, HomeSeconds);
    }
}
