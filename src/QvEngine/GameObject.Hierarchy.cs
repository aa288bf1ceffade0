using System.Runtime.InteropServices;
using QvEngine.Widgets;

namespace QvEngine;

/// <summary>Parents, children and their order, which is the drawing order.</summary>
public sealed partial class GameObject
{
    private readonly List<GameObject> _children = [];
    private GameObject? _parent;

    /// <summary>The object above, or null for a root of its scene.</summary>
    public GameObject? Parent => _parent;

    public int ChildCount => _children.Count;

    /// <summary>Later children are drawn over earlier ones. Do not add or remove children while walking over the span.</summary>
    public ReadOnlySpan<GameObject> Children => CollectionsMarshal.AsSpan(_children);

    /// <summary>Place among the siblings. Numbers out of range are clamped.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            // It has left its siblings for good.
            if (IsDestroyed) return;
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            LayoutPass.Note();
        }
    }

    private List<GameObject> Siblings => _parent is null ? Scene.RootList : _parent._children;

    public GameObject Child(int index) => _children[index];

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Puts the object below another one as its last child, keeping its local placement or its place on the screen.</summary>
    public void SetParent(GameObject? parent, bool keepWorldPlace = false)
    {
        if (IsDestroyed || ReferenceEquals(parent, _parent)) return;
        for (var above = parent; above is not null; above = above._parent)
            if (ReferenceEquals(above, this)) throw new ArgumentException($"{this} cannot stand below itself.", nameof(parent));

        var world = Transform.RestMatrix;
        LeaveParent();
        _parent = null;
        if (parent is null)
        {
            Scene.AddRoot(this);
        }
        else
        {
            if (!ReferenceEquals(Scene, parent.Scene)) SetScene(parent.Scene);
            parent.AttachChild(this, parent._children.Count);
        }

        Transform.SetDirty();
        if (keepWorldPlace) Transform.WorldMatrix = world;
        RefreshActive();
    }

    /// <summary>Whether the object is the other one, or stands somewhere below it.</summary>
    public bool IsWithin(GameObject other)
    {
        for (var here = this; here is not null; here = here._parent)
            if (ReferenceEquals(here, other)) return true;
        return false;
    }

    /// <summary>Finds a direct child by name, or a deeper one by a path "a/b/c". Null when there is none.</summary>
    public GameObject? Find(string path)
    {
        var here = this;
        foreach (var range in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan()[range];
            GameObject? next = null;
            foreach (var child in here._children)
                if (name.SequenceEqual(child.Name))
                {
                    next = child;
                    break;
                }

            if (next is null) return null;
            here = next;
        }

        return here;
    }

    /// <summary>Destroys all children; the object has none when the call returns.</summary>
    public void DestroyChildren()
    {
        while (_children.Count > 0) _children[^1].Destroy();
    }

    /// <summary>Whether this object is drawn later than the other one by the order of the tree alone.</summary>
    internal bool StandsAfter(GameObject other)
    {
        var (a, b) = (this, other);
        int depth = Depth(a), otherDepth = Depth(b);
        for (int i = depth; i > otherDepth; i--) a = a._parent!;
        for (int i = otherDepth; i > depth; i--) b = b._parent!;
        if (ReferenceEquals(a, b)) return depth > otherDepth;
        while (!ReferenceEquals(a._parent, b._parent)) (a, b) = (a._parent!, b._parent!);
        return ReferenceEquals(a.Scene, b.Scene) || a._parent is not null ? a.SiblingIndex > b.SiblingIndex : Scenes.IndexOf(a.Scene) > Scenes.IndexOf(b.Scene);

        static int Depth(GameObject from)
        {
            int depth = 0;
            for (var here = from._parent; here is not null; here = here._parent) depth++;
            return depth;
        }
    }

    internal void AttachChild(GameObject child, int index)
    {
        child._parent = this;
        _children.Insert(index, child);
        LayoutPass.Note();
    }

    // The parent stays readable for the hooks of a destroyed object.
    private void LeaveParent()
    {
        Siblings.Remove(this);
        LayoutPass.Note();
    }
}
