using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>Tells the types that stand for parts of the scene from plain values.</summary>
internal static class SceneTypes
{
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
        type.IsClass && !type.IsArray && type != typeof(string) && !IsPart(type) && BoundFields(type).Any();

    /// <summary>The [Bind] fields of a class and of those it is derived from, base classes first.</summary>
    public static IEnumerable<FieldInfo> BoundFields(Type type)
    {
        if (type.BaseType is { } parent && parent != typeof(object) && parent != typeof(Component))
            foreach (var field in BoundFields(parent)) yield return field;
        foreach (var field in type.GetFields(OwnFields))
            if (field.IsDefined(typeof(BindAttribute), false)) yield return field;
    }
}
