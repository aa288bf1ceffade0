using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>What an attribute of an element sets: a property, a plain [Bind] field, or an event that it ties to a method.</summary>
internal sealed class LayoutMember(MemberInfo member)
{
    public string Name { get; } = NameOf(member);

    public Type Type { get; } = member switch
    {
        PropertyInfo property => property.PropertyType,
        FieldInfo field => field.FieldType,
        _ => ((EventInfo)member).EventHandlerType!,
    };

    public EventInfo? Event => member as EventInfo;

    public PropertyInfo? Property => member as PropertyInfo;

    public object? Get(object target) => member is PropertyInfo property ? property.GetValue(target) : ((FieldInfo)member).GetValue(target);

    public void Set(object target, object? value)
    {
        if (member is PropertyInfo property) property.SetValue(target, value);
        else ((FieldInfo)member).SetValue(target, value);
    }

    private static string NameOf(MemberInfo member)
    {
        if (member.GetCustomAttribute<LayoutNameAttribute>() is { } given) return given.Name;
        string name = member.Name.TrimStart('_');
        return char.ToLowerInvariant(name[0]) + name[1..];
    }
}
