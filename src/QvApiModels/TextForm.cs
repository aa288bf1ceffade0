using System.Collections;
using System.Globalization;
using System.Reflection;

namespace QvApiModels;

/// <summary>How records show themselves in a log: pairs of name and value. Nothing reads these texts back.</summary>
internal static class TextForm
{
    /// <summary>"Id: 1, Count: 2", of the named members or, when none is named, of all.</summary>
    public static string WithCommas<T>(T record, params string[] names) => Join(record, Named<T>(names), ": ", ", ");

    public static string WithCommasExcept<T>(T record, params string[] hidden) =>
        Join(record, Named<T>([]).Where(member => !hidden.Contains(member.Name)), ": ", ", ");

    /// <summary>"Id:1 Count:2", of the named members or, when none is named, of all.</summary>
    public static string WithBlanks<T>(T record, params string[] names) => Join(record, Named<T>(names), ":", " ");

    /// <summary>"Id: 1, Items: 2, 3, ", leaving out the arrays that are null.</summary>
    public static string OfPresent<T>(T record, params string[] names) =>
        Join(record, Named<T>(names).Where(member => member is not PropertyInfo { PropertyType.IsArray: true } || ValueOf(member, record) != null), ": ", ", ") + ", ";

    private static IEnumerable<MemberInfo> Named<T>(string[] names) =>
        names.Length == 0 ? [.. typeof(T).GetProperties(), .. typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance)] : names.Select(name => typeof(T).GetMember(name)[0]);

    private static string Join(object? record, IEnumerable<MemberInfo> members, string inPair, string betweenPairs) =>
        string.Join(betweenPairs, members.Select(member => member.Name + inPair + Text(ValueOf(member, record))));

    private static object? ValueOf(MemberInfo member, object? record) => member is PropertyInfo property ? property.GetValue(record) : ((FieldInfo)member).GetValue(record);

    private static string? Text(object? value) =>
        value is IEnumerable list and not string
            ? string.Join(", ", list.Cast<object?>().Select(Text))
            : Convert.ToString(value, CultureInfo.InvariantCulture);
}
