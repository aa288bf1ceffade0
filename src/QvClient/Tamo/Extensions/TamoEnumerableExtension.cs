using System.Diagnostics.CodeAnalysis;

namespace QvSdk.Tamo.Extensions;

/// <summary>Lets a missing list or map count as an empty one.</summary>
public static class TamoEnumerableExtension
{
    public static bool IsEmpty<T>([NotNullWhen(false)] this ICollection<T>? items) => items == null || items.Count == 0;

    public static bool IsNotEmpty<T>([NotNullWhen(true)] this ICollection<T>? items) => !items.IsEmpty();

    public static HashSet<T> ToSet<T>(this IEnumerable<T>? items) => [.. items ?? []];
}
