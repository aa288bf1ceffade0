using QvEngine.Widgets;

namespace QvEngine;

/// <summary>
/// A node of the scene tree: a name, a <see cref="Transform"/> and components. A new object is active and stands in the active scene,
/// or below the given parent. A destroyed object equals null at once and has left its parent's children; its plain fields stay readable,
/// but after its last hooks it stands alone.
/// Only <c>==</c> and <c>!=</c> see that.
/// </summary>
public sealed partial class GameObject
{
    private static int _lastId;

    public GameObject(string name = "", GameObject? parent = null)
        : this(name, parent, true)
    {
    }

    /// <summary>Makes an object that may begin switched off, so that it can be filled before any hook runs.</summary>
    internal GameObject(string name, GameObject? parent, bool active, Scene? scene = null)
    {
        Name = name;
        Transform = new Transform(this);
        ActiveSelf = active;
        ActiveInHierarchy = active && (parent is null || parent.ActiveInHierarchy);
        Scene = parent is null ? scene ?? Scenes.Active : parent.Scene;
        if (parent is null) Scene.AddRoot(this);
        else parent.AttachChild(this, parent._children.Count);
    }

    public string Name { get; set; }

    /// <summary>A free mark by which objects can be found.</summary>
    public string Tag { get; set; } = "";

    /// <summary>Unique among all objects of this run.</summary>
    public int Id { get; } = Interlocked.Increment(ref _lastId);

    public Transform Transform { get; }

    public Scene Scene { get; private set; }

    /// <summary>The object's own switch; see <see cref="ActiveInHierarchy"/> for what the player gets.</summary>
    public bool ActiveSelf { get; private set; }

    /// <summary>Active itself, and all objects above it too.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>The events that the object's layout ties to methods; copies tie them anew.</summary>
    internal Layouts.EventWire[] Wires { get; set; } = [];

    /// <summary>A widget above makes this object whenever it is needed, so copies leave it out.</summary>
    internal bool IsMadeAnew { get; set; }

    /// <summary>The first of the tweens that change this object now.</summary>
    internal Animation.Tweens.Tween? Tweens { get; set; }

    internal bool IsDestroyed { get; private set; }

    /// <summary>A destroyed object equals null.</summary>
    public static bool operator ==(GameObject? left, GameObject? right)
    {
        bool leftGone = left is null || left.IsDestroyed;
        bool rightGone = right is null || right.IsDestroyed;
        return leftGone || rightGone ? leftGone && rightGone : ReferenceEquals(left, right);
    }

    /// <summary>A destroyed object equals null.</summary>
    public static bool operator !=(GameObject? left, GameObject? right) => !(left == right);

    /// <inheritdoc />
    public override bool Equals(object? obj) => ReferenceEquals(this, obj);

    /// <inheritdoc />
    public override int GetHashCode() => Id;

    /// <inheritdoc />
    public override string ToString() => $"{Name} ({Id})";

    /// <summary>Switches the object on or off. Created and shown hooks, or hidden hooks, run inside this call.</summary>
    public void SetActive(bool active)
    {
        if (ActiveSelf == active) return;
        ActiveSelf = active;
        LayoutPass.Note();
        RefreshActive();
    }

    /// <summary>
    /// Destroys the object and all below it. It equals null from now on and is drawn and stepped no more;
    /// hidden and destroyed hooks run at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        LeaveParent();
        MarkDestroyed();
        FrameLoop.DestroyLater(this);
    }

    /// <summary>Like <see cref="Destroy"/>, but the hooks run inside this call.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed) return;
        LeaveParent();
        MarkDestroyed();
        EndLife();
    }

    /// <summary>Moves the object to the scene that stays when scenes change.</summary>
    public void KeepAcrossScenes()
    {
        if (IsDestroyed || (ReferenceEquals(Scene, Scenes.Persistent) && _parent is null)) return;
        LeaveParent();
        _parent = null;
        SetScene(Scenes.Persistent);
        Scene.AddRoot(this);
        Transform.SetDirty();
        RefreshActive();
    }

    /// <summary>Runs the last hooks of a destroyed object and of all below it.</summary>
    internal void EndLife()
    {
        RunDestroyHooks();
        FallApart();
    }

    private void RunDestroyHooks()
    {
        for (int i = 0; i < _components.Count; i++) _components[i].EndLife();
        for (int i = 0; i < _children.Count; i++) _children[i].RunDestroyHooks();
    }

    /// <summary>Whoever still waits for something, and so holds one of the objects, does not hold the whole tree.</summary>
    private void FallApart()
    {
        for (int i = 0; i < _children.Count; i++) _children[i].FallApart();
        _children.Clear();
        _parent = null;
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        for (int i = 0; i < _components.Count; i++) _components[i].IsDestroyed = true;
        for (int i = 0; i < _children.Count; i++) _children[i].MarkDestroyed();
    }

    private void SetScene(Scene scene)
    {
        Scene = scene;
        for (int i = 0; i < _children.Count; i++) _children[i].SetScene(scene);
    }
}
