using System.Runtime.InteropServices;

namespace QvEngine;

/// <summary>The components of an object, and how they become active.</summary>
public sealed partial class GameObject
{
    private static readonly Stack<List<Component>> Walks = new();
    private readonly List<Component> _components = [];

    public ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(_components);

    /// <summary>Adds a component. On an active object its created and shown hooks run inside this call.</summary>
    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Adds a component that was made elsewhere, for example by the layout loader.</summary>
    public void Add(Component component)
    {
        if (component.GameObject is not null) throw new InvalidOperationException($"{component.GetType().Name} already belongs to {component.GameObject}.");
        component.GameObject = this;
        component.Hooks = ComponentHooks.Of(component.GetType());
        _components.Add(component);
        if (component is Drawing.Graphic graphic) Graphic = graphic;
        if (component is Drawing.DrawScope scope) (scope.Next, Scope) = (Scope, scope);
        RefreshComponent(component);
    }

    /// <summary>The component of this type, added when missing.</summary>
    public T GetOrAdd<T>() where T : Component, new()
    {
        var found = Get<T>();
        return found == null ? Add<T>() : found;
    }

    /// <summary>The first component of this type (a class or an interface), or null.</summary>
    public T? Get<T>() where T : class
    {
        for (int i = 0; i < _components.Count; i++)
            if (_components[i] is T found && !_components[i].IsDestroyed) return found;
        return null;
    }

    /// <summary>The component on this object or the nearest one above.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var here = this; here is not null; here = here._parent)
            if (here.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first component here or below, depth first, hidden objects included.</summary>
    public T? GetInChildren<T>() where T : class
    {
        if (Get<T>() is { } found) return found;
        for (int i = 0; i < _children.Count; i++)
            if (_children[i].GetInChildren<T>() is { } below) return below;
        return null;
    }

    /// <summary>Adds all components of the type here and below to a list, in tree order, hidden objects included.</summary>
    public void GetAllInChildren<T>(List<T> result) where T : class
    {
        for (int i = 0; i < _components.Count; i++)
            if (_components[i] is T found && !_components[i].IsDestroyed) result.Add(found);
        for (int i = 0; i < _children.Count; i++) _children[i].GetAllInChildren(result);
    }

    /// <summary>Takes a component off the object; its hidden and destroyed hooks run inside this call.</summary>
    public void Remove(Component component)
    {
        if (!_components.Remove(component)) return;
        if (ReferenceEquals(Graphic, component)) Graphic = null;
        if (component is Drawing.DrawScope scope) LeaveScopes(scope);
        component.IsDestroyed = true;
        component.EndLife();
    }

    /// <summary>What the object draws, kept at hand for the drawing walk.</summary>
    internal Drawing.Graphic? Graphic { get; private set; }

    /// <summary>The first of the object's canvas, group and masks.</summary>
    internal Drawing.DrawScope? Scope { get; private set; }

    /// <summary>Runs the hooks that a component is due after it, its object or an object above was switched.</summary>
    internal void RefreshComponent(Component component)
    {
        if (ActiveInHierarchy) component.Create();
        component.RefreshShown();
    }

    private void LeaveScopes(Drawing.DrawScope gone)
    {
        if (ReferenceEquals(Scope, gone)) Scope = gone.Next;
        for (var scope = Scope; scope is not null; scope = scope.Next)
            if (ReferenceEquals(scope.Next, gone)) scope.Next = gone.Next;
    }

    private void RefreshActive()
    {
        bool active = ActiveSelf && !IsDestroyed && (_parent is null || _parent.ActiveInHierarchy);
        if (active == ActiveInHierarchy) return;

        // A hook may add, remove or hide objects of this very tree, so the walk goes over a copy of its components,
        // and each one is judged by the state of the moment. All are created before the first is shown.
        // The copies are used again, because lists switch rows on and off all the time.
        if (!Walks.TryPop(out var touched)) touched = [];
        SpreadActive(active, touched);
        if (active)
            foreach (var component in touched)
                if (component.GameObject.ActiveInHierarchy) component.Create();
        foreach (var component in touched) component.RefreshShown();
        touched.Clear();
        Walks.Push(touched);
    }

    private void SpreadActive(bool active, List<Component> touched)
    {
        ActiveInHierarchy = active;
        touched.AddRange(_components);
        foreach (var child in _children)
            if (child.ActiveSelf) child.SpreadActive(active, touched);
    }
}
