namespace QvEngine;

/// <summary>
/// The components that want a call every frame, in the order in which they became active. One that leaves during the walk leaves a gap,
/// which is closed after it; one that enters is called from the next frame on.
/// </summary>
internal sealed class FrameList(Func<FrameSlot, int> read, Action<FrameSlot, int> write)
{
    private readonly List<Component?> _items = [];
    private bool _hasGaps;

    public void Add(Component component)
    {
        write(component.FrameSlot, _items.Count);
        _items.Add(component);
    }

    public void Remove(Component component)
    {
        int at = read(component.FrameSlot);
        if (at < 0) return;
        _items[at] = null;
        write(component.FrameSlot, -1);
        _hasGaps = true;
    }

    public void Run(Action<Component> hook, string name)
    {
        int count = _items.Count;
        for (int i = 0; i < count; i++)
        {
            if (_items[i] is not { IsDestroyed: false } component) continue;
            try
            {
                hook(component);
            }
            catch (Exception error)
            {
                Log.Error(component, name, error);
            }
        }

        if (_hasGaps) CloseGaps();
    }

    private void CloseGaps()
    {
        int to = 0;
        for (int from = 0; from < _items.Count; from++)
        {
            if (_items[from] is not { } component) continue;
            _items[to] = component;
            write(component.FrameSlot, to++);
        }

        _items.RemoveRange(to, _items.Count - to);
        _hasGaps = false;
    }
}
