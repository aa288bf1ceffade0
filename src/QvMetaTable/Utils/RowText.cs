using System.Globalization;

namespace QvMetaTable.Utils;

/// <summary>Writes a row as text, for logs and the debugger.</summary>
public static class RowText
{
    /// <summary>All columns with their values: "Id: 7, Rate: 100".</summary>
    public static string Of(object row) =>
        string.Join(", ", row.GetType().GetProperties().Select(property => $"{property.Name}: {ValueText(property.GetValue(row))}"));

    private static string? ValueText(object? value) =>
        value is Array elements ? string.Join(", ", elements.Cast<object>()) : Convert.ToString(value, CultureInfo.InvariantCulture);
}
