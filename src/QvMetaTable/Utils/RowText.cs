using System.Globalization;
using System.Reflection;

namespace QvMetaTable.Utils;

/// <summary>Writes a row as text, for logs and the debugger.</summary>
public static class RowText
{
    /// <summary>All columns with their values: "Id: 7, Rate: 100".</summary>
    public static string Of(object row) =>
        string.Join(", ", Columns(row).Select(property => $"{property.Name}: {ValueText(property.GetValue(row))}"));

    /// <summary>Only these columns, in this order.</summary>
    public static string Of(object row, params IEnumerable<string> columns) =>
        string.Join(", ", columns.Select(column => $"{column}: {ValueText(row.GetType().GetProperty(column)!.GetValue(row))}"));

    /// <summary>The columns of a row, those that it shares with other tables first.</summary>
    internal static IEnumerable<PropertyInfo> Columns(object row) =>
        row.GetType().GetProperties().OrderBy(property => property.DeclaringType == row.GetType());

    private static string? ValueText(object? value) =>
        value is Array elements ? string.Join(", ", elements.Cast<object>()) : Convert.ToString(value, CultureInfo.InvariantCulture);
}
