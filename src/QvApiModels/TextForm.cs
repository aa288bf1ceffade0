using System.Collections;
using System.Globalization;
using System.Reflection;

namespace QvApiModels;

/// <summary>How records show themselves in a log: pairs of name and value. Nothing reads these texts back.</summary>
internal static class TextForm
{
    /// <summary>"Id: 1, Count: 2", of the named properties or, when none is named, of all.</summary>
    public static string WithCommas<T>(T record, params string[] names) => Join(record, Named<T>(names), ": ", ", ");

    public static string WithCommasExcept<T>(T record, params string[] hidden) =>
        Join(record, Named<T>([]).Where(property => !hidden.Contains(property.Name)), ": ", ", ");

    /// <summary>"Id:1 Count:2", of the named properties or, when none is named, of all.</summary>
    public static string WithBlanks<T>(T record, params string[] names) => Join(record, Named<T>(names), ":", " ");

    private static IEnumerable<PropertyInfo> Named<T>(string[] names) =>
        names.Length == 0 ? typeof(T).GetProperties() : names.Select(name => typeof(T).GetProperty(name)!);

    private static string Join(object? record, IEnumerable<PropertyInfo> properties, string inPair, string betweenPairs) =>
        string.Join(betweenPairs, properties.Select(property => property.Name + inPair + Text(property.GetValue(record))));

    private static string? Text(object? value) =>
        value is IEnumerable list and not string
            ? string.Join(", ", list.Cast<object?>().Select(Text))
            : Convert.ToString(value, CultureInfo.InvariantCulture);
}
