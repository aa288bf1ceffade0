/*
 * Copies, switches and destroys engine objects while passing over a null one in silence; the
 * copying methods then return null, which the caller has to check.
 */
using System.Numerics;
using QvEngine;

namespace Game.Board;

/// <summary>Objects that may be missing.</summary>
public static class QvSceneObject
{
    public static GameObject? SafeInstantiate(GameObject? template) => template != null ? template.Copy() : null;

    public static GameObject? SafeInstantiate(GameObject? template, Vector2 position, float rotation)
    {
        var made = SafeInstantiate(template);
        // Place and turn are written to the copy, so the template keeps its own.
        if (made != null) (made.Transform.Position, made.Transform.Rotation) = (position, rotation);
        return made;
    }

    public static void SetActive(GameObject? target, bool active)
    {
        if (target != null) target.SetActive(active);
    }

    public static void Destroy(GameObject? target)
    {
        if (target != null) target.Destroy();
    }
}
