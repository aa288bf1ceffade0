/*
 * Resolves the ids and part names of layout elements to [Bind] fields and writes the elements
 * there by reflection. The public Bind methods differ in where the search starts and which classes
 * count; they share FindOwner, which climbs the parents, and Bind, which follows the path and ends
 * in Store. ReportMissing reads what the fields hold by then, so it has to run after the binding.
 * Problems go into the fault list given to the constructor, and work goes on, so one reading can
 * report several.
 */
using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>Puts elements into the [Bind] fields of the components above them, and finds the fields that stayed empty.</summary>
internal sealed class LayoutBinder(List<LayoutException> faults)
{
    private static readonly NullabilityInfoContext Nullability = new();
    private readonly List<(Component Component, LayoutElement Element)> _made = [];

    public void Remember(Component component, LayoutElement element) => _made.Add((component, element));

    /// <summary>
    /// Binds an element by its id: to the field of that name in the nearest class of the game above it. "_rewards[1]._txtName" leads into
    /// arrays and records; elements with the id of an array fill it in their order.
    /// </summary>
    public void BindId(string id, GameObject found, LayoutElement at) => BindAll(id, found, found.Parent, at);

    /// <summary>Binds an element to fields of its own class: a row that is a button itself has that button.</summary>
    public void BindSelf(string self, GameObject found, LayoutElement at) => BindAll(self, found, found, at);

    /// <summary>Binds a part of a widget. Parts that only decorate have no field.</summary>
    public void BindPart(string part, GameObject found, LayoutElement at)
    {
        // The search starts at the parent and also accepts fields that the engine's own classes
        // declare. A field that already has a value is left alone, so the first part wins without
        // a fault.
        if (FindOwner(found.Parent, part, true) is var (owner, field) && field.GetValue(owner) is null) Bind(owner, field, part, found, at);
    }

    /// <summary>Reports every field that must be filled and is not.</summary>
    public void ReportMissing()
    {
        foreach (var (component, element) in _made) ReportMissing(component, component.GetType().Name, element);
    }

    /// <summary>
    /// Nearer objects win over farther ones, and on one object the earlier component. Unless a part
    /// is bound, a matching field declared in the engine's assembly is passed over and the search
    /// goes on.
    /// </summary>
    private static (Component Owner, FieldInfo Field)? FindOwner(GameObject? from, string path, bool isPart)
    {
        string name = FirstName(path);
        for (var above = from; above != null; above = above.Parent)
            foreach (var candidate in above.Components)
                if (FindField(candidate.GetType(), name) is { } field && (isPart || field.DeclaringType!.Assembly != typeof(Component).Assembly))
                    return (candidate, field);
        return null;
    }

    private static string FirstName(string path) => path[..(path.IndexOfAny(['.', '[']) is >= 0 and var end ? end : path.Length)];

    /// <summary>
    /// Leading underscores count on neither side, so the id "txtName" finds the field _txtName. If
    /// several fields match, the last that BoundFields gives is taken.
    /// </summary>
    private static FieldInfo? FindField(Type type, string name) =>
        SceneTypes.BoundFields(type).LastOrDefault(field =>
            SceneTypes.HoldsParts(field.FieldType) && field.Name.AsSpan().TrimStart('_').SequenceEqual(name.AsSpan().TrimStart('_')));

    private void BindAll(string paths, GameObject found, GameObject? from, LayoutElement at)
    {
        foreach (string path in LayoutValues.Words(paths))
            if (FindOwner(from, path, false) is var (owner, field)) Bind(owner, field, path, found, at);
            else Fault(at, $"no class above this element has a field '{FirstName(path)}'. Add it with [Bind] or remove the id.");
    }

    private void Bind(object owner, FieldInfo field, string path, GameObject found, LayoutElement at)
    {
        int dot = path.IndexOf('.');
        string step = dot < 0 ? path : path[..dot];
        int bracket = step.IndexOf('[');
        // For "_rewards[1]._txtName" the step is "_rewards[1]", 11 characters with the bracket at
        // 8, so one character from 9 is parsed and gives 1. -1 means that no index was written.
        int index = bracket < 0 ? -1 : int.Parse(step.AsSpan(bracket + 1, step.Length - bracket - 2), System.Globalization.CultureInfo.InvariantCulture);
        var type = field.FieldType.IsArray ? field.FieldType.GetElementType()! : field.FieldType;
        if (dot < 0)
        {
            if (Part(found, type) is { } part) Store(owner, field, index, part, at);
            else Fault(at, $"{field.DeclaringType!.Name}.{field.Name} is a {type.Name}, but this element has only {Describe(found)}.");
            return;
        }

        // A record that is already there is used again, so that several elements can fill fields
        // of the same one. An index past the end of the array gives null, and a new record is
        // made.
        object? record = index < 0 ? field.GetValue(owner) : (field.GetValue(owner) as Array)?.Length > index ? ((Array)field.GetValue(owner)!).GetValue(index) : null;
        if (record is null)
        {
            record = Activator.CreateInstance(type, true)!;
            Store(owner, field, index, record, at);
        }

        string rest = path[(dot + 1)..];
        if (FindField(type, FirstName(rest)) is { } inner) Bind(record, inner, rest, found, at);
        else Fault(at, $"{type.Name} has no field '{FirstName(rest)}'. Add it with [Bind].");
    }

    /// <summary>What of an object fits a field of this type, or null.</summary>
    public static object? Part(GameObject found, Type type)
    {
        if (type == typeof(GameObject)) return found;
        if (type == typeof(Transform)) return found.Transform;
        // The first component that can be assigned to the type is taken, so a field may be of a
        // base class or an interface.
        foreach (var component in found.Components)
            if (type.IsInstanceOfType(component)) return component;
        return null;
    }

    private static string Describe(GameObject found) =>
        found.Components.Length == 0 ? "its place" : string.Join(", ", found.Components.ToArray().Select(static component => component.GetType().Name));

    private void Store(object owner, FieldInfo field, int index, object value, LayoutElement at)
    {
        if (!field.FieldType.IsArray)
        {
            // The fault is only noted; the later element still replaces the earlier one.
            if (field.GetValue(owner) is not null) Fault(at, $"{field.DeclaringType!.Name}.{field.Name} is bound to two elements.");
            field.SetValue(owner, value);
            return;
        }

        var old = field.GetValue(owner) as Array;
        int count = old?.Length ?? 0;
        // Without an index the value is appended. With one the array grows as needed: index 4 on a
        // length of 2 gives length 5, and 2 and 3 stay null until something is bound there.
        if (index < 0) index = count;
        var array = Array.CreateInstance(field.FieldType.GetElementType()!, Math.Max(count, index + 1));
        old?.CopyTo(array, 0);
        array.SetValue(value, index);
        field.SetValue(owner, array);
    }

    private void ReportMissing(object owner, string name, LayoutElement element)
    {
        foreach (var field in SceneTypes.BoundFields(owner.GetType()))
        {
            if (!SceneTypes.HoldsParts(field.FieldType)) continue;
            object? value = field.GetValue(owner);
            // Only a type marked as nullable may stay empty; one compiled without nullable
            // annotations is reported too.
            if (value is null && Nullability.Create(field).ReadState != NullabilityState.Nullable)
                Fault(element, $"{name}.{field.Name} ({field.FieldType.Name}) has no element. Give one the id '{field.Name}', or write '?' after the field's type.");
            else if (value is not null && SceneTypes.IsRecord(field.FieldType))
                ReportMissing(value, $"{name}.{field.Name}", element);
        }
    }

    private void Fault(LayoutElement at, string problem) => faults.Add(new LayoutException(at.File, at.Line, problem));
}
