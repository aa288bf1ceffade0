using System.Globalization;

namespace QvSdk.Tamo.Http;

/// <summary>How the entries of a form are written.</summary>
public static class TamoHttpExtension
{
    public static string ToParamValue(this object? value) => value switch
    {
        true => "true",
        false => "false",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    public static string ToQueryString(this IEnumerable<KeyValuePair<string, object?>> formData) =>
        string.Join('&', formData.Select(entry => $"{Uri.EscapeDataString(entry.Key)}={Uri.EscapeDataString(entry.Value.ToParamValue())}"));
}
