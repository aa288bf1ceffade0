using QvEngine;

namespace Game.Board;

/// <summary>Finds, adds and takes away components.</summary>
public static class QvPuzzleComponent
{
    public static void Destroy(Component? component)
    {
        if (component != null) component.GameObject.Remove(component);
    }

    /// <param name="target">Where.</param>
    /// <param name="isOverlap">Whether it may have several of them.</param>
    public static T AddComponent<T>(GameObject target, bool isOverlap) where T : Component, new() => isOverlap ? target.Add<T>() : target.GetOrAdd<T>();

    public static T? GetSafeComponent<T>(GameObject? target) where T : class => target != null ? target.Get<T>() : null;

    public static T? GetSafeComponentInChildren<T>(GameObject? target) where T : class => target != null ? target.GetInChildren<T>() : null;

    public static T? GetSafeComponentInChildrenDepth<T>(GameObject? target) where T : class => GetSafeComponentInChildren<T>(target);

    public static void GetSafeComponentInChildrenDepth<T>(GameObject? target, List<T> list) where T : class => GetChildComponents(target, list);

    public static T? GetSafeComponentInParent<T>(GameObject? target) where T : class => target != null ? target.GetInParents<T>() : null;

    /// <summary>Adds those of the object and of all below it, parents first.</summary>
    public static void GetChildComponents<T>(GameObject? target, List<T> list) where T : class
    {
        if (target != null) target.GetAllInChildren(list);
    }

    public static void GetComponentList<T>(GameObject? target, bool includeChild, List<T> list) where T : class
    {
        if (includeChild) GetChildComponents(target, list);
        else if (GetSafeComponent<T>(target) is { } own) list.Add(own);
    }

    /// <summary>All of the first object that has any, itself before those below it.</summary>
    public static T[] FindFirstComponent<T>(GameObject target) where T : class
    {
        T[] found = [.. target.Components.ToArray().OfType<T>()];
        for (int i = 0; found.Length == 0 && i < target.ChildCount; i++) found = FindFirstComponent<T>(target.Child(i));
        return found;
    }

    public static T? GetChildComponent<T>(GameObject target, int index) where T : class => index < target.ChildCount ? target.Child(index).Get<T>() : null;

    /// <param name="target">Where.</param>
    /// <param name="name">The child's name, or the path to one further down.</param>
    public static T? GetChildComponent<T>(GameObject target, string name) where T : class => GetSafeComponent<T>(target.Find(name));
}
