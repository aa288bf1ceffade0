namespace QvEngine.Input;

/// <summary>
/// Is dragged by a touch that began on the object or on something below it that cannot be dragged itself: a list scrolls by its buttons.
/// </summary>
public interface ITouchDrag
{
    /// <summary>Whether the object takes this drag, which has just begun to move. If not, the next one above is asked.</summary>
    bool TakesDrag(Touch touch) => true;

    void OnDragBegin(Touch touch);

    void OnDrag(Touch touch);

    /// <summary>The finger was lifted, or is still down: then the touch was taken away, and nothing is meant by it.</summary>
    void OnDragEnd(Touch touch);
}
