using System.Collections.Concurrent;
using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>
/// What layouts can set on a component class, in the order in which it is set: base classes first, then as written in the code. Any thread may ask.
/// </summary>
internal sealed class LayoutMembers
{
    private static readonly ConcurrentDictionary<Type, LayoutMembers> Cache = [];
    private readonly List<LayoutMember> _members = [];

    private LayoutMembers(Type type)
    {
        if (type.BaseType is { } parent && parent != typeof(object)) _members.AddRange(Of(parent)._members);
        foreach (var member in type.GetMembers(SceneTypes.OwnFields).OrderBy(static member => member.MetadataToken))
            if (CanBeSet(member)) Add(new LayoutMember(member));
    }

    public IReadOnlyList<LayoutMember> All => _members;

    public static LayoutMembers Of(Type type) => Cache.GetOrAdd(type, static type => new LayoutMembers(type));

    /// <summary>A property that can be read and written from outside.</summary>
    public static bool IsOpen(PropertyInfo property) =>
        property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true } set && property.GetIndexParameters().Length == 0
        && !set.ReturnParameter.GetRequiredCustomModifiers().Contains(typeof(System.Runtime.CompilerServices.IsExternalInit))
        && !property.IsDefined(typeof(NotInLayoutAttribute));

    public LayoutMember? Find(string name) => _members.Find(member => member.Name == name);

    private static bool CanBeSet(MemberInfo member) => member switch
    {
        PropertyInfo property => IsOpen(property) && !typeof(Delegate).IsAssignableFrom(property.PropertyType),
        EventInfo happening => happening.AddMethod is { IsPublic: true },
        FieldInfo field => field.IsDefined(typeof(BindAttribute)) && !SceneTypes.HoldsParts(field.FieldType),
        _ => false,
    };

    // An overriding property takes the place of the one it overrides.
    private void Add(LayoutMember member)
    {
        int known = _members.FindIndex(other => other.Name == member.Name);
        if (known < 0) _members.Add(member);
        else _members[known] = member;
    }
}
