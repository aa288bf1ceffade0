using System.Globalization;
using System.Reflection;

namespace QvMetaTable.Utils;

/// <summary>Writes a row as text, for logs and the debugger.</summary>
public static class RowText
{
    /// <summary>All columns with their values: "Id: 7, Rate: 100".</summary>
    public static string Of(object row) => Of(row, Columns(row).Select(property => property.Name));

    /// <summary>Only these columns, in this order.</summary>
    public static string Of(object row, params IEnumerable<string> columns) => string.Join(", ", Pairs(row, columns, ": "));

    /// <summary>The same with less between them: "Id:7 Rate:100".</summary>
    public static string OfShort(object row, params IEnumerable<string> columns) => string.Join(' ', Pairs(row, columns, ":"));

    /// <summary>The columns of a row, those that it shares with other tables first.</summary>
    internal static IEnumerable<PropertyInfo> Columns(object row) =>
        row.GetType().GetProperties().OrderBy(property => property.DeclaringType == row.GetType());

    private static IEnumerable<string> Pairs(object row, IEnumerable<string> columns, string between) =>
        columns.Select(column => column + between + ValueText(row.GetType().GetProperty(column)!.GetValue(row)));

    private static string? ValueText(object? value) =>
        value is Array elements ? string.Join(", ", elements.Cast<object>()) : Convert.ToString(value, CultureInfo.InvariantCulture);
}
