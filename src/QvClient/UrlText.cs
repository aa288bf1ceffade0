using System.Globalization;
using System.Text;
using QvSdk.Constants;

namespace QvSdk;

/// <summary>How arguments are written into an address.</summary>
internal static class UrlText
{
    private const string Reserved = "@&;:<>=?/!#%+$,{}|^[]\"'\\`";

    /// <summary>Numbers and names come through the escaping unchanged; it keeps any other text from leading to another endpoint.</summary>
    public static string Path(string template, object?[] arguments) =>
        string.Format(CultureInfo.InvariantCulture, template, [.. arguments.Select(argument => Escape(Of(argument)))]);

    /// <summary>Numbers in decimal, flags as "True" and "False", enumerations by name, null as nothing.</summary>
    public static string Of(object? value) => value switch
    {
        null => "",
        IConvertible plain => plain.ToString(CultureInfo.InvariantCulture),
        IFormattable formattable => formattable.ToString(null, CultureInfo.InvariantCulture),
        _ => throw new QvSdkException(
            SdkErrorType.BAD_REQUEST,
            $"({value.GetType().Name}, {value}) isn't primitive, and also doesn't override ToString(). no info for making query parameters.",
            400,
            ""),
    };

    public static string Escape(string text)
    {
        var escaped = new StringBuilder(text.Length);
        foreach (byte code in Encoding.UTF8.GetBytes(text))
        {
            if (code == ' ')
            {
                escaped.Append('+');
            }
            else if (code is < 32 or > 126 || Reserved.Contains((char)code))
            {
                escaped.Append(CultureInfo.InvariantCulture, $"%{code:x2}");
            }
            else
            {
                escaped.Append((char)code);
            }
        }

        return escaped.ToString();
    }
}
