using System.Reflection;

namespace Game.Services;

/// <content>Public fields and properties by their names, for names that come from data.</content>
public static partial class Util
{
    /// <summary>False when the object has no such member of exactly this type.</summary>
    public static bool GetMemberValue<T>(object? target, string propName, out T? val)
    {
        var member = FindMember<T>(target, propName);
        val = member is null ? default : (T?)(member is FieldInfo field ? field.GetValue(target) : ((PropertyInfo)member).GetValue(target));
        return member is not null;
    }

    /// <summary>False when the object has no such member of exactly this type, or it cannot be changed.</summary>
    public static bool SetMemberValue<T>(object? target, string propName, T val)
    {
        switch (FindMember<T>(target, propName))
        {
            case FieldInfo { IsInitOnly: false } field:
                field.SetValue(target, val);
                return true;
            case PropertyInfo { CanWrite: true } property:
                property.SetValue(target, val);
                return true;
            default:
                return false;
        }
    }

    private static MemberInfo? FindMember<T>(object? target, string name)
    {
        const BindingFlags Shown = BindingFlags.Public | BindingFlags.Instance;
        if (target?.GetType().GetField(name, Shown) is { } field && field.FieldType == typeof(T)) return field;
        return target?.GetType().GetProperty(name, Shown) is { } property && property.PropertyType == typeof(T) ? property : null;
    }
}
