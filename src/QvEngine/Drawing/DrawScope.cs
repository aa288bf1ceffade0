namespace QvEngine.Drawing;

/// <summary>Something that changes how its object and all below it are drawn: a canvas, a group, a mask.</summary>
public abstract class DrawScope : Component
{
    /// <summary>The next scope of the same object.</summary>
    internal DrawScope? Next { get; set; }

    /// <summary>Draws the object and all below it in another way. False: it is drawn as usual.</summary>
    internal virtual bool DrawInstead(DrawList list) => false;

    /// <summary>Before the object's own graphic.</summary>
    internal virtual void Enter(DrawList list) { }

    /// <summary>Between the object's own graphic and its children.</summary>
    internal virtual void EnterChildren(DrawList list) { }

    internal virtual void LeaveChildren(DrawList list) { }

    internal virtual void Leave(DrawList list) { }

    /// <summary>Whether what lies below the object can be seen, and touched, at this point of the screen.</summary>
    internal virtual bool Shows(System.Numerics.Vector2 point) => true;
}
