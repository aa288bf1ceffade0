using System.Collections.Concurrent;
using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>Tells the types that stand for parts of the scene from plain values.</summary>
internal static class SceneTypes
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Bound = [];

    public const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>An object, its place, or a component.</summary>
    public static bool IsPart(Type type) => type == typeof(GameObject) || type == typeof(Transform) || typeof(Component).IsAssignableFrom(type);

    /// <summary>A part of the scene, an array of them, or a record with [Bind] fields of its own.</summary>
    public static bool HoldsParts(Type type)
    {
        if (type.IsArray) return HoldsParts(type.GetElementType()!);
        return IsPart(type) || IsRecord(type);
    }

    /// <summary>A plain class that groups [Bind] fields.</summary>
    public static bool IsRecord(Type type) =>
        type.IsClass && !type.IsArray && type != typeof(string) && !IsPart(type) && BoundFields(type).Length > 0;

    /// <summary>The [Bind] fields of a class and of those it is derived from, base classes first.</summary>
    public static FieldInfo[] BoundFields(Type type) => Bound.GetOrAdd(type, static type =>
    [
        .. type.BaseType is { } parent && parent != typeof(object) && parent != typeof(Component) ? BoundFields(parent) : [],
        .. type.GetFields(OwnFields).Where(static field => field.IsDefined(typeof(BindAttribute), false)),
    ]);
}
