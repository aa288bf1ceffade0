namespace QvEngine.Input;

/// <summary>Answers touches with entries that can be added and taken away at any time, for objects whose own classes know nothing of them.</summary>
public sealed class TouchTrigger : Component, ITouchPress, ITouchClick, ITouchHover, ITouchDrag
{
    private TriggerEntry[] _entries = [];

    /// <summary>The entries of one kind, for example to put them back later.</summary>
    public IEnumerable<Action<Touch>> Of(TriggerKind kind) => _entries.Where(entry => entry.Kind == kind).Select(static entry => entry.Answer);

    public void Add(TriggerKind kind, Action<Touch> answer) => _entries = [.. _entries, new TriggerEntry(kind, answer)];

    public void Remove(TriggerKind kind, Action<Touch> answer) => _entries = [.. _entries.Where(entry => entry != new TriggerEntry(kind, answer))];

    public void RemoveAll(TriggerKind kind) => _entries = [.. _entries.Where(entry => entry.Kind != kind)];

    /// <summary>Whether there is an entry for a kind of answer; if not, the touch goes to the next object above.</summary>
    internal bool Answers<T>()
    {
        foreach (var entry in _entries)
            if (typeof(T) == KindOf(entry.Kind)) return true;
        return false;
    }

    void ITouchPress.OnTouchDown(Touch touch) => Run(TriggerKind.Down, touch);

    void ITouchPress.OnTouchUp(Touch touch) => Run(TriggerKind.Up, touch);

    void ITouchClick.OnTouchClick(Touch touch) => Run(TriggerKind.Click, touch);

    void ITouchHover.OnTouchEnter(Touch touch) => Run(TriggerKind.Enter, touch);

    void ITouchHover.OnTouchExit(Touch touch) => Run(TriggerKind.Exit, touch);

    bool ITouchDrag.TakesDrag(Touch touch) => Answers<ITouchDrag>();

    void ITouchDrag.OnDragBegin(Touch touch) => Run(TriggerKind.DragBegin, touch);

    void ITouchDrag.OnDrag(Touch touch) => Run(TriggerKind.Drag, touch);

    void ITouchDrag.OnDragEnd(Touch touch) => Run(TriggerKind.DragEnd, touch);

    private static Type KindOf(TriggerKind kind) => kind switch
    {
        TriggerKind.Down or TriggerKind.Up => typeof(ITouchPress),
        TriggerKind.Click => typeof(ITouchClick),
        TriggerKind.Enter or TriggerKind.Exit => typeof(ITouchHover),
        _ => typeof(ITouchDrag),
    };

    // An entry that is added or removed by an answer counts from the next touch on.
    private void Run(TriggerKind kind, Touch touch)
    {
        foreach (var entry in _entries)
            if (entry.Kind == kind) entry.Answer(touch);
    }
}
