using System.Numerics;
using QvEngine;

namespace Game.Board;

/// <summary>Places of objects.</summary>
public static class QvTransform
{
    /// <summary>Puts it on its parent's origin, as large as it is made.</summary>
    public static void InitializeLocalSRT(Transform transform) => (transform.Scale, transform.Rotation, transform.LocalPosition) = (Vector2.One, 0, Vector2.Zero);

    /// <summary>Moves it below the parent, onto the parent's origin. Nothing happens when one of them is missing.</summary>
    public static void SetParent(Transform? parent, Transform? child)
    {
        if (parent is null || child is null) return;
        child.GameObject.SetParent(parent.GameObject);
        InitializeLocalSRT(child);
    }

    /// <summary>Gives it a size on the screen, whatever those above it are scaled to.</summary>
    public static void SetGlobalScale(Transform transform, Vector2 factor)
    {
        transform.Scale = Vector2.One;
        var world = transform.WorldMatrix;
        transform.Scale = factor / new Vector2(new Vector2(world.M11, world.M12).Length(), new Vector2(world.M21, world.M22).Length());
    }
}
