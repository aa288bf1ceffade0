using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>Ties an event of a component to a method of a component on the same object or above it.</summary>
internal sealed record EventWire(int Component, EventInfo Event, Type Target, MethodInfo Method)
{
    /// <summary>Finds the method that a layout names, on the nearest component that has one of this name.</summary>
    public static EventWire? Find(GameObject on, int component, EventInfo happening, string methodName)
    {
        for (GameObject? here = on; here != null; here = here.Parent)
            foreach (var candidate in here.Components)
                for (var type = candidate.GetType(); type is not null && type != typeof(Component); type = type.BaseType)
                    if (type.GetMethod(methodName, SceneTypes.OwnFields) is { } method) return new EventWire(component, happening, candidate.GetType(), method);
        return null;
    }

    /// <summary>Whether the method takes what the event gives.</summary>
    public bool Fits() => Delegate.CreateDelegate(Event.EventHandlerType!, null, Method, false) is not null;

    /// <summary>Ties the event of <paramref name="owner"/>. A copy that stands elsewhere still finds the receiver of its template.</summary>
    public void Tie(GameObject owner, GameObject template)
    {
        var receiver = Above(owner);
        if (receiver == null) receiver = Above(template);
        if (receiver == null) return;
        Event.AddEventHandler(owner.Components[Component], Delegate.CreateDelegate(Event.EventHandlerType!, receiver, Method));
    }

    private Component? Above(GameObject from)
    {
        for (GameObject? here = from; here != null; here = here.Parent)
            foreach (var candidate in here.Components)
                if (candidate.GetType() == Target) return candidate;
        return null;
    }
}
