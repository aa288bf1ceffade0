using System.Collections.Concurrent;
using System.Reflection;

namespace QvMetaTable.Base;

/// <summary>
/// Reads a column whose name is put together at run time, such as W2M3Unit.
/// The access to a column is made once, so that a read costs a look-up and a call.
/// </summary>
public static class RowColumns<T> where T : class
{
    private static readonly ConcurrentDictionary<string, Delegate?> Getters = new(StringComparer.Ordinal);

    /// <summary>Reads a whole number; false when the row has no such column.</summary>
    public static bool TryGet(T row, string columnName, out int value)
    {
        var getter = Getters.GetOrAdd(columnName, MakeGetter) as Func<T, int>;
        value = getter != null ? getter(row) : 0;
        return getter != null;
    }

    /// <summary>Reads a text; false when the row has no such column.</summary>
    public static bool TryGet(T row, string columnName, out string? value)
    {
        var getter = Getters.GetOrAdd(columnName, MakeGetter) as Func<T, string?>;
        value = getter != null ? getter(row) : null;
        return getter != null;
    }

    private static Delegate? MakeGetter(string columnName)
    {
        PropertyInfo? property = typeof(T).GetProperty(columnName, BindingFlags.Public | BindingFlags.Instance);
        if (property?.GetMethod == null)
            return null;
        return property.GetMethod.CreateDelegate(typeof(Func<,>).MakeGenericType(typeof(T), property.PropertyType));
    }
}
