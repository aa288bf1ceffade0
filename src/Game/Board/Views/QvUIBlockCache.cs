using QvEngine;

namespace Game.Board.Views;

/// <summary>Block views that wait until a block needs one.</summary>
public static class QvUIBlockCache
{
    private const int Capacity = 256;

    private static Queue<QvUIBlock>? _views;
    private static Transform? _parent;

    public static void Initialize(Transform blockParent)
    {
        // A board that went down with its scene was never released, and has left only destroyed views behind.
        if (_parent is not null && _parent.GameObject != null) return;
        _views = new Queue<QvUIBlock>(Capacity);
        _parent = blockParent;
    }

    public static void Release()
    {
        _views = null;
        _parent = null;
    }

    /// <summary>The waiting views let go of their block objects.</summary>
    public static void Clear()
    {
        if (_views is null) return;
        foreach (var view in _views) view.DestroyBlockObjectAll();
    }

    public static QvUIBlock? Dequeue() => _views is not null && _views.TryDequeue(out var view) ? view : null;

    public static bool Enqueue(QvUIBlock? view)
    {
        if (view == null || _views is null) return false;
        view.SetParent(_parent!);
        _views.Enqueue(view);
        return true;
    }
}
